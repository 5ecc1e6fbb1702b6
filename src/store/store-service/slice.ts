import type { StoreService } from '@/records/store';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface ServiceState {
  loading: boolean;
  error: unknown;
  featureListWsDTO?: { data?: StoreService[] };
}

export const initialState: ServiceState = { loading: false, error: null };

/** The list alone: its page stays open below that of a service, whose request answers by callbacks. */
export const reducer = createReducer(initialState, {
  [ActionTypes.GET_SERVICE_LIST]: fetching,
  [ActionTypes.GET_SERVICE_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    loading: false,
    featureListWsDTO: payload,
  }),
  [ActionTypes.GET_SERVICE_LIST_FAILURE]: failure,
});
