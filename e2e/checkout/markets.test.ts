import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import { type Bags, backendCart, goods, mei } from '../bag/bag';
import { payByCard, thankYou } from '../payment/gateway';
import { fillAddressForm, saveAddress, shownStreet } from '../support/address-form';
import { beforeTheApp, journey } from '../support/journey';
import { languageIn, marketCodes } from '../support/markets';
import {
  backendOrder,
  checkout,
  checkoutIsIdle,
  checkoutRow,
  checkoutTotal,
  openCheckout,
  placedOrders,
  pressOrder,
  shownLines,
} from './checkout';

const lines: Bags['lines'] = [
  [goods.plain[0], 1],
  [goods.twoSave20, 2],
  [goods.ofSupplier('S01'), 3],
];

/** Adds an address with the market's own form and selects it for the order. Returns its street. */
async function deliverToNewAddress(page: Page, market: MarketCode): Promise<string> {
  await page.getByTestId('delivery-address').click();
  const list = page.getByTestId('checkout-address-list');
  // Some markets first warn that the delivery options may change.
  const goOn = page.getByRole('alertdialog').getByRole('button').last();
  await list.or(goOn).waitFor();
  if (await goOn.isVisible()) await goOn.click();
  const choices = list.getByTestId('address-choice');
  await choices.first().waitFor();
  const known = await choices.count();
  // The list ends with the row that adds an address, and the main button.
  await list.getByRole('button').nth(-2).click();
  const { addressLine1 } = (await fillAddressForm(page, market)).typed;
  await saveAddress(page);
  // In Singapore the first address is in a street of the same name.
  await choices.nth(known).waitFor();
  await list
    .getByRole('radio')
    .filter({ hasText: shownStreet(addressLine1) })
    .last()
    .click();
  await list.getByRole('button').last().click();
  await page.getByTestId('delivery-address').getByText(shownStreet(addressLine1)).waitFor();
  await checkoutIsIdle(page);
  return addressLine1;
}

/** Selects a free time slot, and returns its day and hours as the row shows them: "(30/12) 14:00". */
async function chooseSlot(page: Page): Promise<string> {
  await page.getByTestId('time-slot').click();
  const slots = page.getByTestId('time-slots');
  await slots.getByRole('radio').nth(7).click();
  await page.getByRole('button', { name: /^(Confirm|確認|確定)$/ }).click();
  const chosen = page.getByTestId('time-slot').getByText(/\d:00/);
  return /\(.*?\) \d+:00/.exec(await chosen.innerText())?.[0] ?? 'no time';
}

describe('from the bag to the paid order', { concurrency: 2 }, () => {
  for (const market of marketCodes) {
    const language = languageIn(market).file;
    // The check for express delivery rejects products of suppliers.
    const start = { path: beforeTheApp, member: mei, market, language, provokes: /status of 400/ };
    journey(`in ${market} the order is what the page showed`, start, async (page, shop) => {
      await openCheckout(page, shop, { market, lines });
      const street = await deliverToNewAddress(page, market);
      const slot = market === 'hk' || market === 'sg' ? await chooseSlot(page) : undefined;
      await checkoutIsIdle(page);
      const products = await shownLines(page);
      const total = await checkoutTotal(page).textContent();
      assert.equal(await checkout(page).getByTestId('summary-total').textContent(), total);
      await checkoutRow(page, 'paymentMethod').getByText('4242').waitFor();

      await pressOrder(page);
      await payByCard(page);
      await thankYou(page).waitFor();
      const code = /\d+/.exec(await page.getByTestId('order-number').innerText())?.[0] ?? '';
      const order = await backendOrder(shop, { market }, code, language.split('-')[0]);
      assert.deepEqual(
        order.entries?.map(({ product, quantity }) => `${product?.name} x ${quantity}`).sort(),
        products.sort(),
      );
      assert.equal(order.amountToPay?.formattedValue, total);
      assert.equal(await page.getByTestId('order-total').textContent(), total);
      assert.equal(order.deliveryAddress?.addressLine1, street);
      await thankYou(page).getByText(shownStreet(street)).waitFor();
      const [, month, day, hour] = order.deliverySlotId?.split('-') ?? [];
      assert.equal(day && `(${day}/${Number(month)}) ${hour}:00`, slot);
      assert.deepEqual(
        (await placedOrders(shop)).map(({ query }) => query.maskedCardNo?.slice(-4)),
        ['4242'],
      );
      assert.ok(!(await backendCart(shop, { market }))?.entries?.length);
    });
  }
});
