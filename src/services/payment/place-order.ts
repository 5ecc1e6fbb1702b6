import { Platform } from 'react-native';
import { marketFacts } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { OrderPayload } from '@/records/order-payment';
import { CartSelectors } from '@/store/cart-selectors';
import { PaymentActions } from '@/store/payment/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { type QueryPair, withExactQuery } from './exact-query';

export const placeOrderCalls = defineCalls(PaymentActions, {
  placeOrderCheckout: {
    // A second press must neither order twice nor drop the answer to the first, whose order exists by then.
    mode: 'leading',
    record: (run) => withExactQuery(ApiEndpoints.placeOrderCheckoutApi, orderQuery(run)),
    data: {},
    // An empty answer has no payment method, and must not be mistaken for an order that needs no payment.
    check: ({ data }) => Boolean(data?.code || data?.paymentUrl || data?.authInfoFieldsNameValue),
    success: [dispatch(PaymentActions.placeOrderCheckoutSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(PaymentActions.placeOrderCheckoutFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});

const pairIf = (condition: unknown, name: string, value = condition): QueryPair[] => (condition ? [[name, value]] : []);

function orderQuery({ payload, cartId, market, state }: Run): QueryPair[] {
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
