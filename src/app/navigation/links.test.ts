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

test('a product link without a product opens nothing', async () => {
  expect(await follow('tolvary://tvyhk/PDP/')).toEqual({ isDeeplink: false });
  expect(push).not.toHaveBeenCalled();
});
