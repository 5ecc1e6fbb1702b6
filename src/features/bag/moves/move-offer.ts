import type { CartModification, OrderEntryWsDTO } from '@/records/cart';

/** The lines of the standard bag that can be moved to the express bag. */
export interface MoveOffer {
  /**
   * The lines to list, each with the backend's message. Gifts move together with the products that earned them and are
   * not listed.
   */
  candidates: OrderEntryWsDTO[];
  /** The entry numbers of those that can be chosen. */
  movable: number[];
  hasUnsupported: boolean;
}

export const canMove = (entry: OrderEntryWsDTO | undefined): boolean =>
  entry?.isStockAvailable === true && entry.supportExpressDelivery === true;

export function moveOfferOf(entries: OrderEntryWsDTO[], modifications: CartModification[]): MoveOffer {
  const answered = entries.flatMap((entry) => {
    const verdict = modifications.find((one) => one.entry?.entryNumber === entry.entryNumber);
    if (!verdict) return [];
    const { isStockAvailable, supportExpressDelivery } = verdict.entry ?? {};
    const line = { ...entry, isStockAvailable, supportExpressDelivery, quantity: verdict.quantity };
    return [{ line, isListed: !verdict.isGwp && entry.isGwp === false }];
  });
  const candidates = answered.filter(({ isListed }) => isListed).map(({ line }) => line);
  return {
    candidates,
    movable: candidates.filter(canMove).flatMap(({ entryNumber }) => entryNumber ?? []),
    hasUnsupported: answered.some(
      ({ line }) => line.isStockAvailable === false || line.supportExpressDelivery === false,
    ),
  };
}
