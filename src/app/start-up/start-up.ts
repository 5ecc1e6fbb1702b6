import {
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
} from '@/navigation/fail-page-types';
import type { ParamsField, RouteName } from '@/navigation/routes';
import type { Span } from '@/platform/crash-service';

/** The screen that follows the splash page. */
export type Destination = { [Name in RouteName]: { route: Name } & ParamsField<Name> }[RouteName];

/** What the start-up sequence needs from the rest of the app. Each promise rejects when there is no answer in time. */
export interface StartUpServices {
  /** False once another screen has replaced the splash page: a refused request may open the fail page. */
  isInFront(): boolean;
  /** Measures the start. The crash service's reports know its steps by these names. */
  trace: Span;
  isOnline(): Promise<boolean | undefined>;
  isUnderMaintenance(): Promise<boolean>;
  /** Signs out a member who did not ask to stay signed in. Not awaited. */
  forgetMember(): void;
  /** What a first-time shopper sees first; undefined for everybody else. */
  firstLaunch(): Promise<'market choice' | 'welcome pages' | undefined>;
  loadAppConfig(): Promise<unknown>;
  hasAppConfig(): boolean;
  /** The page that asks for a newer version of the app. */
  findUpdate(): Promise<Destination | undefined>;
  /** Resolves when the shopper is let in, however long that takes. */
  passWaitingRoom(trace: Span): Promise<unknown>;
  loadBuConfig(): Promise<unknown>;
  hasBuConfig(): boolean;
  initialiseApp(span: Span): Promise<unknown>;
  loadBaseStores(): void;
  prepareWelcome(): Promise<Destination>;
  /** The page of terms that the shopper has not agreed to yet, if there are any. */
  findNewTerms(): Promise<Destination | undefined>;
}

const home: Destination = { route: 'Main' };
const failPage = (pageType: string): Destination => ({
  route: 'SplashFailPage',
  params: { pageType, isFromSplash: true },
});

/** Thrown when another screen is in front: the start then ends silently. */
class Overtaken extends Error {}

/**
 * Everything that happens between the splash picture and the first screen, in order. Resolves with the screen to open,
 * or with nothing when another one came in between.
 */
export async function startUp(services: StartUpServices): Promise<Destination | undefined> {
  /** Runs a step, and continues only while the splash page is in front. */
  async function step<T>(name: string, work: (span: Span) => Promise<T>): Promise<T> {
    const span = services.trace.startChild(name);
    try {
      return await work(span);
    } finally {
      span.finish();
      // biome-ignore lint/correctness/noUnsafeFinally: whatever the step's outcome, it no longer counts
      if (!services.isInFront()) throw new Overtaken();
    }
  }
  /** When the load fails, the data stored by an earlier run is used; without any the app cannot start. */
  async function refresh(name: string, load: () => Promise<unknown>, isThere: () => boolean): Promise<void> {
    const isLoaded = await step(name, () =>
      load().then(
        () => true,
        () => false,
      ),
    );
    if (!isLoaded && !isThere()) throw new Error('Nothing loaded and nothing stored');
  }

  try {
    if (!(await step('_checkNetwork', services.isOnline))) return failPage(SPLASH_FAIL_PAGE_TYPE_NO_NETWORK);
    if (await step('getMaintenanceInfo', services.isUnderMaintenance)) {
      return failPage(SPLASH_FAIL_PAGE_TYPE_MAINTENANCE);
    }
    const firstLaunch = await step('_onGetMaintenanceInfoSuccess', () => {
      services.forgetMember();
      return services.firstLaunch();
    });
    // The market choice loads what the chosen market needs.
    if (firstLaunch === 'market choice') return { route: 'RegionConfirm', params: { skipBuConfig: false } };
    await refresh('getAppConfigList', services.loadAppConfig, services.hasAppConfig);
    const update = await step('_onGetAppConfigListSuccess', async () => {
      const page = await step('_checkForceUpdate', services.findUpdate);
      if (!page) await services.passWaitingRoom(services.trace);
      return page;
    });
    if (update) return update;
    await refresh('getBuConfig', services.loadBuConfig, services.hasBuConfig);
    await step('appInit', services.initialiseApp);
    services.loadBaseStores();
    if (firstLaunch) return await step('fetchBaseSites', services.prepareWelcome);
    // Without an answer the start continues; the next one asks again.
    return (await step('getBuTermsAgreement', () => services.findNewTerms().catch(() => undefined))) ?? home;
  } catch (error) {
    return error instanceof Overtaken ? undefined : failPage(SPLASH_FAIL_PAGE_TYPE_API_ERROR);
  }
}
