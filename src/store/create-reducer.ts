import type { AppAction } from './create-actions';

export type Handler<State> = (state: State, action: AppAction) => State;

/** A reducer from a table of handlers by action type. Other actions return the same state object. */
export function createReducer<State>(initialState: State, handlers: Record<string, Handler<State>>) {
  return (state: State = initialState, action: AppAction): State => {
    const handler = action.type === undefined ? undefined : handlers[action.type];
    return handler ? handler(state, action) : state;
  };
}

export interface RequestState {
  loading: boolean;
  error: unknown;
}

/** A request is in progress. */
export const fetching = <State extends RequestState>(state: State): State => ({ ...state, loading: true, error: null });

/** A request failed: the slice keeps what the failure action carries. */
export const failure = <State extends RequestState>(state: State, action: AppAction): State => ({
  ...state,
  loading: false,
  error: action.error,
});
