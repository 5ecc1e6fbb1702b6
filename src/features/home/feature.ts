import { I18n } from '@/config/language/i18n';
import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import { HomeModuleRegistry } from './modules';

const loadHome = () => import('./screens/Home');

/** Offers the coupon in a pop-up. */
function offerCoupon(redeemCouponId: string) {
  if (!redeemCouponId) return false;
  const text = (part: string) => I18n.translate(`home_couponpopup_${part}_link`);
  const data = { title: text('title'), description: text('label'), buttonText: text('button') };
  return NavigationService.push('HomeAdPopupPage', { data, showRedeemPopup: true, redeemCouponId });
}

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
    confirmedLink(linkTo('HOME', 'Home', (homeTabName) => (homeTabName ? { homeTabName } : undefined))),
    { token: 'REMCOUP', open: offerCoupon },
  ],
  // The shop opens with the home: its code is loaded while the start waits for the backends.
  init: () => {
    loadHome().catch(() => undefined);
  },
};
