import type { OrderRecord } from '@/records/order';
import { isEmailed, orderAllows } from '@/rules/kinds';
import type { DeliveryModeCode, OrderHistoryDeliveryType } from './order-enums';

export type Order = OrderRecord | null | undefined;

/** The type of the delivery mode in lower case; an empty one counts as known. */
export const deliveryTypeText = (order: Order): string =>
  (order?.deliveryMode?.type ?? order?.deliveryType ?? '').toLowerCase();

export function getOrderHistoryDeliveryMode(order: Order): DeliveryModeCode {
  const type = (order?.deliveryMode?.type || order?.deliveryType || '').toLowerCase();
  const isExpress = type.includes('express');
  if (type.includes('home')) return isExpress ? 'HDE' : 'HDS';
  if (type.includes('pickup')) return isExpress ? 'CCE' : 'CCS';
  return '';
}

export function getOrderHistoryDeliveryType(order: Order): OrderHistoryDeliveryType {
  const type = deliveryTypeText(order);
  const isExpress = type.includes('express');
  if (type.includes('home')) return isExpress ? 'HomeDeliveryExpress' : 'HomeDelivery';
  // Must be tested before "pickup", which "CVS_PICKUP" contains too.
  if (type.includes('cvs')) return 'CVS';
  if (type.includes('pickup')) return isExpress ? 'CCEExpress' : 'CCE';
  return 'HomeDelivery';
}

/** As parcels or by e-mail. Rewards, top-ups and cards are only booked. */
export const isSent = (order: Order): boolean => orderAllows(order, 'ship') || isEmailed(order);

const pickups: OrderHistoryDeliveryType[] = ['CCE', 'CCEExpress', 'CVS'];

/** The shopper collects it somewhere. */
export const isCollected = (order: Order): boolean => pickups.includes(getOrderHistoryDeliveryType(order));
