import type { Store } from 'redux';
import type { RootState } from '@/store/root-reducer';

export type AppStore = Pick<Store<RootState>, 'getState' | 'dispatch'>;

let store: AppStore | undefined;

/** The app's one store, as the files of this folder read it: anew at every call, so that no answer is ever stale. */
export const currentStore = {
  keep(appStore: AppStore | undefined): void {
    store = appStore;
  },
  get: (): AppStore | undefined => store,
  state: (): RootState | undefined => store?.getState(),
  /** The market that is chosen now, the empty text before one is. */
  region: (): string => store?.getState()?.store?.region || '',
};
