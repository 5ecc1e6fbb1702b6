import { FAScreenNameNPageTypes } from './fa-screen-name-n-page-types';
import { UxcamEventName } from './uxcam-event-name';

/** Routes by the names that recordings show. The checkout's follows the way of delivery. */
const screenNameMap: Partial<Record<string, string>> = {
  Home: 'Home',
  Category: 'Categories',
  Discover: 'Discover',
  Cart: 'My Bag',
  [FAScreenNameNPageTypes.checkout_my_cart]: 'My Bag',
  [FAScreenNameNPageTypes.search]: 'Search',
  GeneralProductListPage: 'Product List',
  ProductDetailPage: 'Product Detail',
  LandingPage: 'Landing Page',
  CheckoutMain: UxcamEventName.CHECKOUT_SUMMARY_HD,
  CheckoutThankyou: UxcamEventName.ORDER_CONFIRMATION,
};

export const UxcamScreenMap = {
  screenNameMap,
  /** Where recording runs. Never on pages that take passwords, cards or codes: so not on the payment gateway's. */
  allowRecordScreenList: Object.keys(screenNameMap),
};
