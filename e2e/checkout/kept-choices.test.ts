import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { bagTotal, goods, mei } from '../bag/bag';
import { choosePayment, paymentRow } from '../payment/sheet';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import {
  checkout,
  checkoutIsIdle,
  checkoutTotal,
  goToCheckout,
  openCheckout,
  placedOrders,
  pressOrder,
} from './checkout';

const lines: [string, number][] = [[goods.plain[0], 1]];

async function lookAtBag(page: Page): Promise<void> {
  await checkoutIsIdle(page);
  await page.goBack();
  await bagTotal(page).first().waitFor();
  await goToCheckout(page);
}

describe('a look at the bag keeps', { concurrency: 2 }, () => {
  for (const [market, name, below, language] of [
    ['hk', /4444/, undefined, undefined],
    ['ph', 'Cash on delivery', undefined, undefined],
    ['tw', '日常', 'Tolvary Pay', 'zh_TW-TW'],
  ] as const) {
    const start = { path: beforeTheApp, member: mei, market, language };
    journey(`the payment that was chosen: ${name}`, start, async (page, shop) => {
      await openCheckout(page, shop, { market, lines });
      await choosePayment(page, name, below);
      const shown = await paymentRow(page).innerText();
      await lookAtBag(page);
      assert.equal(await paymentRow(page).innerText(), shown);
    });
  }

  journey('express delivery', { path: beforeTheApp, member: mei }, async (page, shop) => {
    await openCheckout(page, shop, { lines });
    const express = checkout(page).getByRole('radio', { name: 'Express delivery' });
    await express.click();
    await checkoutTotal(page).getByText('HK$87.90').waitFor();
    await lookAtBag(page);
    await checkoutTotal(page).getByText('HK$87.90').waitFor();
    assert.ok(await express.isChecked());
  });

  journey('the time slot', { path: beforeTheApp, member: mei }, async (page, shop) => {
    await openCheckout(page, shop, { lines });
    const row = page.getByTestId('time-slot');
    await row.click();
    await page.getByTestId('time-slots').getByRole('radio').nth(4).click();
    await button(page, 'Confirm').click();
    const shown = await row.getByText(/\d:00/).innerText();
    await lookAtBag(page);
    assert.equal(await row.getByText(/\d:00/).innerText(), shown);
    await pressOrder(page);
    await page.getByTestId('payment-gateway').waitFor();
    assert.ok((await placedOrders(shop))[0]?.query.deliverySlotId);
  });
});
