import { currentStore } from '@/config/current-store';
import type { ProductWsDTO } from '@/records/product';
import { getIsSubscription } from './attributes';
import { type AnyProduct, asText, isAlgoliaProductWsDTO, multilingual } from './record-kind';

export const getPDPRating = (product: AnyProduct): number => {
  const rating = isAlgoliaProductWsDTO(product) ? product.avg_rating : product?.averageRating;
  return Number(rating) || 0;
};

export const getPDPProductNumnberOfReview = (product: AnyProduct): number =>
  Number((product as ProductWsDTO | undefined)?.numberOfReviews) || 0;

export const getPDPMemberPrice = (product: AnyProduct): string => {
  if (isAlgoliaProductWsDTO(product)) return String(product.memberPrice ?? '');
  return product?.ovraMarkDownMemPrice?.formattedValue ?? '';
};

export const getPDPElitePrice = (product: AnyProduct): string =>
  (product as ProductWsDTO | undefined)?.ovraElitePrice?.formattedValue ?? '';

/** The tag on a tile. A product that cannot be bought, or is bought with points, advertises nothing. */
export function getPromotionTitle(product: AnyProduct, isOutOfStock = false, isRedemption = false): string {
  if (!product || isOutOfStock || isRedemption) return '';
  if (isAlgoliaProductWsDTO(product)) {
    return asText(multilingual(product, 'promotionFirstTag')) || asText(multilingual(product, 'promo'));
  }
  return product.promotionFirstTag ?? product.ovraPromotions?.[0]?.tag?.label ?? '';
}

export const isSubscriptionOnly = (product: ProductWsDTO | null | undefined): boolean =>
  Boolean(product?.ovraSubscriptionOnly) && getIsSubscription(product);

/** The line of a bag that comes again by subscription. */
export const isSubscription = (product: ProductWsDTO | null | undefined): boolean =>
  Boolean(product?.subscriptionOfferList?.length) && getIsSubscription(product);

export const isNoLongerExist = (product: ProductWsDTO | null | undefined): boolean =>
  !product?.code && !product?.productCode ? true : Boolean(product.ovraIsOfflineProduct);

export const isEstampRedemptionEnable = (product: ProductWsDTO | null | undefined): boolean =>
  Boolean(product?.ovraEstampRedemptionEnable);

/** A product of an e-stamp campaign may be for stamps alone. */
export const canBuyByOriginPrice = (product: ProductWsDTO | null | undefined): boolean =>
  product?.ovraCanBuyByOriginPrice !== false;

export const getIsMemberOnly = (product: ProductWsDTO | null | undefined): boolean => Boolean(product?.ovraMemberOnly);
export const getIsOnlyAtTolvar = (product: ProductWsDTO | null | undefined): boolean =>
  Boolean(product?.ovraExclusiveBrand);

/** Malaysian rules want the recommended price beside a marked-down one. */
export const isShowRrp = (): boolean => currentStore.region() === 'tvymy';
