import { testShop } from '@test/shop';
import { FormModel } from '@/features/dynamic-form';
import type { FormField } from '@/records/form';
import { prefillFromPostalCode } from './prefill';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('a building that is found late does not overwrite what was typed meanwhile', async () => {
  const { settled } = await testShop.enter({ market: 'tvysg', member: true });
  const form = new FormModel({ formId: 'mobileAccountCreateDeliveryAddressForm', isDynamicFieldOptions: true });
  await form.load();
  const letThrough = testShop.holdBack('byPostalCode');
  form.setValues({ postalCode: '529510', district: 'an earlier one' });
  prefillFromPostalCode(form, form.field('postalCode') as FormField);
  await testShop.whenHeld();
  form.setValues({ addressLine1: 'Typed Tower' });
  letThrough();
  await settled();
  expect(['block', 'addressLine1', 'district'].map((name) => form.value(name))).toEqual([
    '12',
    'Typed Tower',
    'Tampines',
  ]);
});
