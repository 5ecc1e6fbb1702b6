import type { PaymentResultPage } from '@/records/order-payment';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { paymentOpenFor } from '../dispatch/pending-payment';
import type { PaymentFuncParameters } from '../dispatch/types';
import { isOrderPaid } from './ask-backend';
import { isOnPaymentPage, openPaid } from './open-result';

/** Enough to tell one receiver from another. E-mail addresses are not written down. */
const masked = (email: string | undefined) => email?.replace(/^(.).*@/s, '$1***@');

/**
 * From here on the bank may agree without the shopper hearing of it: they may leave the payment, and the phone may end
 * the app. A sign-up asks by itself whether its card is paid.
 */
export function rememberOrder(orderNumber: string, parameters: PaymentFuncParameters): void {
  const {
    thankYouPageNavigate: page = 'CheckoutThankyou',
    thankYouPageNavigatePayload,
    isPurchaseRegister,
  } = parameters;
  if (!orderNumber || isPurchaseRegister) return;
  const details = { ...thankYouPageNavigatePayload, receiverEmail: masked(thankYouPageNavigatePayload?.receiverEmail) };
  dispatch(PaymentActions.setUnsettledOrder(page, { orderNumber, placedAt: Date.now(), details }));
}

/**
 * Opens the result of the last order of its kind if that was paid after the shopper had left its payment, and answers
 * whether it was: what it has paid for must not be ordered again.
 */
export async function showLeftOrder(page: PaymentResultPage = 'CheckoutThankyou'): Promise<boolean> {
  const order = storeState().cart.unsettledOrders[page];
  if (!order || Date.now() - order.placedAt > paymentOpenFor || !(await isOrderPaid(order.orderNumber))) return false;
  // The bag and the checkout may ask at the same time, and the page of a payment tells its end itself.
  if (storeState().cart.unsettledOrders[page] === order && !isOnPaymentPage()) {
    openPaid(order.orderNumber, { thankYouPageNavigate: page, thankYouPageNavigatePayload: order.details });
  }
  return true;
}
