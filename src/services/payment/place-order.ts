import { Platform } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { marketFacts } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderRecord } from '@/records/order';
import type { OrderPayload } from '@/records/order-payment';
import { CartSelectors } from '@/store/cart-selectors';
import { PaymentActions } from '@/store/payment/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRequest, defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { type QueryPair, withExactQuery } from './exact-query';

type Order = FieldsOf<typeof PaymentActions.placeOrderCheckout>;

const placing: CallRequest<Order> = {
  record: (run) => withExactQuery(ApiEndpoints.placeOrderCheckoutApi, orderQuery(run)),
  data: {},
  // An empty answer has no payment method, and must not be mistaken for an order that needs no payment.
  check: ({ data }) => Boolean(data?.code || data?.paymentUrl || data?.authInfoFieldsNameValue),
};

/** The app knows the server's time to a second or two. */
const clockTolerance = 3000;
const notPlaced = ['CANCELLED', 'CHECKED_INVALID'];

/** The member's order since the press. A paid one counts as the answer. */
function* findOrder(run: Run<Order>): Steps<Reply | false> {
  const { data: list } = yield* send(run, {
    record: ApiEndpoints.getOnlineOrderHistoryApi,
    path: { fields: 'FULL', currentPage: 0, pageSize: 5, sort: 'byDate' },
    lists: ['orders'],
  });
  const orders: OrderRecord[] = list.orders;
  const known = orders.findIndex(({ code }) => code === run.state.payment.lastOrderCode);
  const order = orders
    .slice(0, known < 0 ? undefined : known)
    .find(
      ({ placed, status = '' }) =>
        DateUtils.convertISO8601ToTimestamp(placed) > run.startedAt - clockTolerance && !notPlaced.includes(status),
    );
  if (!order?.code) return false;
  const { code, paymentMode, amountToPay } = order;
  const { status, data } = yield* send(run, { record: ApiEndpoints.getOrderPaySuccessApi, path: { code }, data: {} });
  if (data?.success === true) {
    return { status, data: { code, paymentMode, amountToPay, paymentUrl: `/orderConfirmation/${code}` } };
  }
  // Only the answer says where to pay. The same request brings it again, or an order that takes the unpaid one's place.
  run.repeat();
  return yield* send(run, placing);
}

export const placeOrderCalls = defineCalls(PaymentActions, {
  placeOrderCheckout: {
    // A second press must neither order twice nor drop the answer to the first, whose order exists by then.
    mode: 'leading',
    ...placing,
    afterLoss: { findResult: findOrder, text: 'checkout_message_orderUnconfirmed', alsoAfterRefusal: true },
    success: [dispatch(PaymentActions.placeOrderCheckoutSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(PaymentActions.placeOrderCheckoutFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});

const pairIf = (condition: unknown, name: string, value = condition): QueryPair[] => (condition ? [[name, value]] : []);

function orderQuery({ payload, cartId, market, state }: Run<Order>): QueryPair[] {
  const order: OrderPayload = payload ?? {};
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
