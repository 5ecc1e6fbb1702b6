import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The overlay that blocks the screen while a request runs. */
export interface AppUiState {
  loading: boolean;
  /** The overlay shows at once, not after its usual delay. */
  skipWaiting: boolean;
}

export const initialState: AppUiState = { loading: false, skipWaiting: false };

export const reducer = createReducer(initialState, {
  [ActionTypes.IS_LOADING]: (_, action) => ({ loading: action.isLoading, skipWaiting: action.skipWaiting ?? false }),
});
