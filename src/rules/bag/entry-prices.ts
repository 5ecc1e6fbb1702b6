import type { OrderEntryWsDTO } from '@/records/cart';
import { freeLabel, shownAmount } from './amounts';

type Entry = OrderEntryWsDTO | null | undefined;

/** What a line costs. A line paid with stamps says so by a blank before the word: it is not free to callers. */
export function getEntryTotalPrice(entry: Entry): string {
  const price = entry?.totalPrice;
  if (price?.value === undefined || price.value === null) return '';
  if (Math.abs(price.value) < 1e-8) return (entry?.stampStatus ? ' ' : '') + freeLabel();
  return shownAmount(price) ?? '';
}

/** The offers that apply to a line. */
export const getEntryPromotion = (entry: Entry): string[] =>
  (entry?.appliedPromotions ?? []).flatMap(({ message }) => message || []);

/** The offers that a line narrowly misses. */
export const getEntryMissedPromotion = (entry: Entry): string[] =>
  (entry?.missedOfferMessages ?? []).flatMap(({ messages, title }) => (messages?.length ? messages : (title ?? [])));
