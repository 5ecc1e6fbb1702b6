import { DateUtils } from '@/basics/date-utils';
import { CategoryDeepLink } from '@/navigation/category-deep-link';
import type { Feature, LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { openLinkCard } from './link-card';

type Parameters = Record<string, unknown>;
/** What a screen is given for the id of the link. */
type ForId = (id: string, query: Record<string, string>) => Parameters;

const product: ForId = (id, { variantCode, shareReviewComment }) => ({
  productCode: id,
  variantCode: variantCode ?? id.replace(/^BP_/, ''),
  ...(shareReviewComment === 'true' && { shareReviewComment: true }),
});
const productList: ForId = (fullQuery, { redeemDigitalCoupon }) => ({
  fullQuery,
  isFromDeeplink: true,
  ...(redeemDigitalCoupon && { couponCode: redeemDigitalCoupon }),
});
const landing =
  (landingPageType: LandingPageType): ForId =>
  (code) => ({ ...(code && { code }), landingPageType });
/** Links give the start of a sale as a date or in milliseconds. */
const sale: ForId = (id) => ({
  ...(id && { linkData: /^\d+$/.test(id) ? id : String(DateUtils.convertISO8601ToTimestamp(id)) }),
});

/** Links that open a screen. A feature whose links do more has them in its own feature.ts; those count first. */
const screens: [token: string, route: string, forId?: ForId][] = [
  ['HOME', 'Home'],
  ['CATEGORY', 'Category'],
  ['DISCOVER', 'Discover'],
  ['CART', 'Cart'],
  ['ACCOUNT', 'Account'],
  ['PDP', 'ProductDetailPage', product],
  ['FLASHSALEPD', 'ProductDetailPage', product],
  ['SEARCH', 'GeneralProductListPage', productList],
  ['BRD', 'LandingPage', landing(LandingPageType.Brand)],
  ['PMC', 'LandingPage', landing(LandingPageType.Promotion)],
  ['PMLAND', 'LandingPage', landing(LandingPageType.Promotion)],
  ['HPD', 'HotPromotionDetail', (id) => ({ id })],
  ['PLPT', 'PlpPromotionPage', (promotionTagCodes) => ({ promotionTagCodes })],
  ['FLASHSALE', 'FlashSale', sale],
  ['MCOUP', 'CouponDetailPage', (code) => ({ code })],
  ['GRABCOUPON', 'GrabCouponPage'],
  ['REDEMPTIONMAIN', 'RedemptionCentreHome'],
  ['REDEMPTIONREWARDS', 'MyRewards'],
  ['REDEMPTIONPD', 'RedemptionCentreDetail', product],
  ['SKIN_ANALYZER', 'SkinAnalyzerPage'],
  ['BEAUTY_PROFILE', 'GlowscanBeautyProfilePage', () => ({ fromDeeplink: true })],
  ['TINTLY', 'ModifaceLandingPage'],
  ['LIVESTREAM', 'LiveStreamList'],
  ['GO_GREEN_WEBVIEW', 'GoGreenWebView'],
  ['STORELOCATOR', 'store_locator'],
  ['LIVECHAT', 'live_chat'],
  ['INBOX', 'InboxPage'],
  ['SETTING', 'My-account|Setting'],
  ['REGI', 'JoinNow'],
  ['LOGIN', 'Login', (screenName) => ({ screenName })],
  ['SIGNUP', 'Registers', (screenName) => ({ screenName })],
];

const isTab = (route: string) => ['Home', 'Category', 'Discover', 'Cart', 'Account'].includes(route);

const toScreen = ([token, route, forId]: (typeof screens)[number]): LinkTarget => ({
  token,
  open(id, query, { options, title, isBpFloatingButton }) {
    if (forId === product && !id) return false;
    if (isTab(route)) return NavigationService.navigate(route, options);
    // A product that is pressed on another product's page lies over it: the way back leads there.
    return NavigationService.push(route, {
      ...forId?.(id, query),
      ...(title && { title }),
      ...(isBpFloatingButton && { isBpFloatingButton }),
      ...options,
    });
  },
});

/** Waits for the tree: a page in the web view goes on by itself when the shop has no such category. */
const toCategory: LinkTarget = {
  token: 'C',
  open: (code) =>
    new Promise((resolve) => {
      CategoryDeepLink.categoryDeepLinkHandle(code, undefined, resolve, () => resolve(false));
    }),
};

/** The links that lead to the app's screens. */
export const links: Feature = {
  name: 'links',
  links: [...screens.map(toScreen), toCategory, { token: 'LINKCARD', open: openLinkCard }],
};
