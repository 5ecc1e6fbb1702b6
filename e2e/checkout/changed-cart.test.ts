import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { products } from '../../backend/shop/products';
import { backendCart, goods, memberApi } from '../bag/bag';
import { payByCard, thankYou } from '../payment/gateway';
import { type Payer, paying, readyToPay } from '../payment/ready-to-pay';
import { choosePayment, enterPassword } from '../payment/sheet';
import { returnAfter } from '../support/app-life';
import { setClock } from '../support/backend';
import { button } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, until } from '../support/wait';
import { checkoutIsIdle, checkoutRow, checkoutTotal, placedOrders, pressOrder } from './checkout';

// The bag changes while its checkout is open: on another phone of the member, or because a sale ends.

const [first, second] = goods.plain;
const onSale = products.find(({ flashSale }) => flashSale === 'day')?.variants[0].code ?? '';
const day = 86_400_000;

type Api = Awaited<ReturnType<typeof memberApi>>;

async function renameReceiver(shop: Shop, payer: Payer): Promise<void> {
  const addresses = await memberApi(shop, payer, 'addresses');
  await addresses('PATCH', `/${(await backendCart(shop, payer)).deliveryAddress?.id}`, { firstName: 'Ada' });
}

const changes: [what: string, change: (cart: Api, shop: Shop, payer: Payer) => Promise<unknown>][] = [
  ['more units', (cart) => cart('POST', `/entries?code=${first}&qty=1`)],
  ['a line less', (cart) => cart('DELETE', '/entries/1')],
  ['an offer', (cart) => cart('POST', '/coupons/WELCOME10')],
  ['another delivery', (cart) => cart('PUT', '/deliverymode?deliveryModeId=PickupDelivery')],
  ['home delivery again', (cart) => cart('PUT', '/deliverymode?deliveryModeId=HomeDelivery')],
  ['the receiver of the delivery', (_cart, shop, payer) => renameReceiver(shop, payer)],
  ['a price', (_cart, shop) => setClock(shop, Math.ceil(Date.now() / day) * day + 3_600_000)],
];

/** Another device of the member. */
async function otherPhone(shop: Shop, payer: Payer): Promise<Api> {
  const api = await memberApi(shop, payer);
  const { code } = await backendCart(shop, payer);
  return (method, path) => api(method, `/${code}${path}`);
}

async function isToldOfChange(page: Page): Promise<void> {
  const alert = page.getByRole('alertdialog');
  await alert.getByText(/has changed|已變更/).waitFor();
  await alert.getByRole('button').click();
  await checkoutIsIdle(page);
}

const amountOnPage = (page: Page) => checkoutTotal(page).textContent();
const amountAtBackend = async (shop: Shop, payer: Payer) =>
  (await backendCart(shop, payer)).amountToPay?.formattedValue;

const payers: [payer: Payer, pay: (page: Page) => Promise<void>][] = [
  [paying('ph', 'COD'), async () => {}],
  [paying('hk', 'creditcard'), payByCard],
  [paying('sg', 'AndroidPayVisa'), async () => {}],
  [
    paying('tw', 'CathayBankFullOneClick', { language: 'zh_TW-TW' }),
    async (page) => {
      await enterPassword(page);
      await page.getByTestId('card-kit').getByRole('button', { name: '立即付款' }).click();
    },
  ],
];

describe('a cart that changes behind its checkout', { concurrency: 2 }, () => {
  for (const [payer, pay] of payers) {
    // When the sale ends, the sign-in has run out too, and is renewed.
    journey(`${payer.mode}: only what was shown is ordered`, { ...payer, hasFailures: true }, async (page, shop) => {
      await readyToPay(page, shop, payer, [
        [first, 2],
        [second, 1],
        [onSale, 1],
      ]);
      if (payer.market === 'tw') await choosePayment(page, '日常', 'Tolvary Pay');
      const cart = await otherPhone(shop, payer);
      for (const [what, change] of changes) {
        const before = await amountAtBackend(shop, payer);
        await change(cart, shop, payer);
        await pressOrder(page);
        await isToldOfChange(page);
        const [shown, now] = [await amountOnPage(page), await amountAtBackend(shop, payer)];
        assert.equal(shown, now, what);
        assert.ok(what.includes('delivery') || now !== before, what);
        assert.deepEqual(await placedOrders(shop), [], what);
      }
      const shown = await amountOnPage(page);
      await pressOrder(page);
      await pay(page);
      await thankYou(page).waitFor();
      assert.equal(await page.getByTestId('order-total').innerText(), shown);
    });
  }

  const member = paying('hk', 'creditcard');
  journey(
    'coming back the next day shows the cart, the delivery and the time slots of then',
    member,
    async (page, shop) => {
      await readyToPay(page, shop, member);
      await page.getByTestId('time-slot').click();
      await page.getByTestId('time-slots').getByRole('radio', { disabled: false }).first().click();
      await button(page, 'Confirm').click();
      await checkoutIsIdle(page);
      const delivery = checkoutRow(page, 'deliveryOptions').getByRole('radio').first();
      const before = await delivery.innerText();
      const cart = await otherPhone(shop, member);
      await cart('POST', `/entries?code=${second}&qty=1`);
      await returnAfter(page, shop, 24);
      await becomes(() => amountOnPage(page), (await amountAtBackend(shop, member)) ?? null);
      await page.getByTestId('delivery-notice').getByText('Your time slot is no longer available.').waitFor();
      await until(async () => (await delivery.innerText()) !== before);
      await pressOrder(page);
      await until(async () => (await placedOrders(shop)).length === 1);
    },
  );

  journey(
    'a bag that the backend has deleted is told as empty',
    { ...member, hasFailures: true },
    async (page, shop) => {
      await readyToPay(page, shop, member);
      await (await otherPhone(shop, member))('DELETE', '');
      await pressOrder(page);
      await page.getByText('Your bag is empty').waitFor();
      await button(page, 'Back to the bag').click();
      await page.getByTestId('bag').waitFor();
      assert.deepEqual(await placedOrders(shop), []);
    },
  );

  const [oneClick, pay] = payers[3] as (typeof payers)[number];
  journey('a change while the password is entered stops the order', oneClick, async (page, shop) => {
    await readyToPay(page, shop, oneClick);
    await choosePayment(page, '日常', 'Tolvary Pay');
    await pressOrder(page);
    await page.getByRole('dialog').locator('input').waitFor();
    await (await otherPhone(shop, oneClick))('POST', `/entries?code=${second}&qty=1`);
    await enterPassword(page);
    await isToldOfChange(page);
    assert.deepEqual(await placedOrders(shop), []);
    await pressOrder(page);
    await pay(page);
    await thankYou(page).waitFor();
  });
});
