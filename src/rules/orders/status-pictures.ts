import type { OrderHistoryImages } from '@/ui/pictures/orders';
import { isSupplierCancelled, isSupplierHandled, type Lines, type Shipment, statusOf } from './consignments';
import { deliveryTypeText, type Order } from './delivery-kind';
import type { OrderHistoryStatusType } from './order-enums';
import { getOrderStatus } from './status';

/** A picture of the order pages by its name: `OrderHistoryImages[name]()` draws it. */
export type OrderPicture = keyof typeof OrderHistoryImages;

const listPictures: [OrderPicture, (OrderHistoryStatusType | '')[]][] = [
  ['icon_failure', ['PLCREATIONFAILURE', 'PICK_FAIL', 'DELIVERY_FAILURE', 'NO_SHOW', 'CUSTREJECT', 'CANCELLED']],
  ['icon_created', ['CS_WORKING', 'PENDING_KIOSK_PAYMENT', 'PROCESSING', 'CREATED', 'PAID', 'CANCELLING', '']],
  ['icon_packing', ['WAITING', 'PACKING']],
  ['icon_shipping', ['PARTIAL_ORDER', 'SHIPPED']],
  ['icon_readycollect', ['READY_FOR_STORE_PICKUP']],
  ['icon_delivered', ['DELIVERY_CONFIRM', 'STORE_PICKED_UP', 'COMPLETED']],
];

/** The picture of an order's status in lists; several statuses have none. */
export function getOrderStatusAminatedGifOriginal(order: Order): OrderPicture | undefined {
  const status = getOrderStatus(order).toUpperCase();
  return listPictures.find(([, statuses]) => (statuses as string[]).includes(status))?.[0];
}

function pictureOfShipment(consignment: Shipment): OrderPicture {
  switch (statusOf(consignment)) {
    case 'SHIPPED':
      return consignment?.shippingDate ? 'icon_shipping' : 'icon_delivered';
    case 'DELIVERY_CONFIRM':
      return 'icon_delivered';
    case 'WAITING':
      return 'icon_packing';
    default:
      return 'icon_created';
  }
}

/** The picture of one delivery of an order. */
export function getOrderStatusAnimatedGif2(order: Order, consignment?: Shipment, entries?: Lines): OrderPicture {
  if (isSupplierCancelled(consignment, entries)) return 'icon_failure';
  if (consignment?.status && isSupplierHandled(consignment, entries)) return pictureOfShipment(consignment);
  const status = statusOf(order);
  if (status === 'PENDING_KIOSK_PAYMENT') return 'icon_created';
  if (['CANCELLED', 'SUSPENDED'].includes(status)) return 'icon_failure';
  if (order?.deliveryConfirmDate || order?.completeDate || order?.pickedUpDate) return 'icon_delivered';
  if (order?.arrivalDate && deliveryTypeText(order).includes('pickup')) return 'icon_readycollect';
  if (order?.shippedDate) return 'icon_shipping';
  const isPacked = order?.extractTime || (status === 'CREATED' && statusOf(consignment) === 'WAITING');
  return isPacked ? 'icon_packing' : 'icon_created';
}
