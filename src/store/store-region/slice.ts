/*
 * Keeps the latest region answer and the latest district answer side by side, under one loading
 * flag and one error. A request passes through `fetching`, then either through its success
 * handler, which stores the payload and notes the type of the request, or through `failure`.
 */
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface StoreRegionListState {
  /** The type of the request that succeeded last. */
  action: string;
  /**
   * Shared by both requests: a success of either one lowers it.
   */
  loading: boolean;
  error: unknown;
  /** The districts of each region, by the region's name. */
  storeListRegionResponse?: { data?: Record<string, string[]> };
  storeListDistrictResponse?: Record<string, unknown>;
}

export const initialState: StoreRegionListState = { action: '', loading: false, error: null };

/**
 * `action` gets the type of the request, not of its success: after GET_STORE_REGION_LIST_SUCCESS
 * it reads GET_STORE_REGION_LIST.
 */
const success = (action: string) => ({ action, loading: false, error: null });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_STORE_REGION_LIST]: fetching,
  [ActionTypes.GET_STORE_DISTRICT_LIST]: fetching,
  [ActionTypes.GET_STORE_REGION_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...success(ActionTypes.GET_STORE_REGION_LIST),
    storeListRegionResponse: payload,
  }),
  // The old state is spread first, so the regions loaded before stay.
  [ActionTypes.GET_STORE_DISTRICT_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    ...success(ActionTypes.GET_STORE_DISTRICT_LIST),
    storeListDistrictResponse: payload,
  }),
  [ActionTypes.GET_STORE_REGION_LIST_FAILURE]: failure,
  [ActionTypes.GET_STORE_DISTRICT_LIST_FAILURE]: failure,
});
