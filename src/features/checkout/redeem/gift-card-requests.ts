import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';

/** Sets the amount that a gift card pays; 0 removes it from the cart. */
export const setGiftAmount = (cardId: string, amount: number): Promise<unknown> =>
  ask<unknown>((done, failed) =>
    amount > 0
      ? EGiftCardActions.giftCardDeduction(cardId, amount, done, failed)
      : EGiftCardActions.giftCardDeductionReverse(cardId, done, failed),
  );
