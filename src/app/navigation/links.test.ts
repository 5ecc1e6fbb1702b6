import { fakeStore } from '@test/fake-store';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { features } from '@/features';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { DeepLink } from '@/navigation/deep-link';
import { registerFeatures } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';

const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => undefined);

beforeEach(() => {
  push.mockClear();
  registerFeatures(features);
  DeepLink.deepLinkInitStore(fakeStore({ store: { region: 'tvyhk' }, app: {} }));
});

const follow = (link: string) => DeepLink.follow(link);

/** A link that one shopper has shared and another has copied. */
const shared = (type: string, id: string) =>
  ClipboardDeepLink.convertDeeplinkFormat(BuConfigFlags.getMShareDomain(type, id));

const product = { productCode: 'BP_7', variantCode: '7' };

test.each([
  ['PDP', 'BP_7', 'ProductDetailPage', product],
  ['PDP', 'BP_7?shareReviewComment=true', 'ProductDetailPage', { ...product, shareReviewComment: true }],
  ['BRD', '/all-brands/b/77/lumiere', 'LandingPage', { code: '/all-brands/b/77/lumiere', landingPageType: 'Brand' }],
  ['FLASHSALE', '1750000000000', 'FlashSale', { linkData: '1750000000000' }],
])('what is shared as %s %s comes back to %s', async (type, id, route, params) => {
  await follow(shared(type, id));
  expect(push.mock.calls).toEqual([[route, params]]);
});

test.each([
  ['tolvary://PMLAND/sun', 'LandingPage', { code: 'sun', landingPageType: 'Promotion' }],
  [
    'tolvary://PMLAND/service-and-event',
    'LandingPage',
    { code: 'service-and-event', landingPageType: 'StoreServices' },
  ],
  ['tolvary://FLASHSALE/2025-06-15T15:06:40Z', 'FlashSale', { linkData: '1750000000000' }],
  [
    '/search?q=:bestSeller&redeemDigitalCoupon=FREESHIP',
    'GeneralProductListPage',
    { fullQuery: ':bestSeller', couponCode: 'FREESHIP', isFromDeeplink: true },
  ],
])('%s opens %s', async (link, route, params) => {
  await follow(link);
  expect(push.mock.calls).toEqual([[route, params]]);
});

test.each([
  ['PDP/BP_7快來買', 'ProductDetailPage', product],
  ['PDP/BP_7%EF%BC%89', 'ProductDetailPage', product],
  ['/PDP//BP_7/#:~:text=50%25%20off', 'ProductDetailPage', product],
  ['PDP/BP_7&utm_source=line', 'ProductDetailPage', product],
  ['app/share/?type=PDP&amp;refVal=BP_7).&amp;utm_source=mail', 'ProductDetailPage', product],
  ['app/share?type=FLASHSALE&refVal=1750000000000。', 'FlashSale', { linkData: '1750000000000' }],
  ['app/share?type=HPD&refVal=12」', 'HotPromotionDetail', { id: '12' }],
  ['promo-sun&fbclid=1', 'LandingPage', { code: 'promo-sun', landingPageType: 'Promotion' }],
  ['INAPPURL/?url=https://a.example/x&fbclid=1', 'Webview', { url: 'https://a.example/x?fbclid=1' }],
  // This is how it was written.
  ['SEARCH/#glow', 'GeneralProductListPage', { fullQuery: '#glow', isFromDeeplink: true }],
])('%s, as a messenger, mailer or browser delivers it, opens %s', async (path, route, params) => {
  await follow(`tolvary://tvyhk/${path}`);
  expect(push.mock.calls).toEqual([[route, params]]);
});

test('a product link without a product opens nothing', async () => {
  expect(await follow('tolvary://tvyhk/PDP/')).toEqual({ isDeeplink: false });
  expect(push).not.toHaveBeenCalled();
});
