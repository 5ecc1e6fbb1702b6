import { isSupplierCancelled, isSupplierHandled, type Lines, type Shipment, statusOf } from './consignments';
import { getOrderHistoryDeliveryMode, getOrderHistoryDeliveryType, type Order } from './delivery-kind';
import type { DeliveryModeCode } from './order-enums';
import { hasReturns } from './returns';

/** One step for each delivery method. */
type Steps = Record<DeliveryModeCode, number>;
const steps = (HDS: number, HDE: number, CCS: number, CCE: number, other: number): Steps => ({
  HDS,
  HDE,
  CCS,
  CCE,
  '': other,
});
const every = (step: number) => steps(step, step, step, step, step);

const arrived = steps(4, 4, 5, 4, 5);

/** How far a cancelled order had progressed, by the status of its shipment. */
const cancelledAt: Record<string, Steps> = {
  PLCREATIONFAILURE: steps(2, 1, 2, 2, 2),
  NO_SHOW: steps(2, 3, 4, 3, 2),
  CUSTREJECT: steps(2, 3, 4, 3, 2),
  PLREJECT: steps(2, 3, 4, 3, 2),
  DELIVERY_FAILURE: steps(4, 4, 2, 2, 2),
};

function completed(order: OrderOfStep, shipped: string, isLastStep: boolean): Steps {
  if (order.completeDate || order.deliveryConfirmDate) return arrived;
  if (order.shippedDate || order.pickedUpDate) return every(isLastStep ? 5 : 3);
  if (['PICKUP_COMPLETE', 'DELIVERY_CONFIRM', 'SHIPPED'].includes(shipped)) return arrived;
  return cancelledAt[shipped] ?? every(2);
}

function extracted(order: OrderOfStep, shipped: string): Steps {
  if (shipped === 'WAITING' || (!order.arrivalDate && !order.shippedDate)) return every(2);
  if (order.deliveryConfirmDate || (order.shippedDate && order.completeDate)) return every(4);
  return steps(3, 3, 4, 3, 2);
}

type OrderOfStep = NonNullable<Order>;

function stepsOf(order: OrderOfStep, shipped: string, isLastStep: boolean): Steps {
  switch (order.status) {
    case 'PENDING_KIOSK_PAYMENT':
    case 'FRAUD_CHECKED':
    case 'WAIT_FRAUD_MANUAL_CHECK':
    case 'SUSPENDED':
    case 'ORDER_SPLIT':
    case 'PRESCRIPTION_CHECKED':
      return every(1);
    case 'CREATED':
      return every(shipped === 'WAITING' ? 2 : 1);
    case 'ORDER_EXTRACTED':
      return extracted(order, shipped);
    case 'COMPLETED':
    case 'CONSIGNMENT_END':
      return completed(order, shipped, isLastStep);
    case 'CANCELLED':
      return cancelledAt[shipped] ?? every(2);
    case 'CANCEL_REQUESTED':
    case 'CANCEL_REQUEST_EXTRACTED':
      return every(2);
    case 'CS_WORKING':
      return steps(4, 4, 5, 4, 4);
    case 'IN_RETURN_PROGRESS':
    case 'RECEIVING':
    case 'RECEIVED':
    case 'REVIEWING':
    case 'REVIEWED':
    case 'PENDING_APPROVAL':
    case 'APPROVING':
    case 'APPROVED':
    case 'REVERSING_PAYMENT':
    case 'PAYMENT_REVERSED':
    case 'PAYMENT_REVERSAL_FAILED':
    case 'REJECTED':
      return isLastStep ? every(5) : steps(4, 4, 5, 4, 4);
    default:
      return every(0);
  }
}

/** The progress of one delivery of an order: 1 to 5, and 0 for none. */
export function getOrderStatusBarIndex(
  order: Order,
  consignment?: Shipment,
  entries?: Lines,
  isLastStep = false,
): number {
  if (isSupplierCancelled(consignment, entries) && !hasReturns(order)) return 1;
  const shipped = consignment?.status ?? '';
  if (shipped && isSupplierHandled(consignment, entries)) {
    const isSent = shipped === 'SHIPPED' || shipped === 'DELIVERY_CONFIRM';
    if (isSent && consignment?.shippingDate) return 4;
    if (!isSent && shipped !== 'WAITING') return 1;
    return isLastStep ? 5 : 2;
  }
  return order?.status ? stepsOf(order, shipped, isLastStep)[getOrderHistoryDeliveryMode(order)] : 0;
}

/** The same from status and dates alone. */
export function getOrderStatusBarIndex2(order: Order, consignment?: Shipment): number {
  const status = statusOf(consignment) || statusOf(order);
  const isPickup = ['CCE', 'CVS'].includes(getOrderHistoryDeliveryType(order));
  const { deliveryConfirmDate, completeDate, shippedDate, pickedUpDate, arrivalDate, extractTime } = order ?? {};
  if (['PENDING_KIOSK_PAYMENT', 'WAIT_FRAUD_MANUAL_CHECK', 'SUSPENDED'].includes(status)) return 1;
  const isDone =
    status === 'COMPLETED' ||
    (consignment?.supplierName && consignment.shippingDate) ||
    deliveryConfirmDate ||
    (completeDate && !shippedDate) ||
    pickedUpDate;
  if (isDone) return isPickup ? 5 : 4;
  if (arrivalDate) return isPickup ? 4 : 3;
  if (shippedDate) return 3;
  return extractTime ? 2 : 1;
}
