import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface LandingState {
  loading: boolean;
  error: unknown;
  landing: Record<string, unknown> | null;
}

export const initialState: LandingState = { loading: false, error: null, landing: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_LANDING_PAGE]: fetching,
  [ActionTypes.GET_LANDING_PAGE_SUCCESS]: (state, { data }) => (data ? { ...state, landing: data } : state),
  [ActionTypes.GET_LANDING_PAGE_FAILURE]: failure,
});
