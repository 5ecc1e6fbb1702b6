import type { BrandDetail, BrandListEntry } from '@/records/catalogue';
import { createReducer, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface BrandState {
  /** Raised by the requests and lowered by nothing here: callers follow their callbacks. */
  loading: boolean;
  error: unknown;
  brandList: BrandListEntry[];
  selectedBrandDetail: BrandDetail;
}

export const initialState: BrandState = { loading: false, error: null, brandList: [], selectedBrandDetail: {} };

export const reducer = createReducer(initialState, {
  [ActionTypes.UPDATE_NORMAL_DATA]: (state, { param }) => ({ ...state, ...param }),
  [ActionTypes.GET_BRAND_LIST]: fetching,
  [ActionTypes.GET_BRAND_LIST_SUCCESS]: (state, { param }) => ({ ...state, brandList: param }),
  [ActionTypes.GET_BRAND_DETAIL]: fetching,
  [ActionTypes.GET_BRAND_DETAIL_SUCCESS]: (state, { param }) => ({ ...state, selectedBrandDetail: param?.data }),
});
