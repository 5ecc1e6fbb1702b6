import type { LandingPageType } from '@/rules/content/landing-page-type';

export interface LandingPageParams {
  /** A brand, category or promotion code, or the path of a brand or supplier. */
  code?: string;
  landingPageType: LandingPageType;
  name?: string;
  title?: string;
  smalllogoUrl?: string;
}

declare module '@/navigation/routes' {
  interface Routes {
    LandingPage: LandingPageParams;
    // No screen uses these yet.
    LandingSamplePage: undefined;
  }
}
