import { applyMiddleware, createStore, type Store } from 'redux';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import type { AppAction } from './create-actions';
import type { SliceTransforms } from './persisted-slices';
import { persist, type SharingTabs, type StateStorage, withRestore } from './persistence';
import { type RootState, rootReducer } from './root-reducer';
import { storageMiddleware } from './storage-middleware';

export interface AppStore extends Store<RootState, AppAction> {
  /** Resolves when the state of the last run is restored. No screen may show before. */
  restored: Promise<void>;
  /** Writes the state now. Call it when the app leaves the foreground. */
  flush(): Promise<void>;
  /** Runs a renewal of the tokens in one tab of the browser at a time: the next one begins with the result. */
  renewInTurn<Result>(renew: () => Promise<Result>): Promise<Result>;
}

/**
 * The app's one store. An action passes all reducers first, then the values stored on the device, and the services
 * last, so that these always read the updated state.
 */
export function createAppStore(
  rootSaga: Saga,
  storage: StateStorage,
  transforms: SliceTransforms = {},
  tabs?: SharingTabs,
): AppStore {
  const services = createSagaMiddleware();
  const store = createStore(withRestore(rootReducer), applyMiddleware(services, storageMiddleware));
  services.run(rootSaga);
  return { ...store, ...persist(store, storage, transforms, tabs) };
}
