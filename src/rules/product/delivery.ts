import { asList } from '@/basics/as-list';
import { NullCheck } from '@/basics/null-check';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import type { CurrentDeliveryMode } from '@/records/cart';
import type { PaymentDeliveryOption, ProductWsDTO } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { getIsPreOrder, getIsSDD } from './attributes';
import { asText } from './record-kind';

interface ZoneMode {
  code?: string;
  type?: string;
}

const pickupKeys = ['store_pickup', 'cvs'];

function offers(product: ProductWsDTO, { mapToKey }: PaymentDeliveryOption, expressOnly: boolean): boolean {
  const pickup = Boolean(product.ovraIsStorePickupAllowed);
  if (mapToKey === 'HOME_EXPRESS') return true;
  if (mapToKey === 'PICKUP_EXPRESS') return pickup;
  if (expressOnly) return false;
  const key = asText(mapToKey).toLowerCase();
  if (pickupKeys.includes(key)) return pickup;
  if (key === 'xborder') return Boolean(product.ovraXBorderDeliveryRegion);
  return key === 'home_delivery';
}

function matchesZone(product: ProductWsDTO, option: PaymentDeliveryOption, zone: ZoneMode, express: boolean): boolean {
  const { mapTo, mapToKey } = option;
  if (mapTo === 'Macau CCE' && (express || BuConfigFlags.isEnableMacauCCE())) {
    return zone.code === 'MacauPickupExpressDelivery-tvyhk';
  }
  if (!mapToKey || (express && ['HOME', 'PICKUP_IN_STORE'].includes(mapToKey))) return false;
  if (mapToKey !== zone.type) return false;
  return mapToKey !== 'PICKUP_IN_STORE' || (Boolean(product.ovraIsStorePickupAllowed) && mapTo === 'Click and collect');
}

/** Some markets' products list the delivery modes of each zone; an option may occur in several zones. */
function ownMethods(product: ProductWsDTO, options: PaymentDeliveryOption[], express: boolean) {
  if (product.ovraCountryDeliveryModeMap === undefined) return [];
  const zones = asList(product.ovraCountryDeliveryModeMap).flatMap(({ value }) => asList(value?.zoneDeliveryModes));
  const byKey = (key: string) => options.find(({ mapToKey }) => mapToKey === key);
  const locker = !product.isSFLockerNotAllowed && BuConfigFlags.isSFLockerEnable() && !express;
  return [
    ...zones.map((zone) => options.find((option) => matchesZone(product, option, zone, express))),
    locker ? byKey('SF_LOCKER') : undefined,
    product.ovraIsZarnel2 ? byKey('PAY_N_PICK') : undefined,
  ].filter((option) => option !== undefined);
}

/** The shops that deliver by express have neither a supplier's products nor those that are still to come. */
export const goesByExpress = (product: ProductWsDTO | null | undefined): boolean =>
  !getIsSDD(product) && !getIsPreOrder(product);

const isExpress = ({ mapTo, mapToKey }: PaymentDeliveryOption) =>
  mapTo === 'Macau CCE' || asText(mapToKey).endsWith('_EXPRESS');

/** The market's delivery options that the product supports. */
export function getProductDeliveryMethod(
  product: ProductWsDTO | null | undefined,
  options: PaymentDeliveryOption[] | null | undefined,
  market: string | undefined,
): PaymentDeliveryOption[] {
  if (!market || !options || !product) return [];
  const express = Boolean(currentStore.state()?.cart?.isExpressMode);
  const facts = marketFacts(market);
  const possible = goesByExpress(product) ? options : options.filter((option) => !isExpress(option));
  if (facts.productsNameDelivery) return ownMethods(product, possible, express);
  return possible.filter((option) => offers(product, option, express && Boolean(facts.hasLightningDelivery)));
}

/** The delivery class of an option, which selects the texts of delivery times. */
export function getCurrentDeliveryMode(option: PaymentDeliveryOption | null | undefined): CurrentDeliveryMode {
  const name = asText(option?.mapTo).toLowerCase();
  if (name.includes('cvs')) return 'cvs';
  if (name.includes('pickup')) return 'CC';
  if (name.includes('xborder') && name.includes('home')) return 'XBORDER_HD';
  if (name.includes('xborder') && name.includes('threepl')) return 'XBORDER_SF';
  return option?.mapToKey === 'SF_LOCKER' ? 'SF_LOCKER' : 'HD';
}

export function getProductShippingWeight(product: ProductWsDTO | null | undefined): string | undefined {
  if (!product || marketFacts().hidesShippingWeight) return undefined;
  if (!NullCheck.isNullString(product.ovraDisplayGrossWeight)) return `${product.ovraDisplayGrossWeight} kg`;
  const grams = Number.parseInt(product.ovraWeight ?? '', 10);
  if (Number.isNaN(grams)) return undefined;
  return grams > 1000 ? `${grams / 1000} kg` : `${grams} g`;
}

/** The shop of a supplier that delivers itself. */
export const getSddShopData = (supplier: ProductWsDTO | null | undefined) => ({
  supplierName: supplier?.supplierName ?? '',
  supplierPromise: supplier?.supplierPromise ?? '',
  supplierDescription: supplier?.supplierDescription ?? '',
  supplierCode: supplier?.supplierCode ?? '',
  supplierWebUrl: supplier?.supplierWebUrl ?? '',
  supplierIcon: supplier?.supplierIcon ?? {},
  supplierDeliveryThreshold: supplier?.supplierDeliveryThreshold ?? {},
  supplierDeliveryCharge: supplier?.supplierDeliveryCharge ?? {},
});
