import { FAScreenNameNPageTypes } from './fa-screen-name-n-page-types';
import { UxcamEventName } from './uxcam-event-name';

/** The names of routes in recordings. The checkout's depends on the delivery method. */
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
  /** Screens that may be recorded. Never pages with passwords, cards or codes, such as the payment gateway's. */
  allowRecordScreenList: Object.keys(screenNameMap),
};
