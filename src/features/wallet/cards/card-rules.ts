import type { WalletCard, WalletCards } from '@/records/wallet';

/** A missing or unknown status counts as disabled. */
export function statusOf({ cardStatus }: WalletCard): 'active' | 'disable' | 'cancel' {
  const status = cardStatus?.toLowerCase();
  return status === 'active' || status === 'cancel' ? status : 'disable';
}

/** The backend sends an empty record for a member without one. */
export const prepaidCardOf = (cards: WalletCards | undefined): WalletCard | undefined =>
  cards?.EPrepayCard?.cardId ? cards.EPrepayCard : undefined;
