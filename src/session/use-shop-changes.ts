import { useSyncExternalStore } from 'react';
import { I18n } from '@/config/language/i18n';
import { signInOf } from '@/store/login/sign-in-time';
import { memoize } from '@/store/memoize';
import type { RootState } from '@/store/root-reducer';
import { useAppSelector } from '@/store/use-app-selector';

/** Another object whenever one of these has changed. Renewed tokens are the same sign-in. */
const shopOf = memoize(
  ({ store, cart, app, appData, user }: RootState) => [
    store.region,
    store.language,
    store.baseStores?.loyaltyCardProductCode,
    cart.isExpressMode,
    app.buConfigList,
    app.translations,
    app.appMsgList,
    app.staticContentList,
    appData.configurationListWsDTO,
    signInOf(user.user[store.region]) === 'guest',
    user.userProfile[store.region],
  ],
  (...shop) => shop,
);

/**
 * Renders the component again when market, language, configuration or sign-in changes. For components that read them
 * with `marketFacts`, `MarketHelper`, `I18n`, `BuConfigFlags` or `MemberSession`, which do not subscribe to the store,
 * and that stay mounted meanwhile. For a single value, `useAppSelector(MemberSession.isLogin)` is enough.
 */
export function useShopChanges(): void {
  useAppSelector(shopOf);
  // The texts of another language arrive later than its name.
  useSyncExternalStore(I18n.followTexts, I18n.currentTexts);
}
