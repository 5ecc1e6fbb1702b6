import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { DeliveryBatchMapping } from '@/records/cart';
import type { AnyCart } from './amounts';

/** Contains medicine for which a prescription is still missing. */
export const checkIsPrescriptionCart = (cart: AnyCart): boolean =>
  !cart?.eprescriptionCode && Boolean(cart?.entries?.some(({ product }) => product?.ovraPrescription === true));

/** An express bag that a doctor has filled. Neither its lines nor its delivery can be changed. */
export const isEPrescriptionCart = (cart: AnyCart): boolean =>
  cart?.cartUsage === 'EXPRESS' && Boolean(cart.eprescriptionCode);

const instances = (cart: AnyCart) =>
  (cart?.entries ?? []).flatMap((entry) => entry.selectedSubscriptionOffer?.subscriptionInstance?.instance ?? []);

export const isSubscriptionMode = (cart: AnyCart): boolean =>
  cart?.cartUsage === 'SUBSCRIPTION_MASTER' || instances(cart).length > 0;

const daysOfInstance: Record<number, string> = { 1: '30', 3: '90' };

/** The number of days between two deliveries of a subscription. */
export const getSubscriptionInstance = (cart: AnyCart): string => daysOfInstance[instances(cart).at(-1) ?? 0] ?? '';

// Orders that cross the border in several shipments

type Batch = DeliveryBatchMapping | null | undefined;

const shipments = ['firstShipment', 'secondShipment', 'thirdShipment'];
const deliveryTimes: Record<string, string> = {
  BC_SHIPMENT: 'XBoarderDeliveryTimeHKBC',
  MO_SHIPMENT: 'XBoarderDeliveryTimeMacauBC',
  NON_BC_SHIPMENT: 'XBoarderDeliveryTimeNonBC',
};

export function getShipmentLabelByDeliveryBatch(batch: Batch): string {
  const shipment = shipments[(batch?.value ?? 0) - 1];
  return shipment ? MessageCatalogue.getMessage(`mybag.batchDelivery.${shipment}`) : '';
}

export function getShipmentDeliveryTimeByDeliveryBatch(batch: Batch): string {
  const code = deliveryTimes[batch?.key ?? ''];
  return code ? MessageCatalogue.getMessage(code) : '';
}
