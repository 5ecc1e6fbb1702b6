import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import { backendCart, bagLines, mei } from '../bag/bag';
import { checkoutIsIdle, checkoutRow, checkoutTotal, goToCheckout, pressOrder } from '../checkout/checkout';
import { greeting, openLogin, openSignIn, PASSWORD } from '../login/sign-in';
import { orderDetails, orderLines, orderRow } from '../orders/orders';
import { payByCard, thankYou } from '../payment/gateway';
import { price } from '../product-detail/product-page';
import { link, tab, tiles } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, openCategory } from '../support/wait';
import { openOrder, review, sendBack } from './after-the-order';
import { addToBag, findProduct, realBackend, useCoupon } from './steps';

// What a returning member presses, in Hong Kong's English and in Taiwan's Chinese.

/** Hong Kong has its own page and form for it. */
async function signIn(page: Page): Promise<void> {
  await openSignIn(page);
  await openLogin(page);
  const login = page.getByTestId(/^Login/);
  await login.getByRole('textbox').first().fill(mei);
  await login.locator('[type=password]').fill(PASSWORD);
  await login.getByTestId('buttonLogin').click();
  await greeting(page, 'Mei Lam').waitFor();
}

async function findBySearch(page: Page): Promise<void> {
  await page.getByTestId('viewMainTabHomeBtn').click();
  await findProduct(page, '精華', '玻尿酸亮白精華液');
}

async function findByCategory(page: Page): Promise<void> {
  await tab(page, 'Category').click();
  await openCategory(page, 'Make-up');
  await link(page, 'Lip Tint').click();
  await tiles(page).filter({ hasText: 'Lip Tint' }).first().click();
  await price(page).waitFor();
}

/** Checks that the step lowers the total, on the page and on the backend. */
async function saves(page: Page, shop: Shop, market: MarketCode, step: (page: Page) => Promise<void>): Promise<void> {
  const toPay = async () => (await backendCart(shop, { market })).amountToPay;
  const before = await toPay();
  await step(page);
  await checkoutIsIdle(page);
  const after = await toPay();
  assert.ok(Number(after?.value) < Number(before?.value));
  await becomes(() => checkoutTotal(page).textContent(), after?.formattedValue);
}

async function usePoints(page: Page): Promise<void> {
  const row = checkoutRow(page, 'pointRedemption');
  await row.getByRole('button').last().click();
  await row.getByRole('textbox').waitFor({ state: 'detached' });
}

/** From the order's page to the bag. */
async function orderAgain(page: Page): Promise<void> {
  await orderDetails(page).getByTestId('viewBottomBtn').click();
  const choice = page.getByTestId('order-again');
  await choice.getByRole('checkbox').first().click();
  await choice.getByTestId('viewBottomBtn').click();
}

const markets = [
  ['hk', 'en-HK', findByCategory, 'Light, and lasts all day.'],
  ['tw', 'zh_TW-TW', findBySearch, '質地清爽，每天都想用。'],
] as const;

describe('a member returns, orders, reorders and reviews, by pressing only', { concurrency: 2 }, () => {
  for (const [market, language, find, comment] of markets) {
    // Taiwan's backend responds with 404 for a member without a transaction password.
    const start = { market, language, ...realBackend, hasFailures: market === 'tw' };
    journey(`in ${market}`, start, async (page, shop) => {
      await signIn(page);
      await find(page);
      const product = await page.getByTestId('pdp-name').innerText();
      await addToBag(page);
      await bagLines(page).getByText(product).waitFor();

      await goToCheckout(page);
      await saves(page, shop, market, useCoupon);
      await saves(page, shop, market, usePoints);
      const total = (await checkoutTotal(page).textContent()) ?? '';
      await pressOrder(page);
      await payByCard(page);
      const number = await page.getByTestId('order-number').innerText();
      await thankYou(page).getByRole('button').nth(-2).click();
      await orderRow(page, number).getByRole('link').click();
      await orderLines(page).getByText(product).waitFor();
      await orderDetails(page).getByText(total, { exact: true }).first().waitFor();

      await orderAgain(page);
      await bagLines(page).getByText(product).waitFor();

      // Meanwhile the parcel is delivered.
      await fetch(`${shop.url}/__control/orders`, { method: 'POST', body: JSON.stringify({ isToEnd: true }) });
      await openOrder(page, number);
      await review(page, comment);
      if (market === 'tw') await sendBack(page, number);
    });
  }
});
