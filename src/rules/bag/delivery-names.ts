import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { CurrentDeliveryMode, DeliveryZone, ZoneDeliveryModeValue } from '@/records/cart';
import type { StoreRecord } from '@/records/store';
import type { AnyCart } from './amounts';
import { getCurrentDeliveryMode, isMacauCCE } from './delivery-class';
import { getDeliveryMethodIcon, type PictureName } from './delivery-pictures';

/** The backend names modes and zones in one language; Taiwan's does so in Chinese. */
const labels: Record<string, string> = {
  'Express Delivery': 'mybag_express_delivery_label',
  'Store Express Pickup Delivery': 'mybag_store_pickup_express_label',
  'Store Pickup Delivery': 'mybag_store_pickup_label',
  'Home Delivery': 'mybag_home_delivery_label',
  'Home Express Delivery': 'mybag_home_delivery_express_label',
  MalaysiaPeninsular: 'mybag_malaysia_peninsular_label',
  EastMalaysia: 'mybag_east_malaysia_label',
  cvs: 'mybag_cvs_label',
  XBORDER: 'mybag_xborder_label',
  宅配到府: 'mybag_home_delivery_label',
  托維瑞門市取貨: 'mybag_store_pickup_label',
  便利店取貨: 'mybag_cvs_label',
  閃電送: 'mybag_home_delivery_express_label',
  托維瑞門市快速取貨: 'mybag_store_pickup_express_label',
  sf: 'mybag_sf_locker_label',
};

/** The name of a delivery mode or zone in the app's language; empty for an unknown one. */
export function getTranslationDeliveryMethod(name: string | null | undefined): string {
  const key = labels[name ?? ''];
  return key ? I18n.translate(key) : '';
}

/** The same, but an unknown name stays as the backend wrote it. */
export const shownDeliveryMethod = (name: string | undefined) => getTranslationDeliveryMethod(name) || (name ?? '');

const inZone = (zone: DeliveryZone | undefined) =>
  zone?.code ? ` - ${getTranslationDeliveryMethod(zone.code) || zone.name || zone.code}` : '';

const showsNamesAlone = () => BuConfigFlags._getBuConfigList().CARTS?.DELIVERY_DISPLAY_METHOD === 'method2';

/** The name of a mode that can be chosen. */
export function getTranslationDeliveryMethodDispaly(option: ZoneDeliveryModeValue, isNewAddress = false): string {
  const { deliveryMode, zone } = option;
  const name = shownDeliveryMethod(deliveryMode?.name);
  const { hasHomeZones, hidesZones } = marketFacts();
  const isPickup = deliveryMode?.type?.toUpperCase() === 'PICKUP_IN_STORE';
  if (showsNamesAlone() || (isPickup && hidesZones)) return name;
  const toNewAddress = isNewAddress && deliveryMode?.code === 'HomeDelivery' && hasHomeZones;
  const label = toNewAddress ? I18n.translate('mybag_standardDelivery_add_new_delivery_address_label') : name;
  return label + (hidesZones === 'always' ? '' : inZone(zone));
}

/** The name and the icon of the cart's own mode. */
export function getCurrentDeliveryMethod(cart: AnyCart): [label: string, icon: PictureName] {
  const mode = cart?.deliveryMode;
  if (!mode) return ['', 'icon_default_square'];
  const deliveryClass = getCurrentDeliveryMode(cart);
  if (deliveryClass === 'SF_LOCKER') {
    return [cart.zoneDeliveryModeValueName ?? '', getDeliveryMethodIcon('SFLOCKER', true)];
  }
  const withZone = showsNamesAlone()
    ? deliveryClass.includes('XBORDER')
    : !(deliveryClass === 'CC' && marketFacts().hidesZones);
  const zone = withZone && mode.name && !isMacauCCE(cart) ? inZone(cart.deliveryZone) : '';
  return [shownDeliveryMethod(mode.name) + zone, getDeliveryMethodIcon(mode.type ?? '', true)];
}

/** @public */
export const getDeliveryMethodDescription = (option: ZoneDeliveryModeValue | null | undefined): string =>
  option?.deliveryMode?.description ?? '';

export const getPickupStoreName = (store: StoreRecord | null | undefined): string =>
  store?.displayName ?? store?.name ?? '';

const subtitles: Record<CurrentDeliveryMode, string> = {
  CC: 'cc',
  cvs: 'cvs',
  XBORDER_SF: 'sf',
  SF_LOCKER: 'sf',
  HD: 'hd',
  XBORDER_HD: 'hd',
};

/** The heading of the estimated delivery time. */
export function getEstimatedDeliverySubTitle(deliveryClass: CurrentDeliveryMode | undefined): string {
  const kind = deliveryClass && subtitles[deliveryClass];
  return kind ? I18n.translate(`mybag_standardDelivery_estimatedDelivery_label_${kind}`) : '';
}

const invoices: Record<string, string> = {
  MEMBER: 'checkout_receipt_einvocie',
  CHARITY: 'checkout_receipt_donate',
  MOBILE: 'checkout_receipt_phone_barcode',
  CITIZEN_DIGITAL_CERTIFICATE: 'checkout_receipt_citizen_dc',
  PAPER: 'checkout_receipt_paper_invocie',
};

/** The recipient of the Taiwanese e-invoice of a cart or an order. */
export function getInvoiceDisplay(cart: AnyCart): string {
  const key = invoices[cart?.invoiceOption?.carrierType ?? ''];
  return key ? I18n.translate(key) : '';
}
