import type { PriceBounds } from '@/features/product-filters';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import type { TileProduct } from '../../types';
import type { ProductListProps } from '../product-list-props';
import { hasTags } from './list-request';

/** The state of a list between two loads. */
export interface ListState {
  /** Changes when the parent asks for other products, and back when an earlier search returns. */
  search: string;
  /** All products loaded so far; absent until the first answer. */
  products?: TileProduct[];
  /** A load is in progress. Its answer is shown after the products, or instead of them when there are none. */
  isLoading: boolean;
  /** The last load failed; another try may succeed. */
  hasFailed: boolean;
  /** It failed, and the connection is not to blame. */
  isFault?: boolean;
  /** There are no further pages. */
  allDataCalled: boolean;

  /** The last answer, from which the next page continues. Undefined before the first one. */
  apiData?: ProductSearchResult;
  /** The first answer without a filter, to which the filter panel's reset returns. */
  firstTimeData?: ProductSearchResult;
  /** The query that the backend reports, perhaps with another sort since. */
  currentQuery?: string;
  sortData: SortOption[];

  // Of the filter panel
  isFiltered: boolean;
  currentPrice?: PriceBounds | null;
  isHomeDelivery: boolean;

  /** The keyword whose products replace the category's, and their codes separated by commas. */
  keyword?: { _id?: string; original?: string; display?: string };
  relatedProductCodes?: string;

  /** The selected tags of the tag service's page, and further ones to choose. */
  selectedKeywords: string[];
  relatedKeywords: string[];
  /** The tags of a category are still loading. */
  areTagsComing: boolean;
  /** The next page of the tag service; for products that may interest the shopper, the last page shown. */
  servicePage: number;
  /** The codes of the products that may interest the shopper, page by page: the parent only has the latest. */
  personalPages: string[];
  /** The total number of products of the tag service. */
  serviceTotal?: number;

  /** Advertised products for the banner, with the advertiser's tracking data. */
  fsProducts: ProductWsDTO[];
  bannerAds?: unknown;
}

/** The state before the first answer of a search. */
export const blank = {
  products: [],
  isLoading: false,
  hasFailed: false,
  allDataCalled: false,
  apiData: undefined,
  servicePage: 1,
} satisfies Partial<ListState>;

/** The state without the choices of the filter panel. */
export const unfiltered = { isFiltered: false, currentPrice: null, isHomeDelivery: false } satisfies Partial<ListState>;

/** Also without the query that the backend reported, which contains the filters and the store. */
export const clearedSearch = {
  ...unfiltered,
  currentQuery: undefined,
  firstTimeData: undefined,
} satisfies Partial<ListState>;

/** What makes it another search. */
export const searchKey = (props: ProductListProps): string => {
  const { query, fullQuery, productCode, category, productCodeArray, isDisableCallAPI } = props;
  return JSON.stringify([query, fullQuery, productCode, category, productCodeArray, isDisableCallAPI]);
};

/** Products that the parent passes instead of a search. */
export function givenProducts({ rawProductData, products }: ProductListProps): TileProduct[] | undefined {
  const given = rawProductData ?? products;
  return given?.length ? given : undefined;
}

export const initialState = (props: ProductListProps): ListState => ({
  ...blank,
  search: searchKey(props),
  products: givenProducts(props),
  sortData: props.sortData ?? [],
  ...unfiltered,
  selectedKeywords: props.selectedKeywords ?? [],
  relatedKeywords: [],
  areTagsComing: hasTags(props),
  personalPages: [],
  fsProducts: [],
});
