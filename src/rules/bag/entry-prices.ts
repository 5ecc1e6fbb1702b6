import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { freeLabel, shownAmount } from './amounts';

type Entry = OrderEntryWsDTO | null | undefined;

/**
 * The price of a line. For a line paid with stamps the text starts with a space, so that it differs from the text for
 * free lines.
 */
export function getEntryTotalPrice(entry: Entry): string {
  const price = entry?.totalPrice;
  if (price?.value === undefined || price.value === null) return '';
  if (Math.abs(price.value) < 1e-8) return (entry?.stampStatus ? ' ' : '') + freeLabel();
  return shownAmount(price) ?? '';
}

/** What all lines cost together, before coupons, vouchers and delivery. */
export function valueOfLines({ entries = [] }: CartWsDTO): number {
  const sum = entries.reduce((all, { totalPrice }) => all + (totalPrice?.value ?? 0), 0);
  return Math.round(sum * 100) / 100;
}

/** @public */
export const getEntrytotalBasePrice = (entry: Entry): string => shownAmount(entry?.totalBasePrice) ?? '';

/** The offers that apply to a line. */
export const getEntryPromotion = (entry: Entry): string[] =>
  (entry?.appliedPromotions ?? []).flatMap(({ message }) => message || []);

/** The offers that a line almost qualifies for. */
export const getEntryMissedPromotion = (entry: Entry): string[] =>
  (entry?.missedOfferMessages ?? []).flatMap(({ messages, title }) => (messages?.length ? messages : (title ?? [])));
