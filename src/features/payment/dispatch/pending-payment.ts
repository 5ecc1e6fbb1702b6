import type { PaymentFuncParameters, ResultRoute } from './types';

/** An order that ends on a page of its own: a top-up or an e-gift. */
export type OwnResult = ResultRoute & { orderNumber: string };

let ownResult: OwnResult | undefined;
let pending: PaymentFuncParameters | undefined;
let hasLiveStreamProduct = false;

/** The one payment that is under way. It outlasts a visit to a provider's app, whose return knows nothing of it. */
export const pendingPayment = {
  get: (): PaymentFuncParameters | undefined => pending,
  begin(parameters: PaymentFuncParameters): void {
    pending = parameters;
    ownResult = undefined;
    hasLiveStreamProduct = parameters.isHaveLiveStreamProduct === true;
  },
  placed(orderNumber: string): void {
    const { thankYouPageNavigate = 'CheckoutThankyou', thankYouPageNavigatePayload } = pending ?? {};
    if (thankYouPageNavigate === 'CheckoutThankyou') return;
    ownResult = { thankYouPageNavigate, thankYouPageNavigatePayload, orderNumber };
  },
  /** Of the last payment, also after it is forgotten: a provider's return link comes later than that. */
  ownResult: (): OwnResult | undefined => ownResult,
  forget(): void {
    pending = undefined;
  },
};

/** Of the last payment, also after it is forgotten: the result page asks. */
export const isHaveLiveStreamProduct = (): boolean => hasLiveStreamProduct;

/** How often the result page repeats a notification that the provider has not confirmed yet. */
export const recallPostNotifyFromPaymentTime = 5;
