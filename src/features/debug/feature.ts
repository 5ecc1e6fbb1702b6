import { APP_ENVIRONMENT, EnvConstants } from '@/config/build/build-config';
import type { Feature } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';

const isForShoppers = EnvConstants.env.production.includes(APP_ENVIRONMENT);

const routes = {
  DebugView: () => import('./screens/DebugView'),
  CarouselTestPage: () => import('./screens/CarouselTestPage'),
  DeliverySelection: () => import('./screens/DeliverySelection'),
  CouponListPage: () => import('./screens/CouponListPage'),
  Gallery: () => import('@/ui/gallery/Gallery'),
};

const open = (route: string) => NavigationService.push(Object.hasOwn(routes, route) ? route : 'DebugView');

/** Screens for developers and for trials. Test builds open them by a link: `DEBUGVIEW`, `DEBUGVIEW/CarouselTestPage`. */
export const debug: Feature = {
  name: 'debug',
  routes,
  links: isForShoppers ? [] : [{ token: 'DEBUGVIEW', open }],
};
