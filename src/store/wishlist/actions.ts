import type { ProductWsDTO } from '@/records/product';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw, NoPayload } from '../request-types';

export type WishlistRequests = {
  getDefaultWishlist: [
    payload?: NoPayload,
    getDefaultWishlistSuccess?: Answered<ProductWsDTO[]>,
    getDefaultWishlistFailure?: FailedRaw,
  ];
  /** Without `onFailure` a toast reports the failure. The last argument selects the call for a single product. */
  addProductToDefaultWishlist: [
    productCode: string | string[],
    onSuccess?: Done,
    onFailure?: Failed,
    checkIsNotMuti?: 'checkIsNotMuti',
  ];
  deleteProduct: [productCode: string, isSuccess?: Done, isFailure?: Failed];
  deleteWishlistProduct: [productCodeArr: string[], onSuccess?: Done, onFailure?: Failed];
  setMobileWishlistCode: [wishlistCode: string];
};

export const { ActionTypes, Actions: WishlistActions } = createActions({
  ...triplet('createNewWishlist', ['fields', 'lang', 'wishlistName', 'wishlistPrivacy']),
  ...triplet('updateWishlist', ['wishlistCode', 'wishlist']),
  ...triplet('deleteProduct', ['productCode', 'isSuccess', 'isFailure'], ['data', 'productCode']),
  // Ends in the results of deleteProduct.
  deleteWishlistProduct: ['productCodeArr', 'onSuccess', 'onFailure'],
  ...triplet('deleteProductQuantity', ['productCode', 'quantity']),
  ...triplet('deleteGivenCodeProduct', ['wishlistCode', 'productCode']),
  ...triplet('deleteGivenCodeProductQuantity', ['wishlistCode', 'productCode', 'quantity']),
  ...triplet('getDefaultWishlist', ['payload', 'getDefaultWishlistSuccess', 'getDefaultWishlistFailure']),
  ...triplet('getGivenCodeWishlist', ['wishlistCode', 'fields', 'lang', 'sort']),
  ...triplet('productWishListCodeToCartId', ['wishlistCode', 'productCode', 'cartId', 'quantity']),
  ...triplet('productWishlistToCart', ['wishlistCode', 'productCode', 'quantity']),
  ...triplet('addProductToWishlistCode', ['wishlistCode', 'productCode', 'fields', 'lang']),
  ...triplet('addProductToDefaultWishlist', ['productCode', 'onSuccess', 'onFailure', 'checkIsNotMuti']),
  setMobileWishlistCode: ['wishlistCode'],
}).typed<WishlistRequests>();
