import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';

export const loadMarkets = () => ask((onSuccess, onFailure) => StoreActions.fetchBaseSites({ onSuccess, onFailure }));

export const loadAppConfig = () =>
  ask((onSuccess, onFailure) => AppConfigActions.getAppConfigList({}, onSuccess, onFailure));

/** Loads everything that depends on market and language. */
export async function initialiseApp(reason: { isChangingStore: boolean; isChangingLanguage?: boolean }): Promise<void> {
  await ask((onSuccess, onFailure) => AppConfigActions.appInit({ ...reason, onSuccess, onFailure }));
  dispatch(StoreActions.fetchBaseStores());
}
