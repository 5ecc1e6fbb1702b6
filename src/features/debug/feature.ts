import { APP_ENVIRONMENT, EnvConstants } from '@/config/build/build-config';
import type { Feature, LinkTarget } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';

/** `DEBUGFORM/sampleForm?firstName=Mei` */
const formTrial = linkTo('DEBUGFORM', 'FormTrialPage', (formId, defaultValues) => ({ formId, defaultValues }));

/** `DEBUGVIEW`, and `DEBUGVIEW/CarouselTestPage` for any screen that needs no parameters. */
const debugView: LinkTarget = {
  token: 'DEBUGVIEW',
  open: (route) => NavigationService.pushNamed(route) || NavigationService.pushNamed('DebugView'),
};

/** Screens for developers and for trials. Shoppers' builds have none of them: the log holds what they sent. */
export const debug: Feature = {
  name: 'debug',
  ...(!EnvConstants.env.production.includes(APP_ENVIRONMENT) && {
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
