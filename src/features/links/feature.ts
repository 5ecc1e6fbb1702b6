import { Dialogs } from '@/alerts/dialogs';
import { DateUtils } from '@/basics/date-utils';
import { confirmedLink } from '@/flows/confirmed-link';
import { openLinkCard } from '@/flows/link-card';
import { CategoryDeepLink } from '@/navigation/category-deep-link';
import type { Feature, LinkTarget } from '@/navigation/features';
import { type ForLink, linkTo } from '@/navigation/link-to';
import { NavigationService } from '@/navigation/navigation-service';
import { LandingPageType } from '@/rules/content/landing-page-type';

const product = (id: string, { variantCode, shareReviewComment }: Record<string, string>) =>
  id !== '' && {
    productCode: id,
    variantCode: variantCode ?? id.replace(/^BP_/, ''),
    ...(shareReviewComment === 'true' && { shareReviewComment: true }),
  };
const productList: ForLink<'GeneralProductListPage'> = (fullQuery, { redeemDigitalCoupon }) => ({
  fullQuery,
  isFromDeeplink: true,
  ...(redeemDigitalCoupon && { couponCode: redeemDigitalCoupon }),
});
const landing =
  (landingPageType: LandingPageType): ForLink<'LandingPage'> =>
  (code) => ({ ...(code && { code }), landingPageType });
/** The stores' services are announced with the promotions, but their page has a type of its own. */
const promotion: ForLink<'LandingPage'> = (code, options) =>
  landing(code === 'service-and-event' ? LandingPageType.StoreServices : LandingPageType.Promotion)(code, options);
const storeCoupon: ForLink<'promotion_coupoqrcode'> = (id) => /^\d+$/.test(id) && { couponId: Number(id) };
/** Links contain the start of a sale as a date or in milliseconds. */
const sale: ForLink<'FlashSale'> = (id) => ({
  ...(id && { linkData: /^\d+$/.test(id) ? id : String(DateUtils.convertISO8601ToTimestamp(id)) }),
});

const tabs: LinkTarget[] = [
  linkTo('HOME', 'Home', (homeTabName) => (homeTabName ? { homeTabName } : undefined)),
  linkTo('CATEGORY', 'Category'),
  linkTo('DISCOVER', 'Discover'),
  linkTo('CART', 'Cart'),
  linkTo('ACCOUNT', 'Account'),
];

/** Links that only open a screen. A feature whose links do more has them in its own feature.ts instead. */
const screens: LinkTarget[] = [
  linkTo('PDP', 'ProductDetailPage', product),
  linkTo('FLASHSALEPD', 'ProductDetailPage', product),
  linkTo('SEARCH', 'GeneralProductListPage', productList),
  linkTo('BRD', 'LandingPage', landing(LandingPageType.Brand)),
  linkTo('PMC', 'LandingPage', landing(LandingPageType.Promotion)),
  linkTo('PMLAND', 'LandingPage', promotion),
  linkTo('HPD', 'HotPromotionDetail', (id) => ({ id })),
  linkTo('PLPT', 'PlpPromotionPage', (promotionTagCodes) => ({ promotionTagCodes })),
  linkTo('FLASHSALE', 'FlashSale', sale),
  { ...linkTo('MCOUP', 'promotion_coupoqrcode', storeCoupon), isForMembers: true },
  linkTo('GRABCOUPON', 'GrabCouponPage'),
  linkTo('SKIN_ANALYZER', 'SkinAnalyzerPage'),
  linkTo('BEAUTY_PROFILE', 'GlowscanBeautyProfilePage', () => ({ fromDeeplink: true })),
  linkTo('TINTLY', 'ModifaceLandingPage'),
  linkTo('GO_GREEN_WEBVIEW', 'GoGreenWebView'),
  linkTo('LIVECHAT', 'live_chat'),
  { ...linkTo('INBOX', 'InboxPage'), isForMembers: true },
  linkTo('SETTING', 'My-account|Setting'),
];

/**
 * Waits for the tree. The landing page of an unknown category says that it is gone; a page in the web view continues by
 * itself.
 */
const toCategory: LinkTarget = {
  token: 'C',
  open: (code, _query, { isFromWebView }) =>
    new Promise((resolve) => {
      const onResult = (isFound: boolean) => {
        if (!isFound && !isFromWebView)
          NavigationService.push('LandingPage', { code, landingPageType: LandingPageType.Category });
        resolve(isFound || !isFromWebView);
      };
      const onFailure = () => {
        if (!isFromWebView) Dialogs.showLocalWithTitle('shell_loadFailed_title', 'shell_loadFailed_label_description');
        resolve(false);
      };
      CategoryDeepLink.categoryDeepLinkHandle(code, undefined, onResult, onFailure);
    }),
};

/** The links that lead to the app's screens. */
export const links: Feature = {
  name: 'links',
  links: [
    ...tabs.map(confirmedLink),
    ...screens,
    toCategory,
    { token: 'LINKCARD', open: openLinkCard, isForMembers: true },
  ],
};
