import type { StoreListResponse, StoreRecord } from '@/records/store';
import type { AppAction } from '../create-actions';
import { createReducer, fetching, type Handler } from '../create-reducer';
import { ActionTypes } from './actions';

export interface StoreListState {
  /** The type of the request that succeeded last. */
  action: string;
  loading: boolean;
  /** Always null: who asks for stores hears of failures from its callback. */
  error: null;
  storeListResponse?: StoreListResponse;
  storeListWithEntriesAvailablityResponse?: StoreListResponse;
  address?: StoreRecord;
}

export const initialState: StoreListState = { action: '', loading: false, error: null };

const success =
  (type: string, result?: (action: AppAction) => Partial<StoreListState>): Handler<StoreListState> =>
  (state, action) => ({ ...state, ...result?.(action), action: type, loading: false });
const storeList = ({ data }: AppAction) => ({ storeListResponse: data });
const failure: Handler<StoreListState> = (state) => ({ ...state, loading: false, error: null });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_STORE_LIST]: fetching,
  [ActionTypes.GET_STORE_DETAIL]: fetching,
  [ActionTypes.GET_STORE_LIST_FILTER]: fetching,
  [ActionTypes.GET_STORE_LIST_WITH_ENTRIES_AVAILABILITY]: fetching,
  [ActionTypes.GET_STORE_BY_POSTALCODE]: fetching,
  [ActionTypes.GET_FIELD_OPTION_POSTALCODE]: fetching,
  [ActionTypes.GET_STORE_LIST_SUCCESS]: success(ActionTypes.GET_STORE_LIST, storeList),
  [ActionTypes.GET_STORE_LIST_FILTER_SUCCESS]: success(ActionTypes.GET_STORE_LIST_FILTER, storeList),
  [ActionTypes.GET_STORE_DETAIL_SUCCESS]: success(ActionTypes.GET_STORE_DETAIL, ({ data }) => ({ address: data })),
  // The only one that stores its success type.
  [ActionTypes.GET_STORE_LIST_WITH_ENTRIES_AVAILABILITY_SUCCESS]: success(
    ActionTypes.GET_STORE_LIST_WITH_ENTRIES_AVAILABILITY_SUCCESS,
    ({ payload }) => ({ storeListWithEntriesAvailablityResponse: payload }),
  ),
  [ActionTypes.GET_STORE_BY_POSTALCODE_SUCCESS]: success(ActionTypes.GET_STORE_BY_POSTALCODE),
  [ActionTypes.GET_FIELD_OPTION_POSTALCODE_SUCCESS]: success(ActionTypes.GET_FIELD_OPTION_POSTALCODE),
  [ActionTypes.GET_STORE_LIST_FAILURE]: failure,
  [ActionTypes.GET_STORE_DETAIL_FAILURE]: failure,
  [ActionTypes.GET_STORE_LIST_FILTER_FAILURE]: failure,
  [ActionTypes.GET_STORE_LIST_WITH_ENTRIES_AVAILABILITY_FAILURE]: failure,
  [ActionTypes.GET_STORE_BY_POSTALCODE_FAILURE]: failure,
  [ActionTypes.GET_FIELD_OPTION_POSTALCODE_FAILURE]: failure,
});
