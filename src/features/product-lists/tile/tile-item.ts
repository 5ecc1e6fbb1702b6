/*
 * Builds the record that describes a tile's product in shopping events, from the hit itself for
 * the hosted search and through `ProductUtils` for the rest.
 */
import type { AlgoliaProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { ProductProps } from '../types';

/**
 * Missing fields become an empty text or 0, and a name is cut to its first 100 characters.
 */
function hitItem(hit: AlgoliaProductWsDTO, isGwp = false) {
  return {
    productName: (hit.name ?? '').slice(0, 100),
    productId: hit.id ?? '',
    productPrice: hit.price ?? 0,
    // "120.00 HKD"
    currency: hit.oldprice?.split(' ')[1] ?? '',
    isGwp: isGwp || Boolean(hit.isFreeGift),
  };
}

/** The tile's product in shopping events, optionally with the list that contained it. */
export function tileItem({ productData, isAlgolia, isGwp, prevPageId, prevPageTitle }: ProductProps, withList = false) {
  // Hits return here, so `withList` has no effect on them.
  if (isAlgolia) return hitItem((productData ?? {}) as AlgoliaProductWsDTO, isGwp);
  return withList
    ? ProductUtils.getAnalyticsParameters(productData, prevPageId, prevPageTitle)
    : ProductUtils.getAnalyticsParameters(productData);
}
