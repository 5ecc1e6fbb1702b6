import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { speaksChinese } from '@/config/language/shown-language';
import { marketFacts } from '@/config/market-facts';
import type { MemberAddress } from '@/records/address';
import { shownAmount } from '@/rules/bag/amounts';
import { getTranslationDeliveryMethod } from '@/rules/bag/delivery-names';
import { getTotalItem } from '@/rules/bag/totals';
import { MemberSession } from '@/session/member-session';
import { getOrderHistoryDeliveryType, type Order } from './delivery-kind';
import type { OrderHistoryDeliveryType } from './order-enums';

// Times and totals

const placedAt = (order: Order, format: string) =>
  DateUtils.convertDateToNewFormat(order?.placed ?? order?.created, format);
export const getOrderCreateTime = (order: Order): string => placedAt(order, DateUtils.getDateTimeFormat());
export const getOrderCreateDate = (order: Order): string =>
  placedAt(order, DateUtils.getDateTimeFormat().replace(/ HH:mm.*/, ''));

export const getOrderDetailTotalFormattedValue = (order: Order): string =>
  (order?.amountToPay ?? order?.total)?.formattedValue ?? '';
export const getOrderTotalPrice = (order: Order): string =>
  shownAmount(order?.amountToPay ?? order?.total ?? order?.totalPrice) ?? '';
export const getOrderTotalFormattedValue = getOrderTotalPrice;
export const getOrderTotalItem = (order: Order): number => getTotalItem(order);

export const getCartUsage = (order: Order): string => order?.cartUsage ?? '';
export const getOrderEPrescriptionCode = (order: Order): string => order?.eprescriptionCode ?? '';
export const getOrderInvoiceCode = (order: Order): string => order?.invoiceData?.invoiceNumber ?? '';

// Delivery

function deliveryLabel(order: NonNullable<Order>): string {
  const name = order.deliveryMode?.name ?? '';
  const label = getTranslationDeliveryMethod(name) || name;
  const isLocal = marketFacts().namesLocalPickup && order.deliveryZone?.code === 'sg';
  return isLocal && name === 'Store Express Pickup Delivery'
    ? `${I18n.translate('orderHistory_detail_label_local')} - ${label}`
    : label;
}

export function getOrderDeliveryMethod(order: Order): string {
  if (!order?.deliveryMode?.name) return '';
  if (marketFacts().hasLockers && order.deliveryZone?.code?.toLowerCase() === 'sf') {
    return I18n.translate('checkout_main_label_SFLocker_delivery_method');
  }
  if (order.pickupType === 'HDS_HDE') return I18n.translate('checkout_main_label_homeDelivery');
  const isVirtual = order.virtualProductCartType !== 'NON_VIRTUAL_PRODUCT';
  return isVirtual && BuConfigFlags.isEnableVirtualProductSelling()
    ? I18n.translate('checkout_thankyou_deliveryMethod_virtual_product')
    : deliveryLabel(order);
}

export function getOrderDeliveryMethodCountry(order: Order): string | undefined {
  const zone = order?.deliveryZone?.code;
  if (!zone || !marketFacts().hasHomeZones) return zone;
  const part = zone.toLowerCase().includes('east') ? 'eastMalaysia' : 'peninsularMalaysia';
  return I18n.translate(`orderHistory_detail_label_${part}`);
}

const toolTips: Record<OrderHistoryDeliveryType, string> = {
  HomeDelivery: 'HDS_deliveryDays',
  HomeDeliveryExpress: 'HDE_deliveryDays',
  CCE: 'CCS_deliveryDays',
  CCEExpress: 'CCE_deliveryDays',
  CVS: 'deliveryDays',
};

/** How many days the delivery takes. */
export const getOrderHistoryToolTips = (order: Order): string =>
  I18n.translate(`orderHistory_online_alertMessage_${toolTips[getOrderHistoryDeliveryType(order)]}`);

/** A fixed example of an order that suppliers deliver too. */
export const getSpeatureSupplierDelivery = (_order?: Order) => ({
  name: I18n.translate('orderHistory_detail_label_deliveryByTolvary'),
  pickUpTimeSlot: { startDate: '2022-03-16T03:00:00+0000', endDate: '2022-03-16T10:00:00+0000', id: '1085794' },
  consignments: [{ estimatedDeliveryTime: '7-14' }, { supplierName: 'Shop A', estimatedDeliveryTime: '1-3' }],
});

// Recipient

export const getAddressDisplay = (address: MemberAddress | null | undefined): string =>
  [
    address?.displayAddress1,
    address?.displayAddress2,
    address?.displayAddress3,
    address?.displayAddress4,
    address?.displayPostalCode,
  ]
    .filter(Boolean)
    .join('\n');

export const getOrderFirstName = (order: Order): string | undefined => order?.deliveryAddress?.firstName;
export const getOrderLastName = (order: Order): string | undefined => order?.deliveryAddress?.lastName;
export const getOrderMobileNumber = (order: Order): string | undefined => order?.deliveryAddress?.mobileNumber;
export const getOrderMobileNumberCountryCode = (order: Order): string | undefined =>
  order?.deliveryAddress?.mobileNumberCountryCode;

/** The address on the order, else the member's own. */
export const getOrderEmail = async (order: Order): Promise<string> =>
  order?.deliveryAddress?.email || (await MemberSession.getUserEmail()) || '';

export function getOrderInvoiceRecipent(order: Order, wholeAddress = false): string {
  if (wholeAddress) return getAddressDisplay(order?.deliveryAddress);
  const name = [getOrderFirstName(order), getOrderLastName(order)].filter(Boolean);
  // Chinese puts the family name first, as the address book does.
  return (speaksChinese() ? name.reverse() : name).join(' ');
}
