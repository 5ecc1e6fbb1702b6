import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { codeField } from '../forms/widgets';
import { addressBook, addressField, confirmButton } from '../support/address-form';
import { openScreen } from '../support/app-life';
import { button } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';
import { holds, mei, openBook } from './book';

async function confirmNumber(page: Page, shop: Shop, mobileNumber: string): Promise<void> {
  await becomes(() => addressField(page, 'firstName').inputValue(), 'Mei');
  await addressField(page, 'mobileNumber').fill(mobileNumber);
  await confirmButton(page).click();
  await page.getByRole('timer').waitFor();
  await codeField(page).fill(await codeSentTo(shop, mobileNumber));
  await page.getByTestId('address-form').waitFor({ state: 'detached' });
}

journey('the form of a card purchase changes a saved address', { member: mei }, async (page, shop) => {
  await openBook(page);
  const [selectedAddress] = await addressBook(shop, 'hk');
  await openScreen(page, 'ExtendedAddressDetailPage', {
    formId: 'mobileExtendedEditHomeDeliveryInfo',
    selectedAddress,
  });
  await button(page, 'District, Causeway Bay').waitFor();
  await addressField(page, 'floor').fill('3A');
  await confirmNumber(page, shop, '91230001');
  const [changed, ...more] = await addressBook(shop, 'hk');
  holds(changed, { id: selectedAddress?.id, displayAddress1: '3A, 12 Garden Road', mobileNumber: '91230001' });
  assert.deepEqual(more, []);
});

journey("a cart's address that is in no book stays in the form", { member: mei }, async (page, shop) => {
  await openBook(page);
  const [listed] = await addressBook(shop, 'hk');
  await openScreen(page, 'ExtendedAddressDetailPage', {
    formId: 'mobileExtendedEditHomeDeliveryInfo',
    selectedAddress: { ...listed, id: 'of-cart' },
  });
  await button(page, 'District, Causeway Bay').waitFor();
  await confirmButton(page).click();
  await page.getByRole('timer').waitFor();
  assert.equal(await addressField(page, 'addressLine1').inputValue(), listed?.addressLine1);
});

journey(
  'a member who collects a card confirms their number, and the address book is unchanged',
  { member: mei },
  async (page, shop) => {
    await openBook(page);
    const before = await addressBook(shop, 'hk');
    await openScreen(page, 'ExtendedAddressDetailPage', { formId: 'mobileExtendedCreateClickAndCollectInfo' });
    await confirmNumber(page, shop, '91230002');
    assert.deepEqual(await addressBook(shop, 'hk'), before);
    assert.ok((await shop.requests()).some(({ query }) => query.formId === 'mobileExtendedCreateClickAndCollectInfo'));
  },
);
