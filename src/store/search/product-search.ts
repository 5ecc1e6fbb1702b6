import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import type { RequestFor } from '../request-types';
import { SearchActions } from './actions';

export interface ProductSearch {
  /** Words, product codes with blanks between them, or a whole query with sort and filters: "serum:price-asc:brand:B102". */
  query: string | undefined;
  /** The first page is 0. */
  page?: number;
  pageSize?: number;
  /** Further parameters of the request, such as `sort`. */
  parameters?: object;
  /** Blocks the screen with the loading overlay until the answer is there. */
  showsOverlay?: boolean;
  /** Looks up products that a recommendation service named. The slice keeps them apart from the result of a list. */
  isRecommendation?: boolean;
  /** Products that are had for points, also those that lists leave out. */
  isForRewards?: boolean;
  /** What the list is, for the advertising partner: its sponsored products come with the answer. */
  pageId?: string;
  eventType?: string;
  onSuccess?(
    answer: ProductSearchResult,
    sponsored?: ProductWsDTO[],
    bannerProducts?: ProductWsDTO[],
    bannerAds?: unknown,
  ): unknown;
  onFailure?(error: unknown): unknown;
}

/** The request for products, by the names of its fields: `dispatch(productSearch({ query, pageSize: 10, onSuccess }))`. */
export const productSearch = (search: ProductSearch): RequestFor<ProductSearchResult> =>
  SearchActions.searchProductList(
    search.page,
    search.pageSize,
    search.query,
    search.onSuccess,
    search.onFailure,
    search.parameters,
    search.showsOverlay ?? false,
    search.isRecommendation,
    search.isForRewards,
    search.pageId,
    search.eventType,
    search.isForRewards,
  );
