import {
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
} from '@/navigation/fail-page-types';

/** The screen that follows the splash page. */
export interface Destination {
  route: string;
  params?: object;
}

/** What the start asks of the rest of the app. Each promise fails when there is no answer in time. */
export interface StartUpServices {
  /** False once another screen has taken the splash page's place: a refused request may open the fail page. */
  isInFront(): boolean;
  isOnline(): Promise<boolean | undefined>;
  isUnderMaintenance(): Promise<boolean>;
  /** Signs a member out who did not ask to stay signed in. Runs beside the start. */
  forgetMember(): void;
  loadAppConfig(): Promise<unknown>;
  hasAppConfig(): boolean;
  /** Comes back when the shopper is let in, however long that takes. */
  passWaitingRoom(): Promise<unknown>;
  loadBuConfig(): Promise<unknown>;
  hasBuConfig(): boolean;
  initialiseApp(): Promise<unknown>;
  loadBaseStores(): void;
  /** The page of terms that were never agreed to, if there are any. */
  findNewTerms(): Promise<Destination | undefined>;
}

const home: Destination = { route: 'Main' };
const failPage = (pageType: string): Destination => ({
  route: 'SplashFailPage',
  params: { pageType, isFromSplash: true },
});

/** Thrown when another screen is in front: the start ends without a word. */
class Overtaken extends Error {}

/**
 * All that happens between the first picture and the first screen, in order. Gives the screen to open,
 * or nothing when another one has come in between.
 */
export async function startUp(services: StartUpServices): Promise<Destination | undefined> {
  /** Waits for a step, and goes on only while the splash page is in front. */
  async function step<T>(work: Promise<T>): Promise<T> {
    try {
      return await work;
    } finally {
      // biome-ignore lint/correctness/noUnsafeFinally: whatever the step's outcome, it no longer counts
      if (!services.isInFront()) throw new Overtaken();
    }
  }
  /** What was stored by an earlier run serves when the load fails; without it the app cannot start. */
  async function refresh(load: Promise<unknown>, isThere: () => boolean): Promise<void> {
    const isLoaded = await step(load.then(() => true).catch(() => false));
    if (!isLoaded && !isThere()) throw new Error('Nothing loaded and nothing stored');
  }

  try {
    if (!(await step(services.isOnline()))) return failPage(SPLASH_FAIL_PAGE_TYPE_NO_NETWORK);
    if (await step(services.isUnderMaintenance())) return failPage(SPLASH_FAIL_PAGE_TYPE_MAINTENANCE);
    services.forgetMember();
    await refresh(services.loadAppConfig(), services.hasAppConfig);
    await step(services.passWaitingRoom());
    await refresh(services.loadBuConfig(), services.hasBuConfig);
    await step(services.initialiseApp());
    services.loadBaseStores();
    // Without an answer the shopper goes on; the next start asks again.
    return (await step(services.findNewTerms().catch(() => undefined))) ?? home;
  } catch (error) {
    return error instanceof Overtaken ? undefined : failPage(SPLASH_FAIL_PAGE_TYPE_API_ERROR);
  }
}
