import { storeState } from '@/store/current-store';
import type { PaymentFuncParameters, ResultRoute } from '../types';

let pending: PaymentFuncParameters | undefined;
/** The same, also after it was cleared. */
let last: (PaymentFuncParameters & { orderNumber?: string }) | undefined;

/** The one payment that is in progress. */
export const pendingPayment = {
  get: (): PaymentFuncParameters | undefined => pending,
  begin(parameters: PaymentFuncParameters): void {
    pending = parameters;
    last = parameters;
  },
  placed(orderNumber: string): void {
    last = last && { ...last, orderNumber };
  },
  forget(): void {
    pending = undefined;
  },
};

/** Where the payment of an order ends. E-mail addresses are not stored, so that they are missing after a restart. */
export function resultRouteOf(orderNumber: string): ResultRoute {
  if (last?.orderNumber === orderNumber) return last;
  const order = storeState().cart.recentOrders.find((one) => one.orderNumber === orderNumber);
  const { page, details, screenName } = order ?? {};
  return { thankYouPageNavigate: page, thankYouPageNavigatePayload: details, screenName };
}

/** For the last payment, even after it was cleared: the result page reads it. */
export const isHaveLiveStreamProduct = (): boolean => last?.isHaveLiveStreamProduct === true;

/** How often the result page repeats a notification that the provider has not confirmed yet. */
export const recallPostNotifyFromPaymentTime = 5;
