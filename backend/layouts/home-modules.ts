import type { HomeModuleConfig } from '@/records/home-layout';
import type { Call } from '../call';
import { flashSaleRecords } from '../calls/rewards/flash-sales';
import { brands as allBrands } from '../shop/brands';
import { mainCategories } from '../shop/categories';
import { asText, type Text } from '../shop/languages';
import { type Campaign, campaigns } from './campaigns';
import { liveMarkets } from './discover';
import { shortcuts, words } from './home-texts';
import { banners, picture, target, texts } from './layout';

const day = 86_400_000;

export const module = (
  id: string,
  config: object = {},
  more: Pick<HomeModuleConfig, 'tvyComponentId' | 'insiderKeyType'> = {},
): HomeModuleConfig => ({ id, config: { ...config }, ...more });

const noWords: Text = ['', '', '', '', ''];

/** Large banners to swipe through. */
export function mainBanners(call: Call, shown: Campaign[] = campaigns, isSmall = false): HomeModuleConfig {
  const now = call.shop.now().getTime();
  const itemList = shown.map(({ code, path, id, title, line }, rowId) => ({
    uri: isSmall ? banners(call, `${code}-tile`, title, line, 461) : banners(call, code, title, line, 373),
    text: texts(call, asText(title.map((words, at) => `${words}, ${line[at]}`))),
    targetConfig: { ...target(call, path, id), rowId, name: code },
    startDate: new Date(now - 3 * day).toISOString(),
    // Not whole days, or the shown number of days could change with the moment at which the page loads.
    endDate: new Date(now + 11.5 * day).toISOString(),
    showCountdown: code === 'glow',
  }));
  return module('imageModule', { itemList, height: 160 }, { tvyComponentId: 'homepageMainBannerModule' });
}

/** Smaller ones, stacked like cards. */
export const slideBanners = (call: Call) =>
  module(
    'imageModule',
    { ...mainBanners(call, [...campaigns].reverse(), true).config, height: 130 },
    {
      tvyComponentId: 'homepageSlideBannerSetModule',
    },
  );

/**
 * Banners, preceded by those of the commerce backend for members. The home waits for these, so only one market has
 * them.
 */
export const commerceBanners = (call: Call) =>
  module('hybrisHomePageModule', {
    ...mainBanners(call, campaigns.slice(0, 2).reverse()).config,
    enableTMP: call.market.id === 'tvysg',
  });

/** The markets of the links that lead nowhere elsewhere. */
const marketsOfLinks: Partial<Record<string, string[]>> = { Vaz2Uz: ['tvysg', 'tvymy'], LIVESTREAM: liveMarkets };

export const quickLinks = (call: Call) =>
  module('navigationModule', {
    height: 84,
    itemList: shortcuts
      .filter(({ path = '' }) => marketsOfLinks[path]?.includes(call.market.id) ?? true)
      .map(({ path, id, icon, name }) => ({
        uri: picture(call, `quick-links/${icon}`),
        text: texts(call, name),
        targetConfig: target(call, path, id),
      })),
  });

export function announcements(call: Call): HomeModuleConfig {
  const amount = call.price(call.market.freeDeliveryFrom).formattedValue;
  const delivery = words('delivery', amount);
  return module('textNavModule', {
    backgroundColor: '#FFF6DB',
    itemList: [
      { text: texts(call, delivery), targetConfig: target(call, 'PMLAND', 'promo-delivery') },
      { text: texts(call, words('pharmacist')), targetConfig: target(call, 'LIVECHAT') },
    ],
  });
}

export function flashSales(call: Call): HomeModuleConfig {
  const ovraFlashSales = flashSaleRecords(call.shop);
  return module('flashSalesModule', { ovraFlashSales, height: 180, targetConfig: target(call, 'FLASHSALE') });
}

/** For each arrangement: its height, and those of its pictures at a width of 800. */
const grids = {
  '1left2right': { height: 205, pictures: [979, 460, 460] },
  '2left2right': { height: 208, pictures: [489, 489, 489, 489] },
  '1rowList': { height: 100, pictures: [485, 485, 485, 485, 485] },
};

/** Campaigns side by side. */
export function offersGrid(call: Call, name: keyof typeof grids): HomeModuleConfig {
  const { height, pictures } = grids[name];
  const itemList = campaigns.slice(-pictures.length).map(({ code, path, id, title, line }, at) => ({
    // In a row the app shows the title over the picture.
    uri: banners(call, `${code}-tile`, name === '1rowList' ? noWords : title, line, pictures[at]),
    text: texts(call, title),
    targetConfig: target(call, path, id),
  }));
  return module('magicModule', { name, height, itemSpace: 8, radius: 12, itemList });
}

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

const exclusiveMarkets = ['tvymy', 'tvyth'];

export const productStrip = (call: Call, category?: string) =>
  module('horizonalProductModule', {
    itemList: [
      { ...productTab(call, words('bestSellers'), 'bestSeller', category), showCrown: 1 },
      productTab(call, words('newIn'), 'newest', category),
      ...(!category && exclusiveMarkets.includes(call.market.id)
        ? [{ title: texts(call, words('exclusive')), isExclusiveForYou: true }]
        : []),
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
        uri: banners(call, `brand-${code}`, [name, name, name, name, name], noWords, 800),
        title: texts(call, words('newShades', name)),
        targetConfig: { path: 'BRD', id: code },
      })),
  });

/** The list at the end of a page. */
export const productList = (call: Call, category?: string) =>
  module('verticalProductModule', {
    itemList: [
      productTab(call, words('forYou'), 'mostRelevant', category),
      productTab(call, words('lowPrices'), 'price-asc', category),
      productTab(call, words('topRated'), 'topRated', category),
    ],
  });
