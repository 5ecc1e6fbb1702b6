import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { frameAddress, playerPage } from '@/ui/video/page-source';
import { getYouTubeVideoId } from '@/ui/video/youtube';
import { BrandLandingProductCarousel } from '../brand/product-blocks';
import { BannerCarousel } from '../pieces/BannerCarousel';
import { shopAllOf } from './shop-all';

jest.mock('@/ui/layout/CardStack', () => ({
  CardStack: ({ items, renderCard }: { items: object[]; renderCard: (item?: object) => ReactNode }) =>
    renderCard(items[0]),
}));

const link = { name: 'All', linkName: 'All offers', url: '/offers' };
const crumbs = [
  { name: 'A', categoryCode: 'a', isKeySearch: true },
  { name: 'B', categoryCode: 'b' },
];
test.each([
  [{ template: 'r7BrandLanding', brandDetail: { name: '$& Co', brandUrl: '/b/1' } }, 'Shop all $& Co', '/b/1'],
  [{ template: 'CategoryLanding', breadcrumbs: crumbs }, 'Shop all A', '/c/b'],
  [{ template: 'CategoryLanding' }, 'All', undefined],
  [{ template: 'PromotionLanding' }, 'All offers', '/offers'],
])('the shop-all link of %j reads "%s"', (page, title, target) => {
  jest.spyOn(I18n, 'translate').mockReturnValueOnce('Shop all {R1}');
  expect(shopAllOf(link, page)).toMatchObject({ title, target });
  jest.restoreAllMocks();
});

test("a brand's product opens in the selected colour", () => {
  const push = jest.spyOn(NavigationService, 'push');
  const store = recordingStore();
  render(
    <Provider store={store}>
      <BrandLandingProductCarousel productCodes="BP_1" />
    </Provider>,
  );
  const ovraColorVariantProductData = [{ productCode: '1' }, { productCode: 'BP_2' }];
  const products = [{ code: 'BP_1', name: 'Lipstick', ovraColorVariantProductData }];
  act(() => store.last('SEARCH_PRODUCT_LIST').searchProductListSuccess({ products }));
  fireEvent.press(screen.getByRole('radio', { checked: false }));
  fireEvent.press(screen.getByText('Lipstick'));
  expect(push).toHaveBeenCalledWith('ProductDetailPage', { productCode: 'BP_2', variantCode: '2' });
});

test('a carousel shows the number of its banners, and its target takes precedence over the link', () => {
  const follow = jest.spyOn(DeepLink, 'follow');
  render(<BannerCarousel data={[{ title: 'Sale', ladingTarget: 'first', urlLink: 'second' }, {}, {}]} />);
  expect(screen.getByText('/3')).toBeTruthy();
  fireEvent.press(screen.getByRole('link', { name: 'Sale' }));
  expect(follow).toHaveBeenCalledWith('first');
});

test("content cannot inject markup into a video's frame", () => {
  expect(frameAddress('javascript:alert(1)')).toBeUndefined();
  expect(playerPage('https://a.test/"><script>')).toContain('src="https://a.test/&quot;&gt;&lt;script&gt;"');
});

test.each(['https://www.youtube.com/embed/abc?rel=0', 'https://www.youtube-nocookie.com/embed/abc'])(
  'the video of %s',
  (address) => expect(getYouTubeVideoId(address)).toBe('abc'),
);
