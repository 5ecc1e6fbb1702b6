import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import type { OrderRecord } from '@/records/order';
import { type Bags, bagTab, bagTotal, goods, mei } from '../bag/bag';
import { goToCheckout, placedOrders } from '../checkout/checkout';
import { askAsMember } from '../support/address-form';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';

export const lines: Bags['lines'] = [[goods.plain[0], 1]];

/** Calls the backend as the member; the path follows "users/current". */
export const asMember = (shop: Shop, market: MarketCode, method: string, path: string, member = mei) =>
  askAsMember(shop, member, `tvy${market}/users/current${path}`, method);

/** From the start of the app to its checkout, with a bag that already exists on the backend. */
export async function enterCheckout(page: Page, shop: Shop): Promise<void> {
  await page.goto(shop.url);
  await bagTab(page).click();
  await bagTotal(page).waitFor();
  await goToCheckout(page);
}

/** Mei's newest order, once the backend has accepted `count` orders in total. */
export async function placedOrder(shop: Shop, market: MarketCode, count = 1): Promise<OrderRecord> {
  await until(async () => (await placedOrders(shop)).length === count);
  const { orders } = await asMember(shop, market, 'GET', '/orders');
  return asMember(shop, market, 'GET', `/orders/${orders[0].code}`);
}
