import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The overlay that blocks the screen while a request runs. */
export interface AppUiState {
  loading: boolean;
  /** The overlay shows at once, not after its usual delay. */
  skipWaiting: boolean;
  /** The pieces of work that are under way. The overlay stays until the last has ended. */
  owners: readonly number[];
}

export const initialState: AppUiState = { loading: false, skipWaiting: false, owners: [] };

export const reducer = createReducer(initialState, {
  [ActionTypes.IS_LOADING]: (state, { isLoading, skipWaiting = false, owner }) => {
    if (isLoading) return { loading: true, skipWaiting, owners: [...state.owners, owner] };
    const owners = state.owners.filter((other) => other !== owner);
    return owners.length > 0 ? { ...state, owners } : initialState;
  },
});
