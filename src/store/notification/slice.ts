import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

/** The registration of the phone for push messages. */
export interface NotificationState {
  loading: boolean;
  error: unknown;
}

export const initialState: NotificationState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.REGISTER_TOKEN]: fetching,
  [ActionTypes.REGISTER_TOKEN_SUCCESS]: (state) => ({ ...state, loading: false }),
  [ActionTypes.REGISTER_TOKEN_FAILURE]: failure,
});
