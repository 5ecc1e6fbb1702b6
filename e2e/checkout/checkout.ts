import type { Page } from 'playwright-core';
import type { OrderRecord } from '@/records/order';
import { type Bags, memberApi, openBag } from '../bag/bag';
import type { Shop } from '../support/shop';

export const checkout = (page: Page) => page.getByTestId('checkout');
export const checkoutRow = (page: Page, id: string) => page.getByTestId(`checkout-row-${id}`);
export const checkoutTotal = (page: Page) => checkout(page).getByTestId('footer-total');
export const orderButton = (page: Page) => checkout(page).getByTestId('viewBottomBtn');

/** Name and quantity of each thumbnail, without the size that follows the name. */
export const shownLines = (page: Page) =>
  checkout(page)
    .getByTestId('checkout-product')
    .evaluateAll((all) =>
      all.map((one) => `${one.querySelector('img')?.alt.replace(/, [^,]+$/, '')} ${one.textContent}`),
    );

/** The page has finished its requests, and an order can be placed. */
export const checkoutIsIdle = (page: Page) => page.locator('[data-testid=checkout-rows][aria-busy=false]').waitFor();

/** From the open bag. */
export async function goToCheckout(page: Page): Promise<void> {
  await page.getByTestId('bag').getByTestId('viewBottomBtn').click();
  await checkoutIsIdle(page);
}

/** Fills the bag on the backend, starts the app and goes through the bag. The journey starts at `beforeTheApp`. */
export async function openCheckout(page: Page, shop: Shop, bags: Bags): Promise<void> {
  await openBag(page, shop, bags);
  await goToCheckout(page);
}

export async function pressOrder(page: Page): Promise<void> {
  await checkoutIsIdle(page);
  await orderButton(page).click();
}

/** The requests by which the backend has accepted an order. */
export const placedOrders = async (shop: Shop) =>
  (await shop.requests()).filter(
    ({ method, path, status }) => method === 'POST' && path.endsWith('/orders') && status === 200,
  );

export const backendOrder = async (shop: Shop, bags: Bags, code: string, language?: string): Promise<OrderRecord> =>
  (await memberApi(shop, bags, 'orders'))('GET', `/${code}?fields=FULL${language ? `&lang=${language}` : ''}`);
