import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';

/** Lets a gift card pay an amount in place of what it paid before; 0 takes it off the cart. */
export const setGiftAmount = (cardId: string, amount: number): Promise<unknown> =>
  ask<unknown>((done, failed) =>
    amount > 0
      ? EGiftCardActions.giftCardDeduction(cardId, amount, done, failed)
      : EGiftCardActions.giftCardDeductionReverse(cardId, done, () => failed(undefined)),
  );
