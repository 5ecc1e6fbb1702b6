import type { Advertisement } from '@/records/advertisement';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface SplashState {
  loading: boolean;
  error: unknown;
  advertisementList?: Advertisement[];
}

export const initialState: SplashState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_ADVERTISEMENT_LIST]: fetching,
  [ActionTypes.GET_ADVERTISEMENT_LIST_SUCCESS]: (state, action) => ({
    ...state,
    loading: false,
    advertisementList: action.data?.data,
  }),
  [ActionTypes.GET_ADVERTISEMENT_LIST_FAILURE]: failure,
});
