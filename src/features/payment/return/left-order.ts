import { serverNow } from '@/config/server-clock';
import type { OrderRecord } from '@/records/order';
import type { PaymentResultPage, UnsettledOrder, UnsettledOrders } from '@/records/order-payment';
import { isPaidLater } from '@/rules/orders/payment-fields';
import { paymentOpenFor } from '@/rules/orders/payment-open-for';
import { ask } from '@/store/ask';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { pendingPayment } from '../order/pending-payment';
import { isOnPaymentPage, openPaid } from '../show-result/open-result';
import type { PaymentFuncParameters } from '../types';
import { askIfPaidOnce, type PaymentState } from './ask-if-paid';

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
    cartData: { code: cartCode },
  } = parameters;
  if (!orderNumber || isPurchaseRegister) return;
  const details = { ...thankYouPageNavigatePayload, receiverEmail: masked(thankYouPageNavigatePayload?.receiverEmail) };
  dispatch(PaymentActions.setUnsettledOrder(page, { orderNumber, placedAt: serverNow(), details, cartCode }));
}

const isOpen = ({ placedAt }: UnsettledOrder) => serverNow() - placedAt < paymentOpenFor;

/**
 * Remembers an order that is about to be sent: its answer may be lost, or the app be closed before it arrives. Of several
 * presses the first one counts, unless the bag has changed since. Top-ups and gifts are left out: nobody can pay them
 * without the answer. Returns the function for a refused order: an earlier one may still be paid.
 */
export function rememberLostOrder(
  press: Required<Pick<UnsettledOrder, 'placedAt' | 'contents'>>,
  { thankYouPageNavigate, isPurchaseRegister, cartData }: PaymentFuncParameters,
): () => void {
  const { CheckoutThankyou: earlier, otherBag } = storeState().cart.unsettledOrders;
  const isRepeated = earlier && isOpen(earlier) && JSON.stringify(earlier.contents) === JSON.stringify(press.contents);
  if (thankYouPageNavigate || isPurchaseRegister || isRepeated) return () => {};
  const fromOtherBag = [earlier, otherBag].find((order) => order?.orderNumber && order.cartCode !== cartData.code);
  dispatch(PaymentActions.setUnsettledOrder('CheckoutThankyou', press));
  dispatch(PaymentActions.setUnsettledOrder('otherBag', fromOtherBag));
  return () => {
    if (storeState().cart.unsettledOrders.CheckoutThankyou !== press) return;
    dispatch(PaymentActions.setUnsettledOrder('CheckoutThankyou', earlier));
    dispatch(PaymentActions.setUnsettledOrder('otherBag', otherBag));
  };
}

/** Undefined when the backend does not have the order, or does not answer. */
const findLostOrder = (press: UnsettledOrder): Promise<OrderRecord | undefined> =>
  ask((done, failed) => PaymentActions.findPlacedOrder(press, done, failed)).catch(() => undefined);

/** An order by cash or bank transfer is complete before it is paid. */
async function stateOf(order: OrderRecord | undefined): Promise<PaymentState> {
  if (!order?.code) return 'unconfirmed';
  return isPaidLater(order) ? 'paid' : askIfPaidOnce(order.code);
}

let shownOrders = 0;

/** How many orders were shown as paid since the start: it tells the next order from another press on the last one. */
export const countShownOrders = (): number => shownOrders;

/**
 * The checkout's result page has shown an order as paid. After a provider's return link that may also be a top-up or a
 * gift, which would otherwise be shown again when the member wants to pay the next one.
 */
export function settleShownOrder(order?: OrderRecord): void {
  shownOrders += 1;
  const { unsettledOrders } = storeState().cart;
  for (const kind of Object.keys(unsettledOrders) as (keyof UnsettledOrders)[]) {
    const left = unsettledOrders[kind];
    // One without a number may be this one: its answer was lost.
    const isShown = !left?.orderNumber || [order?.code, order?.trimmedCode].includes(left.orderNumber);
    if (left && isShown) dispatch(PaymentActions.setUnsettledOrder(kind));
  }
}

/** Whether an order waits for its payment, so that a provider's return can be about it. */
export const isPaymentExpected = async (): Promise<boolean> =>
  Object.values(storeState().cart.unsettledOrders).some((order) => order && isOpen(order)) ||
  Boolean(await pendingPayment.ownResult());

async function showIfPaid(kind: keyof UnsettledOrders): Promise<PaymentState> {
  const order = storeState().cart.unsettledOrders[kind];
  if (!order || !isOpen(order)) return 'unpaid';
  const found = order.orderNumber ? { code: order.orderNumber } : await findLostOrder(order);
  const payment = await stateOf(found);
  // The bag and the checkout may check at the same time, and an open payment page shows the result itself.
  if (found?.code && payment === 'paid' && storeState().cart.unsettledOrders[kind] === order && !isOnPaymentPage()) {
    const page = kind === 'otherBag' ? 'CheckoutThankyou' : kind;
    openPaid(found.code, { thankYouPageNavigate: page, thankYouPageNavigatePayload: order.details });
  }
  return payment;
}

/**
 * Checks whether the last order of its kind was paid after the shopper had left its payment, and opens its result page
 * if so: the same must not be paid again. If the checkout's last order is not paid, that of the other bag may be.
 */
export async function showLeftOrder(page: PaymentResultPage = 'CheckoutThankyou'): Promise<PaymentState> {
  const payment = await showIfPaid(page);
  if (payment === 'paid' || page !== 'CheckoutThankyou') return payment;
  return (await showIfPaid('otherBag')) === 'paid' ? 'paid' : payment;
}
