import type { TryOnProduct } from '@/records/try-on';
import { createReducer, type Handler } from '../create-reducer';
import { ActionTypes } from './actions';

/** What can be tried on, and the pictures of the pages around it. */
export interface ModifaceState {
  bannerImage: string;
  productImage: string;
  snapImage: string;
  colorImage: string;
  /** All make-up; `products` is the selection on show. */
  rootProducts: TryOnProduct[];
  products: TryOnProduct[];
  hotLooks: unknown[];
  hairColorList: unknown[];
  rootHairProducts: TryOnProduct[];
  hairProducts: TryOnProduct[];
  fileterList?: unknown[];
}

export const initialState: ModifaceState = {
  bannerImage: '',
  productImage: '',
  snapImage: '',
  colorImage: '',
  rootProducts: [],
  products: [],
  hotLooks: [],
  hairColorList: [],
  rootHairProducts: [],
  hairProducts: [],
};

const merge: Handler<ModifaceState> = (state, { param }) => ({ ...state, ...param });
const mergeData: Handler<ModifaceState> = (state, { param }) => ({ ...state, ...param?.data });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_MODIFACE_CONFIG_SUCCESS]: (state, { param }) => ({ ...state, ...param?.imagePath }),
  [ActionTypes.GET_MODIFACE_PRODUCT_SUCCESS]: mergeData,
  [ActionTypes.GET_MODIFACE_HOTLOOK_SUCCESS]: merge,
  [ActionTypes.GET_HAIR_AR_PRODUCTS_LIST_SUCCESS]: mergeData,
  [ActionTypes.GET_HAIR_AR_CATEGORY_LIST_SUCCESS]: merge,
  [ActionTypes.GET_MODIFACE_FILTER_LIST_SUCCESS]: (state, { param }) => ({ ...state, ...param?.fileterList }),
  [ActionTypes.UPDATE_NORMAL_DATA]: merge,
});
