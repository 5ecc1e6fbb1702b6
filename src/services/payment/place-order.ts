import { Platform } from 'react-native';
import { marketFacts } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderPayload, PlaceOrderResponse } from '@/records/order-payment';
import { isPaidLater } from '@/rules/orders/payment-fields';
import { CartSelectors } from '@/store/cart-selectors';
import { PaymentActions } from '@/store/payment/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRequest, defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { type QueryPair, withExactQuery } from './exact-query';
import { findOrder } from './find-order';
import { isPaid } from './is-paid';

type Order = FieldsOf<typeof PaymentActions.placeOrderCheckout>;

/** Turns a cart into an order: for a call that fills the cart itself. */
export const orderRequest = <Request>(run: Run<Request>, order: OrderPayload = {}): CallRequest<Request> => ({
  record: withExactQuery(ApiEndpoints.placeOrderCheckoutApi, orderQuery(run, order)),
  data: {},
  // An empty answer has no payment method, and must not be mistaken for an order that needs no payment.
  check: ({ data }) => Boolean(data?.paymentMode || leadsOn(data)),
});

/** Whether the shopper can go on with the answer alone: to the payment, or to the order's page. */
const leadsOn = (order: PlaceOrderResponse | undefined): boolean =>
  Boolean(order?.code || order?.paymentUrl || order?.authInfoFieldsNameValue?.entry?.length);

function* placeOrder(run: Run<Order>): Steps<Reply> {
  const reply = yield* send(run, orderRequest(run, run.payload));
  // Its order is then looked up, as after a lost answer.
  if (!leadsOn(reply.data)) throw reply;
  return reply;
}

/** The order of a press whose answer was lost. */
function* findResult(run: Run<Order>): Steps<Reply | false> {
  const { contents } = run.payload;
  const order = yield* findOrder(run, { placedAt: run.startedAt, contents }, run.state.payment.lastOrderCode);
  if (!order) return false;
  const { code = '', paymentMode, amountToPay } = order;
  // An order by cash is complete before it is paid, and a second one would be delivered too.
  if (isPaidLater(order) || (yield* isPaid(run, code))) {
    return { status: 200, data: { code, paymentMode, amountToPay, paymentUrl: `/orderConfirmation/${code}` } };
  }
  // Only the answer says where to pay. The same request brings it again, or an order that takes the unpaid one's place.
  run.repeat();
  return yield* placeOrder(run);
}

export const placeOrderCalls = defineCalls(PaymentActions, {
  placeOrderCheckout: {
    // A second press must neither order twice nor drop the answer to the first, whose order exists by then.
    mode: 'leading',
    steps: placeOrder,
    afterLoss: {
      findResult,
      text: 'checkout_message_orderUnconfirmed',
      alsoAfterRefusal: true,
      isRefusedWhenBusy: true,
    },
    answersAs: ApiEndpoints.placeOrderCheckoutApi,
    success: [dispatch(PaymentActions.placeOrderCheckoutSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(PaymentActions.placeOrderCheckoutFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  findPlacedOrder: {
    isRead: true,
    *steps(run): Steps<Reply> {
      return { status: 200, data: yield* findOrder(run, run.payload) };
    },
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
});

const pairIf = (condition: unknown, name: string, value = condition): QueryPair[] => (condition ? [[name, value]] : []);

function orderQuery({ cartId, market, state }: Run, order: OrderPayload): QueryPair[] {
  const { rechargeAmount, sskey, advertisingId } = order;
  const toMacau =
    marketFacts(market).deliversToMacau && /macau/i.test(CartSelectors.currentCartDeliveryModeCode(state));
  return [
    ...pairIf(order.isRecharge && rechargeAmount != null, 'ePrepayCardRechargeAmount', rechargeAmount),
    ['cartId', order.memberCartId ?? order.custCartId ?? cartId],
    ['cardType', order.cardType],
    ['fields', 'CHECKOUT_PAYMENTGATEWAY'],
    ...pairIf(order.deliverySlotId, 'deliverySlotId'),
    ...Object.entries(order.orderData ?? {}),
    ...pairIf(order.maskedCardNo, 'maskedCardNo'),
    ...pairIf(order.saveToken, 'saveToken'),
    ...pairIf(sskey, 'ssKey'),
    ...pairIf(sskey && advertisingId != null, Platform.OS === 'ios' ? 'ifa' : 'googleId', advertisingId),
    ...pairIf(order.utmSource, 'utm_source'),
    ...pairIf(order.utmMedium, 'utm_medium'),
    ...pairIf(order.utmCampaign, 'utm_campaign'),
    ...pairIf(order.utmTerm, 'utm_term'),
    ...pairIf(order.utmContent, 'utm_content'),
    ...pairIf(order.ecid, 'ecid'),
    ...pairIf(order.shopbackid, 'shopback'),
    ...pairIf(toMacau, 'curr', 'MOP'),
  ];
}
