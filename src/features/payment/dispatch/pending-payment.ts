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
