import { isProductionBuild } from '@/basics/is-production-build';
import { DeepLink } from '@/navigation/deep-link';
import { allLinks, allRoutes, type Feature, type LinkTarget } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import type { RouteEntry, RouteName } from '@/navigation/routes';

/** `DEBUGFORM/sampleForm?firstName=Mei` */
const formTrial = linkTo('DEBUGFORM', 'FormTrialPage', (formId, defaultValues) => ({ formId, defaultValues }));

/** `DEBUGVIEW`, and `DEBUGVIEW/CarouselTestPage` for any screen that needs no parameters. */
const debugView: LinkTarget = {
  token: 'DEBUGVIEW',
  open: (route) => NavigationService.pushNamed(route) || NavigationService.pushNamed('DebugView'),
};

/** Journeys in the browser visit every screen and link with them, for which a start of the app each would be slow. */
const appScreens = {
  names: () => Object.keys(allRoutes()),
  /** Shows a screen in place of all others: a home below it would go on working. */
  show: (name: RouteName) => NavigationService.reset({ index: 0, routes: [{ name, params: {} } as RouteEntry] }),
  closeAll: NavigationService.popToTop,
};
const appLinks = { tokens: () => allLinks().map(({ token }) => token), receive: DeepLink.receive };
if (!isProductionBuild() && typeof window !== 'undefined') Object.assign(window, { appScreens, appLinks });

/**
 * Screens for developers and for trials. Shoppers have none of them: web pages may open any route by its name, and the
 * request log shows what members send.
 */
export const debug: Feature = {
  name: 'debug',
  ...(!isProductionBuild() && {
    routes: {
      DebugView: () => import('./screens/DebugView'),
      CarouselTestPage: () => import('./screens/CarouselTestPage'),
      DeliverySelection: () => import('./screens/DeliverySelection'),
      CouponListPage: () => import('./screens/CouponListPage'),
      SamplePage: () => import('@/ui/gallery/SamplePage'),
      Gallery: () => import('@/ui/gallery/Gallery'),
      FormTrialPage: () => import('./screens/FormTrialPage'),
    },
    links: [debugView, formTrial],
  }),
};
