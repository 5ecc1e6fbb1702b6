import type { Feature } from '@/navigation/features';
import { HomeModuleRegistry } from './modules';

const loadHome = () => import('./screens/Home');

/** The first tab: a page that the shop's editors lay out from modules. */
export const home: Feature = {
  name: 'home',
  routes: {
    Home: loadHome,
    HomeAdPopupPage: () => import('./screens/HomeAdPopupPage'),
    HomeTutorialPage: () => import('./screens/HomeTutorialPage'),
  },
  overlays: ['HomeAdPopupPage', 'HomeTutorialPage'],
  modules: { home: HomeModuleRegistry },
  links: [
    {
      token: 'REMCOUP',
      isForMembers: true,
      open: async (couponId) => couponId !== '' && (await import('./pop-ups/CouponPopup')).redeemAndTell(couponId),
    },
  ],
  // The shop opens with the home: its code is loaded while the start waits for the backends.
  initStore: () => {
    loadHome().catch(() => undefined);
  },
};
