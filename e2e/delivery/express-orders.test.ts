import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import { backendCart, bagTab, bagTotal, goods, mei, memberApi } from '../bag/bag';
import { backendOrder, checkoutIsIdle, goToCheckout, pressOrder } from '../checkout/checkout';
import { choose } from '../forms/widgets';
import { payByCard, thankYou } from '../payment/gateway';
import { addressField, saveAddress } from '../support/address-form';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { choosePlace, deliver, openAreaLists, openExpress, pickUpAt } from './express';

async function checkOut(page: Page, shop: Shop, market: MarketCode): Promise<void> {
  const { code } = await backendCart(shop, { market }, 'EXPRESS');
  await (await memberApi(shop, { market }))('POST', `/${code}/entries?code=${goods.plain[0]}&qty=1`);
  await bagTab(page).click();
  await bagTotal(page).waitFor();
  await goToCheckout(page);
}

async function order(page: Page, shop: Shop, market: MarketCode) {
  await pressOrder(page);
  await payByCard(page);
  await thankYou(page).waitFor();
  const code = /\d+/.exec(await page.getByTestId('order-number').innerText())?.[0] ?? '';
  return backendOrder(shop, { market }, code);
}

describe('from the home to a paid order', { concurrency: 2 }, () => {
  for (const [market, store] of [
    ['hk', 'Tolvary Mong Kok'],
    ['sg', 'Tolvary Bishan'],
  ] as const) {
    journey(`express delivery in ${market}`, { market, member: mei }, async (page, shop) => {
      await openExpress(page, 'home');
      await deliver(page);
      await checkOut(page, shop, market);
      const { deliveryMode, deliveryAddress } = await order(page, shop, market);
      assert.deepEqual([deliveryMode?.type, deliveryAddress?.addressLine1], ['HOME_EXPRESS', '12 Garden Road']);
    });

    journey(`express pickup in ${market}`, { market, member: mei }, async (page, shop) => {
      await openExpress(page);
      await pickUpAt(page, store);
      await checkOut(page, shop, market);
      await page.getByTestId('delivery-store').getByText(store).waitFor();
      const { deliveryMode, pickupStore } = await order(page, shop, market);
      assert.deepEqual([deliveryMode?.type, pickupStore?.name], ['PICKUP_EXPRESS', store]);
    });
  }

  journey(
    'a place in Malaysia becomes an address at the checkout',
    { market: 'my', member: mei },
    async (page, shop) => {
      await openExpress(page, 'home');
      await page.getByRole('radio', { name: 'Another delivery area' }).click();
      await choosePlace(page, 'market Cheras');
      await deliver(page);
      await checkOut(page, shop, 'my');
      await page.getByTestId('delivery-address').getByText('48 Jalan Pasar, Cheras').click();
      await addressField(page, 'mobileNumber').fill('123456789');
      await saveAddress(page);
      await page.getByTestId('delivery-address').getByText('123456789').waitFor();
      await checkoutIsIdle(page);
      const { deliveryMode, deliveryAddress } = await order(page, shop, 'my');
      const { addressLine1, postalCode } = deliveryAddress ?? {};
      assert.deepEqual(
        [deliveryMode?.type, addressLine1, postalCode],
        ['HOME_EXPRESS', '48 Jalan Pasar, Cheras', '56000'],
      );
    },
  );

  for (const [market, language, area] of [
    ['my', 'en-MY', { State: 'Selangor', City: 'Petaling Jaya' }],
    ['id', 'en-ID', { Province: 'Jakarta', District: 'Kelapa Gading', 'Sub-district': 'Pegangsaan Dua' }],
  ] as const) {
    journey(
      `an area that was chosen from lists in ${market} begins the address at the checkout`,
      { market, language, member: mei },
      async (page, shop) => {
        await openExpress(page, 'home');
        await page.getByRole('radio', { name: 'Another delivery area' }).click();
        await openAreaLists(page);
        for (const [level, place] of Object.entries(area)) await choose(page, level, place);
        if (market === 'my') await page.getByTestId('express-postal-code').fill('47800');
        await deliver(page);
        await checkOut(page, shop, market);
        await page.getByTestId('delivery-address').click();
        const form = page.getByTestId('address-form');
        for (const place of Object.values(area)) await form.getByText(place, { exact: true }).waitFor();
      },
    );
  }
});
