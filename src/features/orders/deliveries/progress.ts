import type { OrderedEntryWsDTO, OrderRecord } from '@/records/order';
import { isSupplierCancelled } from '@/rules/orders/consignments';
import type { OrderHistoryDeliveryType, OrderPicture } from '@/rules/orders/order-history-helper';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { getLatestReturnRequest, hasReturns } from '@/rules/orders/returns';
import { currentStore } from '@/store/current-store';
import { isInLatestReturn } from '../line/return-offer';
import { statusLabel } from '../OrderStatus';
import type { Delivery } from './deliveries';

export interface Progress {
  status: string;
  color: string;
  time: string;
  picture: OrderPicture;
  /** Empty for a delivery that was cancelled, or that is not shipped. */
  steps: string[];
  /** Counted from 1. */
  reached: number;
}

const toHome = ['order_received', 'packing', 'shipping', 'delivered'];
const toStore = ['order_received', 'packing', 'shipping', 'ready_to_collect', 'collected'];
const ownSteps: Record<OrderHistoryDeliveryType, string[]> = {
  HomeDelivery: toHome,
  HomeDeliveryExpress: toHome,
  CCE: toStore,
  CCEExpress: ['order_received', 'packing', 'ready_to_collect', 'collected'],
  CVS: toStore,
};
/** Suppliers only report that the parcel was sent. */
const supplierSteps = ['order_received', 'packing', 'order_shipped'];

const cancelled = ['CANCELLED', 'SUSPENDED', 'CANCEL_REQUESTED', 'CANCEL_REQUEST_EXTRACTED'];
/** The dates of such an order still look as if it were being delivered. */
const failed = ['DELIVERY_FAILURE', 'PICK_FAIL', 'NO_SHOW', 'CUSTREJECT'];

/**
 * The order for a delivery without returns. The order's own status then only describes the return, and orders are
 * returned only after they have arrived.
 */
function withoutOthersReturn(order: OrderRecord, entries: OrderedEntryWsDTO[]): OrderRecord {
  const isOfOthers =
    getLatestReturnRequest(order).returnEntries && !entries.some((entry) => isInLatestReturn(order, entry));
  return isOfOthers ? { ...order, returnRequests: undefined, status: 'COMPLETED' } : order;
}

/** The progress of one delivery of an order. */
export function progressOf(whole: OrderRecord, { kind, consignment, lines }: Delivery): Progress {
  const entries = lines.map(({ entry }) => entry);
  const order = withoutOthersReturn(whole, entries);
  const market = currentStore.region();
  const isCancelled = cancelled.includes(order.status ?? '');
  const failure = kind === 'own' ? failed.find((status) => status === order.properStatus) : undefined;
  const hasEnded = isCancelled || failure || hasReturns(order) || isSupplierCancelled(consignment, entries);
  const steps = { own: ownSteps[Order.getOrderHistoryDeliveryType(order)], supplier: supplierSteps, virtual: [] }[kind];
  const reached =
    kind === 'own'
      ? Order.getOrderStatusBarIndex2(order, consignment)
      : Order.getOrderStatusBarIndex(order, consignment, entries);
  const isMailed = kind === 'virtual' && consignment?.status === 'DELIVERY_CONFIRM';
  return {
    status: failure ? statusLabel(failure) : Order.getOrderStatus2(order, consignment, entries, false, !isCancelled),
    color: failure ? Order.getOrderStatusColor(order) : Order.getOrderStatusColor2(order, consignment, entries),
    time: isMailed
      ? Order.getVirtualOrderStatusTimeText(order, market)
      : Order.getOrderStatusTimeText(order, market, consignment, kind === 'virtual', entries),
    picture: failure ? 'icon_failure' : Order.getOrderStatusAnimatedGif2(order, consignment, entries),
    steps: hasEnded ? [] : steps.map(statusLabel),
    reached: Math.max(1, Math.min(reached, steps.length)),
  };
}
