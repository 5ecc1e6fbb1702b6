import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import type { OrderRecord } from '@/records/order';
import { type Bags, backendCart, bagTab, fillBags, goods, mei, memberApi } from '../bag/bag';
import { checkoutIsIdle, goToCheckout } from '../checkout/checkout';
import { beforeTheApp, type Start } from '../support/journey';
import type { Shop } from '../support/shop';

export interface Payer extends Start {
  market: MarketCode;
  /** The payment mode's code, and what else the backend needs with it. */
  mode: string;
  ovoNumber?: string;
}

export const paying = (market: MarketCode, mode: string, more?: Partial<Payer>): Payer => ({
  path: beforeTheApp,
  member: mei,
  market,
  mode,
  ...more,
});

/** Opens the checkout of a bag whose payment method is already selected. */
export async function readyToPay(
  page: Page,
  shop: Shop,
  { market, member, mode, ovoNumber }: Payer,
  lines: Bags['lines'] = [[goods.plain[0], 2]],
): Promise<void> {
  await fillBags(shop, { market, member, lines });
  const { code } = await backendCart(shop, { market, member });
  const api = await memberApi(shop, { market, member });
  await api('PUT', `/${code}/paymentMode?paymentModeId=${mode}`);
  if (ovoNumber) await api('GET', `/${code}/ovoMobile/${ovoNumber}`);
  await page.goto(shop.url);
  await bagTab(page).click();
  await page.getByTestId('footer-total').waitFor();
  await goToCheckout(page);
  await checkoutIsIdle(page);
}

type Member = Pick<Payer, 'market' | 'member'>;

const lastOrder = async (shop: Shop, payer: Member): Promise<OrderRecord> =>
  (await (await memberApi(shop, payer, 'orders'))('GET', '')).orders[0];

/** The backend's status of the newest order. */
export const lastOrderStatus = async (shop: Shop, payer: Payer) => (await lastOrder(shop, payer)).properStatus;

/** The bank tells the shop that it agrees to the newest order, wherever the shopper is by then. */
export async function agreeAtBank(shop: Shop, payer: Member): Promise<void> {
  const { code } = await lastOrder(shop, payer);
  const body = JSON.stringify({ market: `tvy${payer.market}`, code });
  await fetch(`${shop.url}/__control/payments`, { method: 'POST', body });
}
