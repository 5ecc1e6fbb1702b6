import type { HomeModuleConfig } from '@/records/home-layout';
import type { Call } from '../call';
import { brands as allBrands } from '../shop/brands';
import { mainCategories } from '../shop/categories';
import type { Text } from '../shop/languages';
import { flashSessions } from '../shop/prices';
import { products } from '../shop/products';
import { type Campaign, campaigns } from './campaigns';
import { shortcuts, words } from './home-texts';
import { banners, picture, target, texts } from './layout';

const day = 86_400_000;

export const module = (
  id: string,
  config: object = {},
  more: Pick<HomeModuleConfig, 'tvyComponentId' | 'insiderKeyType'> = {},
): HomeModuleConfig => ({ id, config: { ...config }, ...more });

/** Large banners to swipe through. */
export function mainBanners(call: Call, shown: Campaign[] = campaigns, pictureHeight?: number): HomeModuleConfig {
  const now = call.shop.now().getTime();
  const itemList = shown.map(({ code, path, id, title, line }, rowId) => ({
    uri: banners(call, code, title, line, pictureHeight),
    targetConfig: { ...target(call, path, id), rowId, name: code },
    startDate: new Date(now - 3 * day).toISOString(),
    endDate: new Date(now + 11 * day).toISOString(),
    showCountdown: rowId === 0,
  }));
  return module('imageModule', { itemList, height: 172 }, { tvyComponentId: 'homepageMainBannerModule' });
}

/** Smaller ones, stacked like cards. */
export const slideBanners = (call: Call) =>
  module(
    'imageModule',
    { ...mainBanners(call, campaigns.slice(1), 461).config, height: 130 },
    {
      tvyComponentId: 'homepageSlideBannerSetModule',
    },
  );

/** The banners that the commerce backend keeps for members. */
export const commerceBanners = () => module('hybrisHomePageModule', { enableTMP: true, height: 172 });

export const quickLinks = (call: Call) =>
  module('navigationModule', {
    itemList: shortcuts.map(({ path, icon, name }) => ({
      uri: picture(call, `icons/${icon}`),
      text: texts(call, name),
      targetConfig: target(call, path),
    })),
  });

export const announcements = (call: Call) =>
  module('textNavModule', {
    itemList: [
      { text: texts(call, words('delivery')), targetConfig: target(call, 'PMLAND', 'promo-delivery') },
      { text: texts(call, words('pharmacist')), targetConfig: target(call, 'LIVECHAT') },
    ],
  });

export function flashSales(call: Call): HomeModuleConfig {
  const sessions = flashSessions(call.shop.now());
  const ovraFlashSales = (['running', 'coming'] as const).map((state) => ({
    startDate: sessions[state].startDate,
    endDate: sessions[state].endDate,
    products: products.filter(({ flashSale }) => flashSale === state).map(({ code }) => code),
  }));
  return module('flashSalesModule', { ovraFlashSales, targetConfig: target(call, 'FLASHSALE') });
}

/** Heights of the pictures of each arrangement, where they are 800 wide. */
const gridPictures = { '1left2right': [979, 460, 460], '1up2down': [240, 400, 400], '1rowList': [533] };

/** Campaigns side by side. The arrangement says how many there are room for. */
export const offersGrid = (call: Call, name: keyof typeof gridPictures, height = 200) =>
  module('magicModule', {
    name,
    height,
    itemSpace: 8,
    radius: 8,
    itemList: (name === '1rowList' ? campaigns : campaigns.slice(1, 4)).map(({ code, path, id, title, line }, at) => ({
      uri: banners(call, `${code}-tile`, title, line, gridPictures[name][at] ?? gridPictures[name][0]),
      targetConfig: target(call, path, id),
    })),
  });

export const categoryTiles = (call: Call) =>
  module('posterModule', {
    radius: 10,
    itemList: mainCategories.map(({ code, name }) => ({
      goods: { url: `${call.origin}/medias/categories/${code}.svg` },
      classify: { ...target(call, 'C', code), categoryName: texts(call, name) },
    })),
  });

/** A list of products by a search: a sort, and maybe a category. */
const productTab = (call: Call, title: Text, sort: string, category?: string) => ({
  title: texts(call, title),
  queryString: category ? `:${sort}:category:${category}` : `:${sort}`,
});

export const productStrip = (call: Call, category?: string) =>
  module('horizonalProductModule', {
    itemList: [
      productTab(call, words('bestSellers'), 'bestSeller', category),
      productTab(call, words('newIn'), 'newest', category),
      { ...productTab(call, words('forMembers'), 'topRated', category), showCrown: 1 },
    ],
  });

export const recommendations = (insiderKeyType: string) =>
  module('insiderProductModule', {}, { tvyComponentId: 'InsiderProductModule', insiderKeyType });

export const lovedBrands = (call: Call) =>
  module('mostFavouritedBrandModule', {
    dataSource: 'O2AI',
    title: texts(call, words('brands')),
    btnText: texts(call, words('allBrands')),
    description: texts(call, words('brandsLine')),
  });

export const makeupBrands = (call: Call) =>
  module('makeupBrandModule', {
    title: texts(call, words('makeupBrands')),
    description: texts(call, words('makeupLine')),
    itemList: allBrands
      .filter(({ departments }) => departments.includes('makeup'))
      .map(({ code, name }) => ({
        uri: banners(call, `brand-${code}`, [name, name, name, name, name], words('newIn'), 800),
        title: texts(call, [name, name, name, name, name]),
        targetConfig: { path: 'BRD', id: code },
      })),
  });

/** The list that a page ends in. */
export const productList = (call: Call, category?: string) =>
  module('verticalProductModule', {
    itemList: [
      productTab(call, words('forYou'), 'mostRelevant', category),
      productTab(call, words('onOffer'), 'price-asc', category),
      productTab(call, words('topRated'), 'topRated', category),
    ],
  });
