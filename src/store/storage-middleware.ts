import type { Middleware } from 'redux';
import type { BuConfigList } from '@/records/app-config';
import { ActionTypes as AppConfigTypes } from './app-config/actions';
import type { AppAction } from './create-actions';
import { ActionTypes as HomeTypes } from './home/actions';
import { LocalStorage, type StorageKey } from './local-storage';
import { ActionTypes as LoginTypes } from './login/actions';
import type { RootState } from './root-reducer';
import { ActionTypes as StoreTypes } from './store/actions';

type Key = keyof typeof StorageKey | `HISTORY_PRODUCT_${string}` | 'EXPRESS_DATA' | 'foundationFinderAvaterImage';
type Values = Partial<Record<Key, string | number | boolean | null>>;

/**
 * What a member has searched for and looked at says much about their health: the next shopper must not find it, nor the
 * member's selfie or the street of their express orders.
 */
const withoutTraces = (market: string): Values => ({
  SEARCH_HISTORY_HOTKEYWORD: '{}',
  LIVE_STREAM_SEARCH_HISTORY_HOTKEYWORD: '{}',
  [`HISTORY_PRODUCT_${market}`]: '[]',
  foundationFinderAvaterImage: '',
  EXPRESS_DATA: '',
});

/** For how long partners earn from the shoppers that they bring. */
const partnerMinutes = (config: BuConfigList[string] | undefined): Values => ({
  SSKEY_EXPIRE_MINUTES: config?.SSKEY_EXPIRE_MINUTES?.VALUE,
  LINE_SHOPPING_EXPIRE_MINUTES: config?.CARTS?.LINE_SHOPPING_EXPIRE_MINUTES,
  SHOPBACK_EXPIRE_MINUTES: config?.CARTS?.SHOPBACK_EXPIRE_MINUTES ?? '60',
});

/** Changes of the key/value storage beside the slices, by action type. */
const valuesOf: Record<string, (action: AppAction, state: RootState, before: RootState) => Values> = {
  [HomeTypes.SET_IS_EXPRESS_MODE]: ({ isExpressMode }) => ({ HOME_IS_EXPRESS_MODE: Boolean(isExpressMode) }),
  [LoginTypes.CLEAR_USER_TOKEN_AND_PROFILE]: ({ data }, _state, before) => ({
    // Not the profile tells whether somebody was signed in: a change of market removes it.
    ...(before.user.user[data.baseSiteId] && !data.isUnfinished && withoutTraces(data.baseSiteId)),
    HOME_SHOW_GREETING_MSG: false,
    HOME_SHOW_CARD_MSG: true,
    PROFILE_NAME: '',
    PROFILE_EMAIL: '',
    PROFILE_MOBILE: '',
  }),
  // An area of one market does not exist in another.
  [StoreTypes.SET_REGION]: ({ region }, _state, before) =>
    before.store.region && before.store.region !== region ? { EXPRESS_DATA: '' } : {},
  [AppConfigTypes.GET_APP_CONFIG_LIST_SUCCESS]: () => ({ MYBAG_FIRST_LAUNCH: '' }),
  // Checkout counts from this time on how long the shopper's origin stays valid.
  [AppConfigTypes.GET_SERVER_TIME_SUCCESS]: ({ data }, state) =>
    data?.isSavetime ? { SAVED_SERVER_TIME: data.date, ...partnerMinutes(state.app.buConfigList[data.region]) } : {},
  // The link of a first visit is older than the market's configuration.
  [AppConfigTypes.GET_BU_CONFIG_SUCCESS]: ({ data }) => {
    const config = data?.[data.baseSiteId];
    return config ? partnerMinutes(config) : {};
  },
};

/** Writes them after the slices have changed, without waiting. Reducers stay free of side effects. */
export const storageMiddleware: Middleware<object, RootState> = (store) => (next) => (action) => {
  const before = store.getState();
  const result = next(action);
  const values = valuesOf[(action as AppAction).type]?.(action as AppAction, store.getState(), before) ?? {};
  for (const [key, value] of Object.entries(values)) {
    void LocalStorage.saveItem(key, value);
  }
  return result;
};
