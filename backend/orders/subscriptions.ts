import type { MasterOrder, SubscriptionRecord } from '@/records/purchases';
import { deliveryDays, priceOfDelivery } from '../bag/subscription-time-table';
import type { Call, Calls } from '../call';
import { orderRecord, ordersOf } from '../calls/orders';
import { isoTime } from '../shop/prices';
import { offerOf } from '../shop/subscription-plans';
import type { Order } from '../state/orders';

const PAGE_SIZE = 10;

/**
 * An order from the app is the first delivery itself. The later ones are planned; cancelling the subscription cancels
 * them, and not the one that is under way.
 */
function masterOf(call: Call, order: Order): MasterOrder[] {
  const line = order.cart.usage === 'SUBSCRIPTION' ? undefined : order.cart.lines.find(({ plan }) => plan);
  if (!line?.plan) return [];
  const { frequency, subscriptionInstance } = offerOf(call, line.plan);
  const first = ordersOf(call).find(({ cart }) => cart.code === order.latestChild) ?? order;
  const { entries, deliveryMode, deliveryAddress } = orderRecord(call, order);
  const planned = deliveryDays(line, first.placed)
    .slice(1)
    .map((date) => ({ captureDate: isoTime(date), orderStatus: order.cancelReason && 'CANCELLED' }));
  const count = order.cancelReason ? 1 : (frequency ?? 1);
  const orderStatus = first.steps < 2 && !first.cancelReason ? 'ORDER_RECEIVED' : first.properStatus;
  return [
    {
      masterOrderCode: order.cart.code,
      orderEntry: entries?.[order.cart.lines.indexOf(line)],
      frequency,
      instanceType: subscriptionInstance?.instanceType,
      totalPrice: call.price(priceOfDelivery(call, order.cart, line) * count),
      deliveryMode,
      deliveryAddress,
      childOrderDataList: [
        { orderStatus, captureDate: isoTime(first.placed), orderNumber: first.cart.code },
        ...planned,
      ],
    },
  ];
}

const mastersOf = (call: Call) => ordersOf(call).flatMap((order) => masterOf(call, order));

function inHongKongForm(call: Call, master: MasterOrder): SubscriptionRecord {
  const { orderEntry, totalPrice, frequency = 1, childOrderDataList: children = [] } = master;
  const next = children.find(({ orderStatus }) => !orderStatus);
  const hasEnded = !children.some(({ orderStatus }) => orderStatus === 'CANCELLED');
  const count = next ? frequency : children.filter(({ orderNumber }) => orderNumber).length;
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
    subscriptionPlanMappingDataList: children.map(({ captureDate, orderNumber, orderStatus }) => ({
      frequencyOfDelivery: isMonthly ? 'MONTHLY' : 'QUARTERLY',
      orderDate: captureDate,
      subscriptionPrice: (totalPrice?.value ?? 0) / count,
      transactionStatus: orderStatus === 'CANCELLED' ? orderStatus : orderNumber ? 'SUCCESS' : 'PENDING',
      orderNumber,
    })),
  };
}

export const subscriptionCalls = {
  getSubscriptionHistoryApi(call) {
    const masters = mastersOf(call);
    const currentPage = Number(call.query.currentPage) || 0;
    return {
      orders: masters.slice(currentPage * PAGE_SIZE, (currentPage + 1) * PAGE_SIZE),
      pagination: { currentPage, totalPages: Math.ceil(masters.length / PAGE_SIZE) },
    };
  },
  getSubscriptionHistoryApiHK: (call) => ({
    subscriptionHistories: mastersOf(call).map((master) => inHongKongForm(call, master)),
  }),
} satisfies Calls;
