import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { paymentSheet, pick } from '../payment/sheet';
import { button } from '../support/find';
import type { Shop } from '../support/shop';

export const meisPrepaid = '6270000000001001';
export const meisGift = '6280000000000001';
export const meisEmptyGift = '6280000000000002';

export const walletCard = (page: Page, cardId: string) => page.getByTestId(`wallet-card-${cardId}`).last();
export const mainButton = (page: Page) => page.getByTestId('viewBottomBtn').filter({ visible: true }).last();
export const confirmSheet = (page: Page) =>
  paymentSheet(page).locator('[data-testid=viewBottomBtn][aria-busy=false]').click();

export async function topUp(page: Page, way: string | RegExp): Promise<void> {
  await button(walletCard(page, meisPrepaid), '儲值').click();
  await paymentSheet(page)
    .getByRole('radio', { name: /\$400$/ })
    .click();
  await pick(page, way);
  await confirmSheet(page);
}

/** Acts as the cashier, with the newest code that the shop has issued. */
export async function scanAtTill(
  shop: Shop,
  scan: { code?: string; amount?: number; isTopUp?: boolean } = {},
): Promise<void> {
  const answer = await fetch(`${shop.url}/__control/till`, { method: 'POST', body: JSON.stringify(scan) });
  assert.deepEqual(await answer.json(), { ok: true });
}
