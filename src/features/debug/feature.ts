import { APP_ENVIRONMENT, EnvConstants } from '@/config/build-config';
import type { Feature } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';

const isForShoppers = EnvConstants.env.production.includes(APP_ENVIRONMENT);

/** Screens for developers and for trials. Test builds open the log by a link. */
export const debug: Feature = {
  name: 'debug',
  routes: {
    DebugView: () => import('./screens/DebugView'),
    CarouselTestPage: () => import('./screens/CarouselTestPage'),
    DeliverySelection: () => import('./screens/DeliverySelection'),
    CouponListPage: () => import('./screens/CouponListPage'),
  },
  links: isForShoppers ? [] : [{ token: 'DEBUGVIEW', open: () => NavigationService.push('DebugView') }],
};
