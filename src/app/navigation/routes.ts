import type { HomeParams } from '@/features/home/routes';
import type { TabName } from '@/navigation/tabs';
import type { UpdateSource } from '../start-up/fail-page/update-app';

export interface FailPageParams extends UpdateSource {
  /** One of navigation/fail-page-types. */
  pageType: string;
  isFromSplash?: boolean;
  /** The version that the page offers, and that the shopper may decline. */
  optionalVersion?: string;
  /** The shopper has pressed something: declining leads back to that page, which need not be the home. */
  leadsBack?: boolean;
}

declare module '@/navigation/routes' {
  interface Routes {
    SplashPage: undefined;
    SplashFailPage: FailPageParams;
    /** The tabs. `screen` is the one in front; the rest goes to the home. */
    Main: (HomeParams & { screen?: TabName }) | undefined;
  }
}
