import type { OrderRecord } from '@/records/order';
import type { PaymentResultPage, UnsettledOrder } from '@/records/order-payment';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { paymentOpenFor, pendingPayment } from '../dispatch/pending-payment';
import type { PaymentFuncParameters } from '../dispatch/types';
import { askIfPaidOnce } from './ask-backend';
import { isOnPaymentPage, openPaid } from './open-result';

/** Enough to tell one receiver from another: e-mail addresses are not stored. */
const masked = (email: string | undefined) => email?.replace(/^(.).*@/s, '$1***@');

/**
 * Stores a placed order until its result page has shown it as paid. The shopper may leave the payment, or the phone may
 * end the app, before the bank approves it. A sign-up has a check of its own for its member card.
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
 * The checkout's result page has shown an order as paid. After a provider's return link that may also be a top-up or a
 * gift, which would otherwise be shown again when the member wants to pay the next one.
 */
export function settleShownOrder(order?: OrderRecord): void {
  const { unsettledOrders } = storeState().cart;
  for (const page of Object.keys(unsettledOrders) as PaymentResultPage[]) {
    const number = unsettledOrders[page]?.orderNumber;
    const isShown = page === 'CheckoutThankyou' || number === order?.code || number === order?.trimmedCode;
    if (number && isShown) dispatch(PaymentActions.setUnsettledOrder(page));
  }
}

const isStillOpen = (order: UnsettledOrder | undefined): order is UnsettledOrder =>
  order !== undefined && Date.now() - order.placedAt <= paymentOpenFor;

/** Whether an order waits for its payment, so that a provider's return can be about it. */
export const isPaymentExpected = async (): Promise<boolean> =>
  Object.values(storeState().cart.unsettledOrders).some(isStillOpen) || Boolean(await pendingPayment.ownResult());

/**
 * Checks whether the last order of its kind was paid after the shopper had left its payment, and opens its result page
 * if so: the same must not be paid again. Resolves with undefined when the backend does not answer.
 */
export async function showLeftOrder(page: PaymentResultPage = 'CheckoutThankyou'): Promise<boolean | undefined> {
  const order = storeState().cart.unsettledOrders[page];
  if (!isStillOpen(order)) return false;
  const isPaid = await askIfPaidOnce(order.orderNumber);
  // The bag and the checkout may check at the same time, and an open payment page shows the result itself.
  if (isPaid && storeState().cart.unsettledOrders[page] === order && !isOnPaymentPage()) {
    openPaid(order.orderNumber, { thankYouPageNavigate: page, thankYouPageNavigatePayload: order.details });
  }
  return isPaid;
}
