import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { buConfigList } from '../../backend/calls/bu-config';
import { storesOf } from '../../backend/shop/stores';
import { backendCart, fillBags, goods } from '../bag/bag';
import { pressOrder } from '../checkout/checkout';
import { codeField } from '../forms/widgets';
import { addressBook } from '../support/address-form';
import { answer } from '../support/backend';
import { beforeTheApp, journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import type { Shop } from '../support/shop';
import { asMember, enterCheckout, lines, placedOrder } from './checkout-rows';

const start = { path: beforeTheApp, member: 'mei@example.com' };
const store = storesOf('tvyhk')[1]?.name ?? '';
const field = (page: Page, name: string) => page.getByTestId('checkout-delivery-method').getByRole('textbox', { name });

async function fillPickupBag(shop: Shop): Promise<void> {
  await fillBags(shop, { lines });
  const { code } = await backendCart(shop);
  await asMember(shop, 'hk', 'PUT', `/carts/${code}/deliverymode?deliveryModeId=PickupDelivery&storeId=${store}`);
}

journey('a pickup contact is validated and sent with the order', start, async (page, shop) => {
  await fillPickupBag(shop);
  await enterCheckout(page, shop);
  await page.getByTestId('delivery-store').getByText(store, { exact: true }).waitFor();
  assert.equal(await field(page, 'First name').inputValue(), 'Mei');

  await field(page, 'First name').fill('');
  await field(page, 'Mobile number').fill('9123');
  await pressOrder(page);
  await page.getByTestId('pickup-contact').getByRole('alert').nth(1).waitFor();

  await field(page, 'First name').fill('Kit');
  await field(page, 'Mobile number').fill('91234567');
  await pressOrder(page);
  const { code, pickupStore, deliveryAddress: contact } = await placedOrder(shop, 'hk');
  assert.deepEqual(
    [pickupStore?.name, contact?.firstName, contact?.lastName, contact?.mobileNumber],
    [store, 'Kit', 'Lam', '91234567'],
  );

  // After the payment, the next pickup is prefilled with this store and contact.
  await fetch(`${shop.url}/__control/payments`, { method: 'POST', body: JSON.stringify({ market: 'tvyhk', code }) });
  const lastUsed = (what: string) => asMember(shop, 'hk', 'GET', `/lastUsed/${what}`);
  assert.equal((await lastUsed('store')).name, store);
  assert.equal((await lastUsed('deliveryAddress?deliveryMode=PICKUP_IN_STORE')).firstName, 'Kit');
});

for (const [market, place, mode, fields] of [
  ['vn', storesOf('tvyvn')[0], 'PickupDelivery', { 'Full name': 'Kit Lam', 'Mobile number': '912345678' }],
  [
    'hk',
    storesOf('tvyhk', 'locker')[0],
    'HomeDelivery&orderCountry=SF',
    { 'First name': 'Kit', 'Last name': 'Lam', 'Mobile number': '91234567' },
  ],
] as const) {
  journey(`a member without an address collects an order in ${market}`, { ...start, market }, async (page, shop) => {
    await fillBags(shop, { market, lines });
    for (const { id } of await addressBook(shop, market)) await asMember(shop, market, 'DELETE', `/addresses/${id}`);
    const { code } = await backendCart(shop, { market });
    await asMember(shop, market, 'PUT', `/carts/${code}/deliverymode?deliveryModeId=${mode}&storeId=${place?.name}`);
    await enterCheckout(page, shop);
    for (const [name, text] of Object.entries(fields)) await field(page, name).fill(text);
    await pressOrder(page);
    const { pickupStore, deliveryAddress: contact } = await placedOrder(shop, market);
    assert.deepEqual([pickupStore?.name, contact?.mobileNumber], [place?.name, fields['Mobile number']]);
  });
}

journey(
  'a shopper who buys a member card confirms their number first',
  { ...start, hasFailures: true },
  async (page, shop) => {
    await page.route('**/basestore*', async (route) => {
      const json = await (await route.fetch()).json();
      await route.fulfill({ json: { ...json, loyaltyCardProductCode: goods.plain[0] } });
    });
    // With the new member flow, which Hong Kong's shop has, the member page asks instead of this form.
    const markets = buConfigList();
    Object.assign(markets.tvyhk?.CARTS ?? {}, { ENABLE_NEW_MEMBER_FLOW: false });
    await shop.fail(answer('GET /buConfig/list', markets));
    await fillPickupBag(shop);
    await enterCheckout(page, shop);
    await page.getByTestId('extended-address-form').waitFor();
    await field(page, 'Mobile number').fill('91234567');

    await shop.fail({ match: 'POST */forms/*', status: 400, times: 1 });
    await pressOrder(page);
    await page.getByRole('alertdialog').getByRole('button').click();

    await pressOrder(page);
    await codeField(page).fill(await codeSentTo(shop, '91234567'));
    assert.equal((await placedOrder(shop, 'hk')).deliveryAddress?.mobileNumber, '91234567');
  },
);
