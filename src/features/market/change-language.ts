import { InsiderTracker } from '@/analytics/insider-tracker';
import { DeepLink } from '@/navigation/deep-link';
import { NotificationService } from '@/platform/notifications';
import { currentStore, dispatch } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';
import { chooseLanguage, languageChoice, listedLanguageCode } from './languages';
import { replacePages } from './replace-pages';
import { initialiseApp, loadMarkets } from './requests';
import { withLoadingOverlay } from './with-loading-overlay';

async function speakEverywhere(isocode: string): Promise<void> {
  await chooseLanguage(listedLanguageCode(isocode, currentStore.region()));
  dispatch(SearchActions.resetAlgoliaSearchIndex());
  InsiderTracker.setLanguage();
}

/**
 * Changes the language of an app that is set up already, and opens the account, or the settings, in it. After a failure
 * the new language stays, and the shopper can try again on the page of the choice.
 */
export async function changeLanguage(isocode: string, isFromSetting = false): Promise<void> {
  const isChanged = await withLoadingOverlay(async () => {
    await speakEverywhere(isocode);
    await initialiseApp({ isChangingStore: false, isChangingLanguage: true });
  });
  if (!isChanged) {
    const params = { ...languageChoice(), isFromSetting };
    return replacePages({ name: 'Main' }, { name: 'Select_Regions_language', params });
  }
  NotificationService.Configure(() => undefined);
  replacePages({ name: 'Main', params: { screen: 'Account' } });
  if (isFromSetting) DeepLink.follow('/setting', { options: { isChangeLanguage: true } });
}

/** The same before the first start, which loads everything else. Only the markets have to be named again. */
export async function chooseFirstLanguage(isocode: string): Promise<void> {
  await withLoadingOverlay(() => speakEverywhere(isocode));
  loadMarkets().catch(() => undefined);
}
