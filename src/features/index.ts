import type { Feature } from '@/navigation/features';
import { account } from './account/feature';
import { addressBook } from './address-book/feature';
import { appReview } from './app-review/feature';
import { bag } from './bag/feature';
import { category } from './category/feature';
import { checkout } from './checkout/feature';
import { content } from './content/feature';
import { debug } from './debug/feature';
import { delivery } from './delivery/feature';
import { home } from './home/feature';
import { links } from './links/feature';
import { login } from './login/feature';
import { loyalty } from './loyalty/feature';
import { market } from './market/feature';
import { orders } from './orders/feature';
import { payment } from './payment/feature';
import { productDetail } from './product-detail/feature';
import { productLists } from './product-lists/feature';
import { promotions } from './promotions/feature';
import { registration } from './registration/feature';
import { reviews } from './reviews/feature';
import { search } from './search/feature';
import { storeLocator } from './store-locator/feature';
import { wallet } from './wallet/feature';
import { webPage } from './web-page/feature';
import { welcome } from './welcome/feature';
import { wishList } from './wish-list/feature';

/** All features of the app: one line each. */
export const features: Feature[] = [
  account,
  addressBook,
  appReview,
  bag,
  category,
  checkout,
  content,
  delivery,
  home,
  login,
  loyalty,
  market,
  orders,
  payment,
  productDetail,
  productLists,
  reviews,
  promotions,
  registration,
  search,
  storeLocator,
  wallet,
  webPage,
  welcome,
  wishList,
  debug,
  links,
];
