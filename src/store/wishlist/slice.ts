import type { ProductWsDTO } from '@/records/product';
import { createReducer, fetching } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface WishlistRecord {
  code?: string;
  name?: string;
  entries?: { product?: ProductWsDTO }[];
}

/** Results go to the callers; the codes of the wished products are in the product-page slice. */
export interface WishlistState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  wishlistWsDTO?: WishlistRecord;
  wishlistResponseDataWsDTO?: unknown;
  /** Names the app's own list in every wish-list path; empty until the first load. */
  wishlistCode: string;
}

export const initialState: WishlistState = { loading: false, error: null, wishlistCode: '' };

export const reducer = createReducer(initialState, {
  ...requestHandlers<WishlistState>({
    [ActionTypes.DELETE_PRODUCT]: 'data',
    [ActionTypes.GET_DEFAULT_WISHLIST]: 'wishlistWsDTO',
    [ActionTypes.ADD_PRODUCT_TO_DEFAULT_WISHLIST]: 'wishlistResponseDataWsDTO',
  }),
  [ActionTypes.DELETE_WISHLIST_PRODUCT]: fetching,
  [ActionTypes.SET_MOBILE_WISHLIST_CODE]: (state, { wishlistCode }) => ({ ...state, wishlistCode }),
});
