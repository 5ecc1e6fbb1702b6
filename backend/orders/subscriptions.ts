import type { SubscriptionOffer } from '@/records/product';
import type { MasterOrder, SubscriptionRecord } from '@/records/purchases';
import type { Call, Calls } from '../call';
import { orderRecord, ordersOf } from '../calls/orders';
import { isoTime } from '../shop/prices';
import type { Order } from '../state/orders';

const PAGE_SIZE = 10;

const subscribedLine = ({ cart }: Order) =>
  cart.usage === 'SUBSCRIPTION_MASTER' ? cart.lines[0] : cart.lines.find(({ subscriptionOffer }) => subscriptionOffer);

function monthsLater(date: Date, months: number): string {
  const later = new Date(date);
  later.setUTCMonth(later.getUTCMonth() + months);
  return isoTime(later);
}

/** An order from the app is the first delivery itself. The later ones are planned, unless it was cancelled. */
function masterOf(call: Call, order: Order): MasterOrder {
  const line = subscribedLine(order);
  const offer: SubscriptionOffer | undefined = line?.subscriptionOffer;
  const frequency = offer?.subscriptionInstance?.instance ?? 3;
  const first = ordersOf(call).find(({ cart }) => cart.code === order.latestChild) ?? order;
  const { entries, totalPrice, deliveryMode, deliveryAddress } = orderRecord(call, order);
  const planned = Array.from({ length: order.cancelReason ? 0 : frequency - 1 }, (_, at) => ({
    captureDate: monthsLater(first.placed, at + 1),
  }));
  const orderStatus = first.steps < 2 && !first.cancelReason ? 'ORDER_RECEIVED' : first.properStatus;
  return {
    masterOrderCode: order.cart.code,
    orderEntry: entries?.find(({ product }) => product?.code === line?.variant.code),
    frequency,
    instanceType: 'MONTHLY',
    totalPrice,
    deliveryMode,
    deliveryAddress,
    childOrderDataList: [{ orderStatus, captureDate: isoTime(first.placed), orderNumber: first.cart.code }, ...planned],
  };
}

const mastersOf = (call: Call) =>
  ordersOf(call)
    .filter(subscribedLine)
    .map((order) => masterOf(call, order));

function inHongKongForm(call: Call, master: MasterOrder): SubscriptionRecord {
  const { orderEntry, totalPrice, childOrderDataList: children = [] } = master;
  const next = children.find(({ orderNumber }) => !orderNumber);
  const cover = orderEntry?.product?.images?.[0]?.url;
  return {
    subscriptionCode: `SUB-${master.masterOrderCode}`,
    productImage: cover ? [new URL(cover, call.origin).href] : [],
    productName: orderEntry?.product?.name,
    quantity: orderEntry?.quantity,
    subscriptionStatus: next ? 'ACTIVE' : 'CANCELLED',
    nextOrderDate: next?.captureDate,
    showedSubscriptionOrder: children.filter(({ orderNumber }) => orderNumber).length,
    allSubscriptionOrder: master.frequency,
    subscriptionTotalOrderPrice: (totalPrice?.value ?? 0) * children.length,
    subscriptionPlanMappingDataList: children.map(({ captureDate, orderNumber, orderStatus }) => ({
      frequencyOfDelivery: 'MONTHLY',
      orderDate: captureDate,
      subscriptionPrice: totalPrice?.value,
      transactionStatus: orderStatus === 'CANCELLED' ? orderStatus : orderNumber ? 'SUCCESS' : 'PENDING',
      orderNumber,
    })),
  };
}

export const subscriptionCalls: Calls = {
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
};
