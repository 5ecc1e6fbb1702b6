import { I18n } from '@/config/language/i18n';
import { getOrderHistoryDeliveryMode, type Order } from './delivery-kind';
import type { DeliveryModeCode, OrderHistoryStatusType } from './order-enums';
import type { OrderPicture } from './status-pictures';

interface StatusLook {
  displayText: string;
  statusGif: OrderPicture;
}
/** A row may contain further looks, by the status of the shipment. */
type StatusRow = StatusLook & { [Status in OrderHistoryStatusType]?: StatusLook };
type StatusTable = { [Status in OrderHistoryStatusType]?: StatusRow };

const look = (label: string, statusGif: OrderPicture): StatusLook => ({
  displayText: I18n.translate(`orderHistory_status_label_${label}`),
  statusGif,
});

/** The row of an order's own status, for each delivery method. */
export function orderStatus(mode: DeliveryModeCode): StatusTable {
  const isCollected = mode === 'CCS' || mode === 'CCE';
  const received = look('order_received', 'icon_created');
  const processing = look('processing', 'icon_created');
  const packing = look('packing', 'icon_packing');
  const cancelling = look('cancelling', 'icon_created');
  const cancelled = look('cancelled', 'icon_failure');
  const delivered = look('delivered', 'icon_delivered');
  const done = isCollected ? look('collected', 'icon_delivered') : delivered;
  return {
    CREATED: { ...received, WAITING: packing },
    PENDING_KIOSK_PAYMENT: look('pending_for_payment', 'icon_created'),
    WAIT_FRAUD_MANUAL_CHECK: processing,
    CS_WORKING: processing,
    FRAUD_CHECKED: received,
    ORDER_SPLIT: received,
    ORDER_EXTRACTED: {
      ...packing,
      READY_FOR_PICKUP: look('ready_to_collect', 'icon_readycollect'),
      SHIPPED: look('shipping', 'icon_shipping'),
      DELIVERY_CONFIRM: delivered,
    },
    CANCEL_REQUESTED: cancelling,
    CANCEL_REQUEST_EXTRACTED: cancelling,
    CANCELLED: cancelled,
    SUSPENDED: cancelled,
    CONSIGNMENT_END: done,
    COMPLETED: done,
  };
}

export const getOrderConsignmentStatus = (order: Order): string =>
  order?.consignmentStatus || order?.consignments?.[0]?.status || '';

/** The order's entry in the table: the shipment's look if it has a separate one. */
function lookOf(order: Order): StatusLook | undefined {
  if (!order?.deliveryMode?.type || !order.status) return undefined;
  const row = orderStatus(getOrderHistoryDeliveryMode(order))[order.status as OrderHistoryStatusType];
  return row?.[getOrderConsignmentStatus(order) as OrderHistoryStatusType] ?? row;
}

export const getOrderStatusForOrderDetail = (order: Order): string => lookOf(order)?.displayText ?? '';
export const getOrderStatusFromConst = getOrderStatusForOrderDetail;

/** Orders without a shipment count as just received. */
export const getOrderStatusAminatedGif = (order: Order): OrderPicture =>
  (getOrderConsignmentStatus(order) && lookOf(order)?.statusGif) || 'icon_created';
