import type { WalletCard, WalletCards } from '@/records/wallet';

/** A missing or unknown status counts as disabled. */
export function statusOf({ cardStatus }: WalletCard): 'active' | 'disable' | 'cancel' {
  const status = cardStatus?.toLowerCase();
  return status === 'active' || status === 'cancel' ? status : 'disable';
}

/** Nothing can be paid with it any more. A prepaid card can be topped up. */
export const isSpentGift = ({ balance }: WalletCard, kind: 'prepaid' | 'gift'): boolean =>
  kind === 'gift' && balance?.value === 0;

/** The backend sends an empty record for a member without one. */
export const prepaidCardOf = (cards: WalletCards | undefined): WalletCard | undefined =>
  cards?.EPrepayCard?.cardId ? cards.EPrepayCard : undefined;

export const groupedId = (cardId = ''): string => cardId.replace(/(.{4})(?=.)/g, '$1 ');
