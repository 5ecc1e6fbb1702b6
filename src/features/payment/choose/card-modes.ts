import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { SavedPaymentCard } from '@/records/payment';

/**
 * The codes of the card payment modes. The backend has its own, and a market's configuration may not list them: where a
 * member has saved a card, its mode is one of them.
 */
export const cardModeCodes = (cards: SavedPaymentCard[]): string[] => [
  ...BuConfigFlags.getCreditCardPaymentModeCode(),
  ...cards.flatMap(({ paymentMode }) => paymentMode?.code ?? []),
];
