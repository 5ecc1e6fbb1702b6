import { APP_ENVIRONMENT, EnvConstants } from '@/config/build/build-config';
import type { Feature, Screens } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';

const isForShoppers = EnvConstants.env.production.includes(APP_ENVIRONMENT);

const routes: Screens = {
  DebugView: () => import('./screens/DebugView'),
  CarouselTestPage: () => import('./screens/CarouselTestPage'),
  DeliverySelection: () => import('./screens/DeliverySelection'),
  CouponListPage: () => import('./screens/CouponListPage'),
  SamplePage: () => import('@/ui/gallery/SamplePage'),
  Gallery: () => import('@/ui/gallery/Gallery'),
};

const open = (route: string) => NavigationService.pushNamed(Object.hasOwn(routes, route) ? route : 'DebugView');

/** `DEBUGFORM/sampleForm?firstName=Mei` */
const formTrial = linkTo('DEBUGFORM', 'FormTrialPage', (formId, defaultValues) => ({ formId, defaultValues }));

/** Screens for developers and for trials. Test builds open them by a link: `DEBUGVIEW`, `DEBUGVIEW/CarouselTestPage`. */
export const debug: Feature = {
  name: 'debug',
  routes: isForShoppers ? routes : { ...routes, FormTrialPage: () => import('./screens/FormTrialPage') },
  links: isForShoppers ? [] : [{ token: 'DEBUGVIEW', open }, formTrial],
};
