import { testShop } from '@test/shop';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { markets } from '@/config/markets';
import { FormModel } from '@/features/dynamic-form';
import type { MemberAddress } from '@/records/address';
import { makeDefault } from '../list/book-changes';
import { loadAddresses } from '../requests';
import { latestValues } from './latest-values';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

async function enter(code: string) {
  const market = `tvy${code}`;
  const { token } = await testShop.enter({ market, member: true });
  const path = `/${market}/users/current/addresses`;
  const [shown] = (await loadAddresses()).addresses ?? [];
  if (!shown) throw new Error('The book is empty');
  return {
    shown,
    changeElsewhere: (change: MemberAddress) =>
      testShop.changeElsewhere('PATCH', `${path}/${shown.id}`, token, { ...shown, ...change }),
    now: async (): Promise<MemberAddress> =>
      (await testShop.look(path, token)).addresses.find(({ id }: MemberAddress) => id === shown.id),
  };
}

test.each(Object.keys(markets))(
  'in %s a saved address keeps what another device has changed since the form was opened',
  async (market) => {
    const { shown, changeElsewhere, now } = await enter(market);
    const form: FormModel = new FormModel({
      formId: BuConfigFlags.getAddressEditFormId(),
      isDynamicFieldOptions: true,
      defaultValues: shown,
      loadLatest: (known) => latestValues(form, known),
    });
    await form.load();
    await form.store.lists.settled();
    await changeElsewhere({ addressLine1: '7 New Street' });

    form.setValues({ firstName: 'Mai' });
    expect(await form.submit({ id: shown.id })).toMatchObject({ status: 'done' });
    expect(await now()).toMatchObject({ firstName: 'Mai', addressLine1: '7 New Street' });

    // A place is not put together from two.
    await changeElsewhere({ addressLine1: '8 Other Street', lastName: 'Ho' });
    form.setValues({ floor: '9F' });
    await form.submit({ id: shown.id });
    expect(await now()).toMatchObject({ addressLine1: '7 New Street', floor: '9F', lastName: 'Ho' });
  },
);

test('an address becomes the default one as it is now, not as the book shows it', async () => {
  const { shown, changeElsewhere, now } = await enter('hk');
  await changeElsewhere({ addressLine1: '7 New Street' });
  await makeDefault({ ...shown, isDefaultShippingAddress: false }, async () => {});
  expect(await now()).toMatchObject({ addressLine1: '7 New Street', isDefaultShippingAddress: true });
});
