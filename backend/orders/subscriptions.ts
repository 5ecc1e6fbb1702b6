import type { MasterOrder, SubscriptionRecord } from '@/records/purchases';
import { plannedDeliveries } from '../bag/subscription-time-table';
import type { Call, Calls } from '../call';
import { orderRecord, ordersOf } from '../calls/orders';
import { isoTime } from '../shop/prices';
import { offerOf } from '../shop/subscription-plans';
import type { Order } from '../state/orders';

const PAGE_SIZE = 10;

/** A subscription with the days and prices of its deliveries. */
interface Subscription {
  master: MasterOrder;
  amounts: number[];
}

/**
 * An order from the app is the first delivery itself. The later ones are planned; cancelling the subscription cancels
 * them, and not the one that is under way. Several subscriptions of an order are told apart by their codes.
 */
function subscriptionsOf(call: Call, order: Order): Subscription[] {
  const { cart, cancelReason } = order;
  if (cart.usage === 'SUBSCRIPTION') return [];
  const first = ordersOf(call).find((one) => one.cart.code === order.latestChild) ?? order;
  const { entries, deliveryMode, deliveryAddress } = orderRecord(call, order);
  const planned = plannedDeliveries(cart, call.market, first.placed);
  const orderStatus = first.steps < 2 && !first.cancelReason ? 'ORDER_RECEIVED' : first.properStatus;
  return cart.lines
    .filter(({ plan }) => plan)
    .map((line, at) => {
      const [now, ...later] = planned.filter((delivery) => delivery.line === line);
      const { frequency, subscriptionInstance } = offerOf(call, line.plan ?? 'short');
      const amounts = [now, ...later].map((delivery) => delivery?.amount ?? 0);
      const charged = cancelReason ? amounts.slice(0, 1) : amounts;
      return {
        amounts,
        master: {
          masterOrderCode: at === 0 ? cart.code : `${cart.code}${at + 1}`,
          orderEntry: entries?.[cart.lines.indexOf(line)],
          frequency,
          instanceType: subscriptionInstance?.instanceType,
          totalPrice: call.price(charged.reduce((sum, amount) => sum + amount, 0)),
          deliveryMode,
          deliveryAddress,
          childOrderDataList: [
            { orderStatus, captureDate: isoTime(first.placed), orderNumber: first.cart.code },
            ...later.map(({ date }) => ({ captureDate: isoTime(date), orderStatus: cancelReason && 'CANCELLED' })),
          ],
        },
      };
    });
}

const allSubscriptions = (call: Call) => ordersOf(call).flatMap((order) => subscriptionsOf(call, order));

function inHongKongForm(call: Call, { master, amounts }: Subscription): SubscriptionRecord {
  const { orderEntry, totalPrice, frequency = 1, childOrderDataList: children = [] } = master;
  const next = children.find(({ orderStatus }) => !orderStatus);
  const hasEnded = !children.some(({ orderStatus }) => orderStatus === 'CANCELLED');
  const isMonthly = orderEntry?.selectedSubscriptionOffer?.subscriptionInstance?.instance === 1;
  const cover = orderEntry?.product?.images?.[0]?.url;
  return {
    subscriptionCode: `SUB-${master.masterOrderCode}`,
    productImage: cover ? [new URL(cover, call.origin).href] : [],
    productName: orderEntry?.product?.name,
    quantity: orderEntry?.quantity,
    subscriptionStatus: next ? 'ACTIVE' : hasEnded ? 'COMPLETED' : 'CANCELLED',
    nextOrderDate: next?.captureDate,
    showedSubscriptionOrder: children.filter(({ orderNumber }) => orderNumber).length,
    allSubscriptionOrder: frequency,
    subscriptionTotalOrderPrice: totalPrice?.value,
    subscriptionPlanMappingDataList: children.map(({ captureDate, orderNumber, orderStatus }, at) => ({
      frequencyOfDelivery: isMonthly ? 'MONTHLY' : 'QUARTERLY',
      orderDate: captureDate,
      subscriptionPrice: call.price(amounts[at] ?? 0).value,
      transactionStatus: orderStatus === 'CANCELLED' ? orderStatus : orderNumber ? 'SUCCESS' : 'PENDING',
      orderNumber,
    })),
  };
}

export const subscriptionCalls = {
  getSubscriptionHistoryApi(call) {
    const masters = allSubscriptions(call).map(({ master }) => master);
    const currentPage = Number(call.query.currentPage) || 0;
    return {
      orders: masters.slice(currentPage * PAGE_SIZE, (currentPage + 1) * PAGE_SIZE),
      pagination: { currentPage, totalPages: Math.ceil(masters.length / PAGE_SIZE) },
    };
  },
  getSubscriptionHistoryApiHK: (call) => ({
    subscriptionHistories: allSubscriptions(call).map((one) => inHongKongForm(call, one)),
  }),
} satisfies Calls;
