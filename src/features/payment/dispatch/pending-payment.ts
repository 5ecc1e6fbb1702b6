import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import type { PaymentFuncParameters } from './types';

let pending: PaymentFuncParameters | undefined;
let hasLiveStreamProduct = false;

/** The one payment that is under way. It outlasts a visit to a provider's app, whose return knows nothing of it. */
export const pendingPayment = {
  get: (): PaymentFuncParameters | undefined => pending,
  begin(parameters: PaymentFuncParameters): void {
    pending = parameters;
    hasLiveStreamProduct = parameters.isHaveLiveStreamProduct === true;
  },
  forget(): void {
    pending = undefined;
  },
};

/** Of the last payment, also after it is forgotten: the result page asks. */
export const isHaveLiveStreamProduct = (): boolean => hasLiveStreamProduct;

/** How often the result page repeats a notification that the provider has not confirmed yet. */
export const recallPostNotifyFromPaymentTime = 5;

/** Whether a formatted amount is that of the pending payment, or of the current cart while there is none. */
export function isMatchLatestAmount(amount: string | undefined): boolean {
  const state = currentStore.state();
  const cart = pending?.cartData ?? (state && CartSelectors.getCartResponse(state));
  return amount === cart?.amountToPay?.formattedValue;
}
