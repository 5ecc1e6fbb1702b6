import { wasAnswered } from '@/basics/outcome';
import { defaultLanguageCode } from '@/config/region-service';
import { deviceCountry } from '@/platform/device-languages';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { dispatch, storeState } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import { underOverlay } from '@/store/under-overlay';
import { speak } from './languages';
import { loadMarkets } from './requests';

const loadConfig = () => ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure }));

/** Stores a market together with its default language, and loads the markets' names in that language. */
export async function enterMarket(marketId: string): Promise<void> {
  dispatch(StoreActions.setRegion(marketId));
  await speak(defaultLanguageCode(storeState().app.buConfigList, marketId));
  dispatch(StoreActions.fetchBaseSites());
}

/**
 * Loads the markets and their languages for a new shopper, and enters the market of the build, else that of the phone.
 * Returns false if the chain has no shop there.
 */
export async function findFirstMarket(hasConfig = false): Promise<boolean> {
  const answers = await underOverlay(() => Promise.allSettled([hasConfig || loadConfig(), loadMarkets()]));
  // Data that an earlier attempt has stored is as good as an answer.
  const { app, store } = storeState();
  if (!store.baseSites?.length || !app.languages) {
    const failures = answers.flatMap((answer) => (answer.status === 'rejected' ? [answer.reason] : []));
    throw failures.find(wasAnswered) ?? failures[0];
  }
  const wanted = store.region || `tvy${deviceCountry().toLowerCase()}`;
  if (!store.baseSites.some(({ uid }) => uid === wanted)) return false;
  if (!store.region || !store.language) await enterMarket(wanted);
  return true;
}
