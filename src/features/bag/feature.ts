import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The bag and its related pages. */
export const bag: Feature = {
  name: 'bag',
  routes: {
    Cart: () => import('./screens/MyBagMain'),
    checkout_my_cart: () => import('./screens/MyBagMain'),
    MyBagEditPage: () => import('./screens/MyBagEditPage'),
    SaveForLater: () => import('./screens/SaveForLater'),
    ExpressToStandardBag: () => import('./screens/ExpressToStandardBag'),
    StandardToExpressBag: () => import('./screens/StandardToExpressBag'),
    MyBagYouMayAlsoLikeProductList: () => import('./screens/MyBagYouMayAlsoLikeProductList'),
    RedemptionOffer: () => import('./screens/RedemptionOffer'),
    MyBagFreeSample: () => import('./screens/MyBagFreeSample'),
  },
  links: [confirmedLink(linkTo('CART', 'Cart'))],
};
