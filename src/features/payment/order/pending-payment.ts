import { paymentOpenFor } from '@/rules/orders/payment-open-for';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import type { PaymentFuncParameters, ResultRoute } from '../types';

/** An order that ends on a page of its own: a top-up, an e-gift or the member card of a sign-up. */
export type OwnResult = ResultRoute & Pick<PaymentFuncParameters, 'isPurchaseRegister'> & { orderNumber: string };

let ownResult: OwnResult | undefined;
let pending: PaymentFuncParameters | undefined;
let hasLiveStreamProduct = false;

/** The phone may end the app while the provider's app is in front. E-mail addresses are not stored. */
function store(own: OwnResult | undefined): void {
  const thankYouPageNavigatePayload = { ...own?.thankYouPageNavigatePayload, receiverEmail: undefined };
  const text = own
    ? JSON.stringify({ ...own, thankYouPageNavigatePayload, email: undefined, until: Date.now() + paymentOpenFor })
    : '';
  void LocalStorage.saveItem(StorageKey.PAYMENT_OWN_RESULT, text);
}

async function readStored(): Promise<OwnResult | undefined> {
  try {
    const { until, ...own } = JSON.parse((await LocalStorage.getItem(StorageKey.PAYMENT_OWN_RESULT)) || '{}');
    return until > Date.now() ? own : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The one payment that is in progress. It survives a visit to a provider's app, whose return link does not identify it.
 */
export const pendingPayment = {
  get: (): PaymentFuncParameters | undefined => pending,
  begin(parameters: PaymentFuncParameters): void {
    pending = parameters;
    ownResult = undefined;
    store(undefined);
    hasLiveStreamProduct = parameters.isHaveLiveStreamProduct === true;
  },
  placed(orderNumber: string): void {
    const { thankYouPageNavigate = 'CheckoutThankyou', thankYouPageNavigatePayload } = pending ?? {};
    const { isPurchaseRegister, email, screenName } = pending ?? {};
    if (isPurchaseRegister) ownResult = { isPurchaseRegister, email, screenName, orderNumber };
    else if (thankYouPageNavigate === 'CheckoutThankyou') return;
    else ownResult = { thankYouPageNavigate, thankYouPageNavigatePayload, orderNumber };
    store(ownResult);
  },
  /**
   * For the last payment, even after it was cleared or the app has restarted: a provider's return link arrives later.
   */
  ownResult: async (): Promise<OwnResult | undefined> => ownResult ?? readStored(),
  forget(): void {
    pending = undefined;
  },
};

/** For the last payment, even after it was cleared: the result page reads it. */
export const isHaveLiveStreamProduct = (): boolean => hasLiveStreamProduct;

/** How often the result page repeats a notification that the provider has not confirmed yet. */
export const recallPostNotifyFromPaymentTime = 5;
