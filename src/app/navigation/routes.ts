import type { HomeParams } from '@/features/home/routes';
import type { TabName } from '@/navigation/tabs';
import type { UpdateSource } from '../start-up/fail-page/update-app';

export interface FailPageParams extends UpdateSource {
  /** One of navigation/fail-page-types. */
  pageType: string;
  isFromSplash?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    /** `isUpdateDeclined`: the shopper comes back from an update that they can do without. */
    SplashPage: { isUpdateDeclined?: boolean } | undefined;
    SplashFailPage: FailPageParams;
    /** The tabs. `screen` is the one in front; the rest goes to the home. */
    Main: (HomeParams & { screen?: TabName }) | undefined;
  }
}
