import type { Member } from '../state/members';
import { type Market, price, shelfPrice } from './markets';
import type { Product, Variant } from './products';

export interface FlashSession {
  sale: FlashSale;
  startDate: string;
  endDate: string;
}

const day = 86_400_000;
const hour = 3_600_000;
/** In the commerce backend's time format: seconds, in UTC. */
export const isoTime = (time: number | Date) => `${new Date(time).toISOString().slice(0, 19)}Z`;

/** The date that a market's shops have at a time: "2030-05-01". */
export const dayIn = ({ utcOffset }: Market, time: number | Date): string =>
  isoTime(Number(time) + utcOffset * hour).slice(0, 10);

/** An hour of such a day, by the clocks of those shops. */
export const hourOn = ({ utcOffset }: Market, day: string, hours: number | string): string =>
  `${day}T${hours}:00:00+0${utcOffset}:00`;

/** The two flash sales of a day, each with its own products. */
export type FlashSale = 'day' | 'night';

export interface ShopClock {
  now: () => Date;
  openedAt: Date;
}

/**
 * The current flash sale and the next one. The night's lasts from midnight to six, the day's from then to the next
 * midnight. On the day when the shop was opened the day's has run since the evening before, so that every fresh shop is
 * the same.
 */
export function flashSessions({ now, openedAt }: ShopClock): [running: FlashSession, coming: FlashSession] {
  const time = now().getTime();
  const midnight = Math.floor(time / day) * day;
  const morning = midnight > openedAt.getTime() ? midnight + 6 * hour : midnight - 2 * hour;
  const session = (sale: FlashSale, start: number, end: number) => ({
    sale,
    startDate: isoTime(start),
    endDate: isoTime(end),
  });
  const today = session('day', morning, midnight + day - 1000);
  const nightFrom = (start: number) => session('night', start, start + 6 * hour);
  return time < morning ? [nightFrom(midnight), today] : [today, nightFrom(midnight + day)];
}

export const runningSale = (clock: ShopClock): FlashSale => flashSessions(clock)[0].sale;

const flashDiscount = 0.35;

/** The prices of a variant: regular, marked down, and in the flash sale. */
export function pricesOf(variant: Variant, market: Market) {
  const { markdown, traits } = variant.product;
  if (traits.isSample || traits.isGift) return { regular: 0, selling: 0, flash: 0 };
  const regular = shelfPrice(market, variant.price);
  const selling = markdown ? shelfPrice(market, variant.price * (1 - markdown)) : regular;
  // A flash sale is cheaper than every markdown: the app shows its price whenever it runs.
  const flash = shelfPrice(market, variant.price * (1 - Math.max(flashDiscount, markdown + 0.1)));
  return { regular, selling, flash };
}

const cardDiscounts: Record<Member['group'], number> = { eshopper: 0, member: 0.1, elite: 0.15 };

/** What one unit costs a member of this group while that flash sale runs. */
export function cardPrice(variant: Variant, market: Market, running: FlashSale, group?: Member['group']): number {
  const off = group && variant.product.traits.hasCardPrices ? cardDiscounts[group] : 0;
  const ordinary = currentPrice(variant, market, running);
  return off ? Math.min(ordinary, shelfPrice(market, variant.price * (1 - off))) : ordinary;
}

/** What one unit costs while that flash sale runs. */
export function currentPrice(variant: Variant, market: Market, running: FlashSale): number {
  const { selling, flash } = pricesOf(variant, market);
  return variant.product.flashSale === running ? flash : selling;
}

export function flashPriceRecord(product: Product, variant: Variant, market: Market, clock: ShopClock) {
  const session = flashSessions(clock).find(({ sale }) => sale === product.flashSale);
  if (!session) return undefined;
  const { startDate, endDate } = session;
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
