import { Platform } from 'react-native';
import { marketFacts } from '@/config/market-facts';
import { AlgoliaEvent } from '@/platform/algolia-event';
import { randomUuid } from '@/platform/random-uuid';
import { toMultilingualField } from '@/rules/product/record-kind';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

const filterAttributes = [
  'category_lv1',
  'brand',
  'promo',
  'memberPrice',
  'availability',
  'storepickupallowed',
  'price_value',
  'avg_rating',
  'colorCode',
  'subscription',
  'prescription',
  'betterIngredients',
  'betterPackaging',
  'refillPack',
  'cleanBeauty',
  'volume',
  'halal',
  'organic',
  'shopperType',
  'latestTrends',
];

/** Fields that the index stores once for each language. */
const multilingual = [
  'name',
  'category',
  'category_lv0',
  'category_lv1',
  'brand',
  'product_type',
  'promo',
  'promotion_tag',
  'promotionFirstTag',
  'gtmCategoryPath',
  'topPromotionTitle',
  'topPromotionLabel',
  'betterIngredients',
  'betterPackaging',
  'volume',
  'shopperType',
  'latestTrends',
];

let uuid: Promise<string> | undefined;

/** Generated once and stored, so that two events at the first start share it. */
async function findUuid(): Promise<string> {
  const stored = await LocalStorage.getItem(StorageKey.ALGOLIA_UUID);
  if (stored) return stored;
  const drawn = randomUuid();
  await LocalStorage.saveItem(StorageKey.ALGOLIA_UUID, drawn);
  return drawn;
}

/** Identifies the shopper's device, not the shopper. */
async function identity(): Promise<[applicationId: string, searchKey: string, userToken: string]> {
  uuid ??= findUuid();
  const { algoliaID = '', algoliaApiKey = '' } = currentStore.state()?.search?.algoliaSearchIndex ?? {};
  return [algoliaID, algoliaApiKey, (Platform.OS === 'android' ? 'aOS' : 'iOS') + (await uuid)];
}

/** An event about a search result, with its search and its position, from 1. */
const hitEvent =
  (name: string) =>
  async (index: string, objectId: string, queryId: string, position: number): Promise<void> =>
    AlgoliaEvent.sendClickEventAfterSearch(...(await identity()), index, name, objectId, queryId, position);

interface IndexFacet {
  name?: string;
  code?: string;
  values: { label: string; count: number; isRefined: boolean }[];
}

/** Reports to the hosted search index what shoppers do with its results, and names its fields. */
export const AlgoliaInsights = {
  sendEventProductView: hitEvent('ProductView'),
  sendEventAddToCart: hitEvent('addToCart'),
  sendEventSearchResultClicked: hitEvent('SearchResultClicked'),
  async sendEventCategory(index: string, category: string): Promise<void> {
    AlgoliaEvent.sendViewEvent(...(await identity()), index, 'CategoryView', category);
  },
  async sendEventFilterClicked(index: string, filter: string): Promise<void> {
    AlgoliaEvent.sendFilterEvent(...(await identity()), index, 'FilterClicked', filter);
  },

  /** The fields by which results can be filtered, in the order in which the filter shows them. */
  getFilterAttribute(): string[] {
    const hasCrossBorder = !marketFacts().lacksCrossBorderFilter;
    return filterAttributes.flatMap((name) => {
      if (name === 'storepickupallowed' && hasCrossBorder) return [name, 'xBorder'];
      return multilingual.includes(name) ? toMultilingualField(name) : name;
    });
  },

  toFacetData: ({ name, code, values }: IndexFacet) => ({
    name,
    code,
    values: values.map(({ label, count, isRefined }) => ({ name: label, count, selected: isRefined })),
  }),

  // No screen uses these yet.
  sendEventProductClick: hitEvent('ProductClick'),
  async sendEventAddToWishList(index: string, objectId: string): Promise<void> {
    AlgoliaEvent.sendClickEvent(index, 'addToWishList', objectId);
  },
  toMultilingualField,
};
