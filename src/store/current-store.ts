import type { Store } from 'redux';
import type { AppAction } from './create-actions';
import type { RootState } from './root-reducer';

export interface AppStore extends Pick<Store<RootState>, 'getState' | 'dispatch' | 'subscribe'> {
  // See `createAppStore`. Stores without a file have nothing to write and no other tabs.
  flush?(): Promise<void>;
  renewInTurn?<Result>(renew: () => Promise<Result>): Promise<Result>;
}

let store: AppStore | undefined;

/** The app's one store, for code outside React. Read it at every use, so that no value is ever stale. */
export const currentStore = {
  keep(appStore: AppStore | undefined): void {
    store = appStore;
  },
  get: (): AppStore | undefined => store,
  state: (): RootState | undefined => store?.getState(),
  /** The market that is chosen now, the empty text before one is. */
  region: (): string => store?.getState()?.store?.region || '',
};

/** Sends an action to the store, from anywhere. */
export function dispatch(action: AppAction): void {
  store?.dispatch(action);
}

/** The current state, for event handlers and the like: no screen is rendered before there is a store. */
export const storeState = () => currentStore.state() as RootState;
