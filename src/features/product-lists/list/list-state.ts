import type { PriceBounds } from '@/features/product-filters';
import type { ProductSearchResult, ProductWsDTO, SortOption } from '@/records/product';
import type { TileProduct } from '../types';
import type { ProductListProps } from './product-list-props';

/** What a list holds between two loads. */
export interface ListState {
  /** All products loaded so far; absent until the first answer. */
  products?: TileProduct[];
  /** A load is under way. Its answer comes behind the products, or in their place when there are none. */
  isLoading: boolean;
  /** The last load brought nothing; another try may. */
  hasFailed: boolean;
  /** Nothing follows any more. */
  allDataCalled: boolean;

  /** The last answer: the next page goes on from it. Absent before the first one. */
  apiData?: ProductSearchResult;
  /** The first answer without a filter, to which the filter panel goes back. */
  firstTimeData?: ProductSearchResult;
  /** The query that the backend says it ran, perhaps with another sort since. */
  currentQuery?: string;
  sortData: SortOption[];

  // Of the filter panel
  isFiltered: boolean;
  currentPrice?: PriceBounds | null;
  isHomeDelivery: boolean;

  /** The keyword whose products take the place of the category's, and their codes parted by commas. */
  keyword?: { _id?: string; original?: string; display?: string };
  relatedProductCodes?: string;

  /** The tags whose products the page of the tag service shows, and those to go on with. */
  selectedKeywords: string[];
  relatedKeywords: string[];
  /** Next page of the tag service; of products that may interest the shopper the page shown last. */
  servicePage: number;
  /** The codes of the products that may interest the shopper, page by page: the owner holds only the latest. */
  personalPages: string[];
  /** Products that the tag service has in all. */
  serviceTotal?: number;

  /** Advertised products for the banner, and what the advertiser wants to know of it. */
  fsProducts: ProductWsDTO[];
  bannerAds?: unknown;
}

/** Before the first answer of a search: what a new one starts from. */
export const blank = {
  products: [],
  isLoading: false,
  hasFailed: false,
  allDataCalled: false,
  apiData: undefined,
  servicePage: 1,
} satisfies Partial<ListState>;

/** Without anything that was chosen in the filter panel. */
export const unfiltered = { isFiltered: false, currentPrice: null, isHomeDelivery: false } satisfies Partial<ListState>;

/** Without the backend's echo of the last search either, which holds its filters and its shop. */
export const unsearched = {
  ...unfiltered,
  currentQuery: undefined,
  firstTimeData: undefined,
} satisfies Partial<ListState>;

/** Products that the owner brings instead of a search. */
export function givenProducts({ rawProductData, products }: ProductListProps): TileProduct[] | undefined {
  const given = rawProductData ?? products;
  return given?.length ? given : undefined;
}

export const initialState = (props: ProductListProps): ListState => ({
  ...blank,
  products: givenProducts(props),
  sortData: props.sortData ?? [],
  ...unfiltered,
  selectedKeywords: props.selectedKeywords ?? [],
  relatedKeywords: [],
  personalPages: [],
  fsProducts: [],
});
