/*
 * Serves product requests outside the page's common blocks: promotions for a member, wishlist and
 * interest codes, availability, suppliers, and the products of a store order. Apart from the last,
 * each entry is a single request whose answer goes to the store, to a callback or to both. A store
 * order instead starts one detail request per code and turns the results into a list that matches
 * the codes asked for. `storeOrderProduct` does the loading and `describe` shapes each entry,
 * including those that could not be loaded.
 */
import { all, call } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { ProductWsDTO } from '@/records/product';
import type { StoreOrderProduct } from '@/records/product-page';
import { ProductUtils } from '@/rules/product/product-utils';
import { WishlistHelper } from '@/rules/product-list/wishlist-helper';
import { PdpActions } from '@/store/pdp/actions';
import { type Call, defineCall, defineCalls } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

interface OneProduct {
  productCode: string;
  fields?: string;
}

/** Requests about a product that only some members and pages make. */
export const productExtraCalls = defineCalls(PdpActions, {
  getTargetPromotions: {
    mode: 'latest',
    record: ApiEndpoints.targetpromotions,
    // Removes the base marker, so `BP_400020` is requested as `400020`; a code without it stays as
    // it is.
    path: ({ payload }) => ({ productCode: payload.productCode.replace('BP_', '') }),
    data: ({ payload: { fields, curr, segments } }) => ({ fields, curr, segments }),
    success: [dispatch(PdpActions.getTargetPromotionsSuccess, 'copy'), callback('payload.onSuccess')],
    failure: [callback('payload.onFailure'), dispatch(PdpActions.getTargetPromotionsFailture, 'wrappedError')],
  },
  getPersonalizedData: {
    mode: 'latest',
    record: ApiEndpoints.personalizedDataAPI,
    // The list's name depends on the market, so it is derived from the run and not taken from the
    // caller.
    path: ({ market }) => ({ wishlistName: WishlistHelper.getWishListName(market) }),
    lists: ['wishlistProductCodeList', 'productInterestsProductCodeList'],
    success: [
      requireStillSignedIn,
      dispatch(PdpActions.getPersonalizedDataSuccess, 'body'),
      callback('callBack', 'body'),
    ],
    failure: [dispatch(PdpActions.getPersonalizedDataFailure, 'rawError')],
  },
  getProductStockAvailability: {
    record: ApiEndpoints.productStockAvailability,
    path: ({ request }) => ({ productCode: request.data.productCode }),
    // The caller's `language` and `currency` are sent under the shorter names `lang` and `curr`.
    query: ({ request }) => ({ fields: 'FULL', lang: request.data.language, curr: request.data.currency }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
  },
  getSupplierDetail: {
    record: ApiEndpoints.getSupplierDetail,
    path: ({ payload }) => ({ supplierCode: payload.supplierCode }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
  },
  getPhyStoreProductDetail: {
    isRead: true,
    *steps({ payload }): Steps {
      // The requests run at once, and a product that fails leaves `undefined` in its place. The
      // result therefore has as many entries as there are codes, and an empty list of codes gives
      // an empty result.
      const products: (Reply | undefined)[] = yield all(
        payload.productCode.map((productCode) => call(storeOrderProduct, { fields: payload.fields, productCode })),
      );
      // Pairs code and reply by position, which holds because `all` keeps the order of its list.
      // Dropping failed replies first would attach products to the wrong codes.
      return { data: payload.productCode.map((productCode, at) => describe(productCode, products[at])) };
    },
    success: [callback('payload.onSuccess', 'body')],
  },
});

/**
 * Has no outcome steps: it stores nothing, so looking up an order does not disturb the product
 * page's data.
 */
const storeOrderProduct: Call<OneProduct> = defineCall<OneProduct>({
  record: ApiEndpoints.productDetailAPI,
  path: ({ request }) => ({ productCode: request.productCode }),
  data: ({ request }) => ({ fields: request.fields }),
});

function describe(productCode: string, reply?: Reply): StoreOrderProduct {
  const product: ProductWsDTO | undefined = reply?.data;
  // A product that cannot be loaded still gets an entry, marked as offline, so the order shows no
  // gap.
  if (!reply || !product) return { productCode, ovraIsOfflineProduct: true };
  // A primary image without an address is skipped, and a later one that has an address is taken.
  // If none qualifies, `imageUrl` is undefined.
  const cover = product.images?.find(({ imageType, url }) => imageType === 'PRIMARY' && url);
  // The image helper receives just the chosen cover, so it cannot pick another picture.
  return {
    productCode,
    imageUrl: cover && { uri: ProductUtils.getPDPProductCoverImage({ images: [cover] }) },
    ovraIsOfflineProduct: product.ovraIsOfflineProduct,
    productDetail: { status: reply.status, data: product },
  };
}
