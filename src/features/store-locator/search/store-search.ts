import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { StoreFilter } from '@/records/store';
import type { Coordinate } from '@/ui/map/region';
import type { Selection, StoreLocatorParams } from '../routes';
import { NO_POSITION } from '../stores/store-facts';

/** The shopper's filters for the stores. */
export interface StoreSearch {
  region?: string;
  district?: string;
  /** Names for display and codes for requests, each joined. */
  services?: { names: string; codes: string };
  isNearby?: boolean;
  isInStock?: boolean;
}

export const macauRegion = (): string => I18n.translate('storeLocator_picker_region_macau');

/** The initial search of a page. */
export const searchOf = (params: StoreLocatorParams): StoreSearch =>
  params.search ?? {
    region: params.isShowMacauCCE ? macauRegion() : undefined,
    isNearby: params.shouldSearchNearby ?? !BuConfigFlags.isStoreSearchNearbyOff(),
  };

/** A district belongs to its region and is reset with it. */
export function withSelection(search: StoreSearch, { type, value, code }: Selection): StoreSearch {
  if (type === 'service') return { ...search, services: code ? { names: value, codes: code } : undefined };
  if (type === 'province') return { ...search, district: value || undefined };
  return value === search.region ? search : { ...search, region: value || undefined, district: undefined };
}

/** The request's parameters. The stores nearest to `origin` come first. */
export function filterOf(
  params: StoreLocatorParams,
  search: StoreSearch,
  keyword: string,
  origin: Coordinate | undefined,
): StoreFilter {
  const { isCheckout, isShowSFLocker, productCode } = params;
  const isMacauCCE = search.region === macauRegion();
  const macau = I18n.translate('check_main_label_store_macau');
  return {
    region: isMacauCCE ? macau : search.region,
    district: isMacauCCE ? macau : search.district,
    service: search.services?.codes,
    keyword,
    latitude: origin?.latitude ?? NO_POSITION,
    longitude: origin?.longitude ?? NO_POSITION,
    shouldSearchNearby: Boolean(origin),
    productCode,
    isInStock: search.isInStock,
    isCrossborder: params.isCrossborder || undefined,
    isShowSFLocker,
    isMacauCCE,
    ...(isCheckout && { isCheckout, pickupExpressEligible: true, isPayCollect: true }),
  };
}
