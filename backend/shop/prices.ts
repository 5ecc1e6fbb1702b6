import type { Member } from '../state/members';
import { type Market, price, shelfPrice } from './markets';
import type { Product, Variant } from './products';

export interface FlashSession {
  code: string;
  startDate: string;
  endDate: string;
}

const day = 86_400_000;
const hour = 3_600_000;
/** As the commerce backend writes times: seconds, in UTC. */
export const isoTime = (time: number | Date) => `${new Date(time).toISOString().slice(0, 19)}Z`;

/** Flash sales run all the time: one from last midnight to the next, and one that starts after it. */
export function flashSessions(now: Date): Record<'running' | 'coming', FlashSession> {
  const midnight = Math.floor(now.getTime() / day) * day;
  const session = (code: string, start: number, end: number) => ({
    code,
    startDate: isoTime(start),
    endDate: isoTime(end),
  });
  return {
    running: session('FS_TODAY', midnight, midnight + day - 1000),
    coming: session('FS_NEXT', midnight + day, midnight + day + 6 * hour),
  };
}

const flashDiscount = 0.35;

/** The prices of a variant: on the shelf, marked down, and in the flash sale. */
export function pricesOf(variant: Variant, market: Market) {
  const { markdown, traits } = variant.product;
  if (traits.isSample || traits.isGift) return { regular: 0, selling: 0, flash: 0 };
  const regular = shelfPrice(market, variant.price);
  const selling = markdown ? shelfPrice(market, variant.price * (1 - markdown)) : regular;
  // A flash sale beats every markdown: the app shows its price whenever it runs.
  const flash = shelfPrice(market, variant.price * (1 - Math.max(flashDiscount, markdown + 0.1)));
  return { regular, selling, flash };
}

const cardDiscounts: Record<Member['group'], number> = { eshopper: 0, member: 0.1, elite: 0.15 };

/** What one unit costs a member of this group at this moment. */
export function cardPrice(variant: Variant, market: Market, group: Member['group'] | undefined): number {
  const off = group && variant.product.traits.hasCardPrices ? cardDiscounts[group] : 0;
  const ordinary = currentPrice(variant, market);
  return off ? Math.min(ordinary, shelfPrice(market, variant.price * (1 - off))) : ordinary;
}

/** What one unit costs at this moment. */
export function currentPrice(variant: Variant, market: Market): number {
  const { selling, flash } = pricesOf(variant, market);
  return variant.product.flashSale === 'running' ? flash : selling;
}

export function flashPriceRecord(product: Product, variant: Variant, market: Market, now: Date) {
  if (!product.flashSale) return undefined;
  const { startDate, endDate } = flashSessions(now)[product.flashSale];
  const amount = price(market, pricesOf(variant, market).flash);
  return {
    startDate,
    endDate,
    ...amount,
    flashSalePriceData: amount,
    remainingQuota: Math.min(variant.stock, 18 + (product.rank % 50)),
    totalQuota: 80,
  };
}
