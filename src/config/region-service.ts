import type { BuConfigList } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { type AppStore, currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { APP_ENVIRONMENT } from './build/build-config';
import { I18n } from './language/i18n';
import { type MarketId, marketOf } from './markets';
import { registerPushToken } from './push-registration';

const nothing = () => undefined;

/** "tvyhk" gives "HK". */
export const countryOf = (marketId: string): string => marketId.replace('tvy', '').toUpperCase();

/** The code of a market's initial language: the one that its configuration names, else the app's default. */
export function defaultLanguageCode(buConfigList: BuConfigList | undefined, marketId: string): string {
  const isocode: string | undefined = buConfigList?.[marketId]?.lang_default?.value?.[0];
  return isocode ? `${isocode}-${countryOf(marketId)}` : I18n.getDefaultLangCodeByRegion(marketId);
}

export const RegionService = {
  initStore(store: AppStore): void {
    currentStore.keep(store);
  },

  /**
   * The market of the build, in which every start begins; the empty text in the test builds for all markets. Rules ask
   * for the chosen market instead, with `marketFacts()`.
   */
  getRegion(environment: string = APP_ENVIRONMENT): MarketId | '' {
    const market = marketOf(environment);
    return market ? `tvy${market}` : '';
  },

  /** Another market than the build's is chosen. */
  isAbroad: (): boolean => Boolean(RegionService.getRegion()) && RegionService.getRegion() !== currentStore.region(),

  // No screen uses these yet.
  /**
   * Changes to the market that a token names ("tvysg", with or without ".…" after it) in that market's default
   * language. A token without a market only resets the language.
   */
  async changeRegion(
    present: unknown,
    buConfigList: BuConfigList | undefined,
    token: string,
    current: string,
  ): Promise<true | undefined> {
    const named = token.length > 5 ? (token.split('.')[0] ?? '') : token;
    const target = named.includes('tvy') ? named : current;
    const store = currentStore.get();
    if (!present || !buConfigList || !target || !store) return undefined;
    const language = defaultLanguageCode(buConfigList, target);
    store.dispatch(StoreActions.setLanguage(language));
    const texts = I18n.setI18nConfig(language);
    if (target !== current) {
      store.dispatch(LoginActions.clearUserAllInfo({ isSwitchingStore: true, baseSiteId: current }));
      store.dispatch(StoreActions.setRegion(target));
      store.dispatch(AppConfigActions.getAppConfigList({}, nothing, nothing));
    }
    await texts;
    return true;
  },
  /** Reloads the app-config list and then registers the push token. Resolves at once. */
  async appInit(): Promise<true> {
    dispatch(AppConfigActions.getAppConfigList({}, () => void registerPushToken(), nothing));
    return true;
  },
};
