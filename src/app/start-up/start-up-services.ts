import { BuConfigFlags } from '@/config/bu-config-flags';
import { allRoutes } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { QueueItGate } from '@/network/queue-it-gate';
import { NetworkStatus } from '@/platform/connectivity';
import { MemberSession } from '@/session/member-session';
import { AppConfigActions } from '@/store/app-config/actions';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { store } from '../store';
import { AppStatusTypes, setAppStatus } from './app-status';
import type { StartUpServices } from './start-up';
import { areTermsNew, type TermsRecord } from './terms';

/** No step of the start keeps the shopper waiting longer than this. */
const longestWait = 30_000;

// biome-ignore lint/suspicious/noExplicitAny: each request names its own result
type Answer = (value?: any) => void;

/** Opens the shop. From now on maintenance interrupts a visit instead of the start. */
export function goToMain(): void {
  setAppStatus(AppStatusTypes.available);
  NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });
}

/** Dispatches a request that answers by callbacks. */
function ask<Result>(request: (onSuccess: Answer, onFailure: Answer) => AppAction): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), longestWait);
    const end = (answer: Answer) => (value?: unknown) => {
      clearTimeout(timer);
      answer(value);
    };
    store.dispatch(request(end(resolve), end(reject)));
  });
}

function forgetMember(): void {
  const { user, store: market } = store.getState();
  const baseSiteId = market.region;
  if (!user.user || !MemberSession.isLogin() || !baseSiteId || user.rememberMe) return;
  const clear = () => {
    store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
    store.dispatch(CartActions.createCart({ toMergeCartGuid: '', oldCartId: '', fields: 'DEFAULT' }));
  };
  // A failed logout leaves the member signed in; the next start tries again.
  const ignore = () => undefined;
  const logOut = () => store.dispatch(LoginActions.deleteLogout({ baseSiteId, fields: 'DEFAULT' }, clear, ignore));
  store.dispatch(LoginActions.customerLogoutApi({}, logOut, ignore));
}

function hasBuConfig(): boolean {
  const { app, store: market } = store.getState();
  return !!app.buConfigList[market.region ?? ''];
}

/** The start of the real app: every step is an action whose service answers by callbacks. */
export const startUpServices: StartUpServices = {
  // The first steps are taken before the navigator can tell.
  isInFront: () => (NavigationService.currentRouteName() ?? 'SplashPage') === 'SplashPage',
  isOnline: NetworkStatus.checkConnectivity,
  async isUnderMaintenance() {
    BuConfigFlags.getUserAgent();
    const info = await ask<{ isMaintenance?: boolean }>(AppConfigActions.getMaintenanceInfo);
    return info?.isMaintenance === true;
  },
  forgetMember,
  loadAppConfig: () => ask((onSuccess, onFailure) => AppConfigActions.getAppConfigList({}, onSuccess, onFailure)),
  hasAppConfig: () => store.getState().app.appConfigList.length > 0,
  async passWaitingRoom() {
    await QueueItGate.setQueueItEnabledByAPI();
    await new Promise<unknown>((resolve) => QueueItGate.runQueueITBeforeHand(true, 'start', resolve));
  },
  async loadBuConfig() {
    await ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure }));
    if (!hasBuConfig()) throw new Error('An answer without the market');
  },
  hasBuConfig,
  initialiseApp: () =>
    ask((onSuccess, onFailure) =>
      AppConfigActions.appInit({ isChangingStore: false, isSkipBuConfig: true, onSuccess, onFailure }),
    ),
  loadBaseStores: () => store.dispatch(StoreActions.fetchBaseStores()),
  async findNewTerms() {
    const reply = await ask<{ data?: TermsRecord }>(AppConfigActions.getBuTermsAgreement);
    if (!allRoutes().TermsAgreement || !areTermsNew(reply?.data, store.getState().app)) return undefined;
    return { route: 'TermsAgreement', params: { data: reply.data, callback: goToMain } };
  },
};
