import { FirstLaunch } from '@/config/first-launch';
import { findUpdatePage } from '@/flows/force-update';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import type { TermsRecord } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { initialiseApp, loadAppConfig } from './requests';
import { withLoadingOverlay } from './with-loading-overlay';

const passWaitingRoom = () =>
  new Promise<void>((resolve) => {
    dispatch(AppConfigActions.passWaitingRoom('first launch', resolve, true));
  });

/** The page covers the market choice, which continues below it. */
async function askForUpdate(): Promise<void> {
  const page = await findUpdatePage(currentStore.state()?.app.appConfigList ?? []);
  if (page) NavigationService.navigate('SplashFailPage', page);
}

/**
 * Sets the app up for the market and language that a new shopper has chosen. Returns undefined when a step failed,
 * which the shopper has been told, or when the calling screen was closed in the meantime.
 */
export async function firstStart(isWanted: () => boolean): Promise<ParamsOf<'Welcome'> | undefined> {
  const isLoaded = await withLoadingOverlay(async () => {
    await ask((onSuccess, onFailure) => AppConfigActions.getWelcomePageList({}, onSuccess, onFailure));
    await loadAppConfig();
  });
  if (!isLoaded || !isWanted()) return undefined;
  // The waiting room is a page of its own: no overlay may block it.
  await passWaitingRoom();
  await askForUpdate();

  let welcome: ParamsOf<'Welcome'> | undefined;
  await withLoadingOverlay(async () => {
    await initialiseApp({ isChangingStore: false });
    if (!isWanted()) return;
    await FirstLaunch.markDone();
    const terms = await ask<{ data?: TermsRecord }>(AppConfigActions.getBuTermsAgreement).catch(() => undefined);
    welcome = { termsData: terms?.data };
  });
  return welcome;
}
