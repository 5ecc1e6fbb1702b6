import type { Page } from 'playwright-core';
import type { OrderRecord } from '@/records/order';
import { type Bags, bagTab, memberApi } from '../bag/bag';
import { openScreen } from '../support/app-life';
import type { Shop } from '../support/shop';

/** Has 500 orders, the rarer kinds first. */
export const nora = 'orders@example.com';

export const orderRows = (page: Page) => page.getByTestId('order-row');
export const orderRow = (page: Page, number = '') => orderRows(page).filter({ hasText: number });
export const orderDetails = (page: Page) => page.getByTestId('order-details');
export const orderLines = (page: Page, within = orderDetails(page)) => within.getByTestId('order-line');

/** As the backend lists them, newest first. */
export const backendOrders = async (shop: Shop, who: Bags = {}): Promise<OrderRecord[]> =>
  (await (await memberApi(shop, who, 'orders'))('GET', '?pageSize=500')).orders;

/** From the home. */
export async function openOrders(page: Page): Promise<void> {
  await bagTab(page).waitFor();
  await openScreen(page, 'my_account_orderhistory');
}

/** From the list, by the order's number. */
export async function findOrder(page: Page, number = ''): Promise<void> {
  const field = page.getByTestId('online-orders').getByRole('searchbox');
  await field.fill(number);
  await field.press('Enter');
}
