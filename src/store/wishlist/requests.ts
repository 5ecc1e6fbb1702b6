import type { ProductWsDTO } from '@/records/product';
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
