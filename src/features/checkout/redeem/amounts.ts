import type { CartWsDTO } from '@/records/cart';
import type { WalletCard } from '@/records/wallet';

const clamp = (value: number, most: number) => Math.max(0, Math.min(most, value));

/** The maximum that points can pay of the cart, as a whole amount of money. */
export const pointLimit = ({ amountToPay, maxAllowedPayWithPointAmount: allowed }: CartWsDTO): number =>
  Math.floor(clamp(amountToPay?.value ?? 0, allowed?.value ?? 0));

/** The maximum that a card of the wallet can pay of the rest. */
export const cardLimit = ({ balance }: WalletCard, toPay: number): number => clamp(toPay, balance?.value ?? 0);

export const isUsableCard = ({ cardStatus = 'active', cardId }: WalletCard): boolean =>
  Boolean(cardId) && cardStatus.toLowerCase() === 'active';

export const fitsLimit = (typed: string, limit: number): boolean => Number(typed) > 0 && Number(typed) <= limit;

/** The amount after a drag of `travel` points along the track. */
export const draggedAmount = (start: number, travel: number, trackLength: number, limit: number): number =>
  trackLength > 0 ? Math.trunc(clamp(clamp(start, limit) + (travel / trackLength) * limit, limit)) : start;

/** The filled share of the track, from 0 to 1. A locked slider is full. */
export const filledFraction = (amount: number, limit: number): number => (limit > 0 ? clamp(amount / limit, 1) : 1);

/** What each gift card pays, by its id. */
export type CardAmounts = Record<string, number>;

export const giftAmountsOn = ({ giftCardPaidAmount }: CartWsDTO): CardAmounts =>
  Object.fromEntries((giftCardPaidAmount?.payments ?? []).map(({ cardId, amount }) => [cardId, amount?.value ?? 0]));

/**
 * The cards whose amount changes, with 0 for a removed one. Those that pay less come first: they make room for the
 * others.
 */
export function giftChanges(before: CardAmounts, after: CardAmounts): [cardId: string, amount: number][] {
  const growth = (id: string) => (after[id] ?? 0) - (before[id] ?? 0);
  return Object.keys({ ...before, ...after })
    .filter((id) => growth(id) !== 0)
    .sort((one, other) => growth(one) - growth(other))
    .map((id) => [id, after[id] ?? 0]);
}
