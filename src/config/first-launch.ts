import { LocalStorage, StorageKey } from '@/store/local-storage';

/** Every start counts as the first one until the app has been set up for a market. */
export const FirstLaunch = {
  isDone: async (): Promise<boolean> => (await LocalStorage.getItem(StorageKey.SPLASH_FIRST_LAUNCH)) === 'false',
  markDone: (): Promise<void> => LocalStorage.saveItem(StorageKey.SPLASH_FIRST_LAUNCH, false),
};
