import {
  getOrderIsPartial,
  getSplitConsignmentEntry,
  isSupplierCancelled,
  isSupplierHandled,
  type Lines,
  type Shipment,
  statusOf,
} from './consignments';
import type { Order } from './delivery-kind';
import type { OrderHistoryStatusType } from './order-enums';
import { hasReturns } from './returns';
import { getOrderStatus } from './status';

type Palette = [color: string, statuses: OrderHistoryStatusType[]][];

const colorIn = (palette: Palette, status: string, other: string) =>
  palette.find(([, statuses]) => (statuses as string[]).includes(status))?.[0] ?? other;

const listColors: Palette = [
  [
    '#8928D7',
    [
      'ORDER_RECEIVED',
      'CREATED',
      'WAITING',
      'PICK_FAIL',
      'PACKING',
      'SHIPPING',
      'READY_TO_COLLECT',
      'ORDER_PLACED',
      'ORDER_EXTRACTED',
    ],
  ],
  ['#ff5eff', ['PARTIAL_ORDER', 'SHIPPED']],
  ['#cdd500', ['NO_SHOW', 'CUSTREJECT', 'READY_FOR_STORE_PICKUP']],
  ['#00B3B2', ['DELIVERED', 'COLLECTED', 'DELIVERY_CONFIRM', 'DELIVERY_FAILURE', 'STORE_PICKED_UP', 'COMPLETED']],
  ['#F05454', ['CANCELLED']],
];

/** The colour of an order's status in lists, or of a status that is given. */
export function getOrderStatusColor(order: Order, statusText = ''): string {
  if (!statusText && hasReturns(order)) return '#ff8d00';
  return colorIn(listColors, (statusText || getOrderStatus(order)).toUpperCase(), '#ff8d00');
}

/** The colour of one delivery of an order. */
export function getOrderStatusColor2(order: Order, consignment?: Shipment, entries?: Lines): string {
  if (hasReturns(order)) return '#ff8d00';
  if (isSupplierCancelled(consignment, entries)) return '#f05454';
  const shipped = statusOf(consignment);
  if (['SHIPPED', 'WAITING'].includes(shipped) && isSupplierHandled(consignment, entries)) {
    return shipped === 'SHIPPED' && consignment?.shippingDate ? '#00b3b2' : '#8928f7';
  }
  const status = statusOf(order);
  const isOpen = ['PENDING_KIOSK_PAYMENT', 'CANCEL_REQUESTED', 'CANCEL_REQUEST_EXTRACTED'].includes(status);
  if (isOpen || getOrderIsPartial(consignment, getSplitConsignmentEntry(consignment, entries))) return '#ff8d00';
  if (['WAIT_FRAUD_MANUAL_CHECK', 'CS_WORKING'].includes(status)) return '#8928d7';
  if (['CANCELLED', 'SUSPENDED'].includes(status)) return '#f05454';
  const { deliveryConfirmDate, shippedDate, completeDate, pickedUpDate } = order ?? {};
  const hasArrived = deliveryConfirmDate || (shippedDate && completeDate) || pickedUpDate;
  return status === 'COMPLETED' || hasArrived ? '#00b3b2' : '#8928f7';
}

const detailColors: Palette = [
  [
    '#8928D7',
    [
      'CREATED',
      'FRAUD_CHECKED',
      'ORDER_SPLIT',
      'WAIT_FRAUD_MANUAL_CHECK',
      'CS_WORKING',
      'IN_RETURN_PROGRESS',
      'RECEIVING',
      'ORDER_EXTRACTED',
    ],
  ],
  ['#F05454', ['SUSPENDED', 'CANCELLED']],
  ['#0CD9D3', ['CONSIGNMENT_END', 'COMPLETED']],
];

export const getOrderStatusColorForOrderDetail = (order: Order): string =>
  colorIn(detailColors, order?.status ?? '', '#ff8c00');
