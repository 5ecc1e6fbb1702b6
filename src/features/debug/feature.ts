import type { Feature } from '@/navigation/features';

/** Screens for developers and for trials. */
export const debug: Feature = {
  name: 'debug',
  routes: {
    DebugView: () => import('./screens/DebugView'),
    CarouselTestPage: () => import('./screens/CarouselTestPage'),
    DeliverySelection: () => import('./screens/DeliverySelection'),
    CouponListPage: () => import('./screens/CouponListPage'),
  },
};
