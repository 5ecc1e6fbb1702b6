import { registerPushToken } from '@/config/push-registration';
import { defaultLanguageCode } from '@/config/region-service';
import type { RouteEntry } from '@/navigation/routes';
import { dispatch, storeState } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { speak } from './languages';
import { replacePages } from './replace-pages';
import { initialiseApp, loadAppConfig } from './requests';
import { withLoadingOverlay } from './with-loading-overlay';

/**
 * Moves the app to a market, in that market's default language, until the next start. The current market is set up anew.
 * After a failure the new market stays, and the shopper can try again on the page of the choice.
 */
export async function switchMarket(marketId: string, choice: RouteEntry): Promise<void> {
  const { app, store } = storeState();
  const isSwitched = await withLoadingOverlay(async () => {
    dispatch(LoginActions.clearUserAllInfo({ isSwitchingStore: true, baseSiteId: store.region }));
    dispatch(StoreActions.setRegion(marketId));
    await Promise.all([speak(defaultLanguageCode(app.buConfigList, marketId)), loadAppConfig()]);
    await initialiseApp({ isChangingStore: true });
  });
  if (!isSwitched) return replacePages({ name: 'Main' }, choice);
  registerPushToken();
  replacePages({ name: 'Main' });
}
