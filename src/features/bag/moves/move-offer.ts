import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import { findLine, lineName } from '@/rules/bag/line-name';

/** The lines of the standard bag that can be moved to the express bag. */
export interface MoveOffer {
  /**
   * The lines to list, each with the backend's message. Gifts move together with the products that earned them and are
   * not listed.
   */
  candidates: OrderEntryWsDTO[];
  /** Those that can be chosen. */
  movable: OrderEntryWsDTO[];
  hasUnsupported: boolean;
}

export const canMove = (entry: OrderEntryWsDTO | undefined): boolean =>
  entry?.isStockAvailable === true && entry.supportExpressDelivery === true;

export function moveOfferOf(entries: OrderEntryWsDTO[], modifications: CartModification[]): MoveOffer {
  const lines = modifications.map((verdict) => ({ ...verdict.entry, verdict }));
  const answered = entries.flatMap((entry) => {
    const found = findLine(lines, lineName(entry));
    if (!found) return [];
    const { isStockAvailable, supportExpressDelivery, verdict } = found;
    const line = { ...entry, isStockAvailable, supportExpressDelivery, quantity: verdict.quantity };
    return [{ line, isListed: !verdict.isGwp && entry.isGwp === false }];
  });
  const candidates = answered.filter(({ isListed }) => isListed).map(({ line }) => line);
  return {
    candidates,
    movable: candidates.filter(canMove),
    hasUnsupported: answered.some(
      ({ line }) => line.isStockAvailable === false || line.supportExpressDelivery === false,
    ),
  };
}
