import type { StoreService } from '@/records/store';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface ServiceState {
  loading: boolean;
  error: unknown;
  featureListWsDTO?: { data?: StoreService[] };
}

export const initialState: ServiceState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_SERVICE_LIST]: fetching,
  [ActionTypes.GET_SERVICE_DETAIL]: fetching,
  [ActionTypes.GET_SERVICE_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    loading: false,
    featureListWsDTO: payload,
  }),
  [ActionTypes.GET_SERVICE_DETAIL_SUCCESS]: (state) => ({ ...state, loading: false }),
  [ActionTypes.GET_SERVICE_LIST_FAILURE]: failure,
  [ActionTypes.GET_SERVICE_DETAIL_FAILURE]: failure,
});
