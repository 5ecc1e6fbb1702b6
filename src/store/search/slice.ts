import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

/** Settings of the hosted search index. */
export interface AlgoliaSearchIndex {
  algoliaID?: string;
  algoliaApiKey?: string;
  /** The first is the default index, the others are the sort orders. */
  algoliaSearchIndexList?: { index: string; displayName?: string }[];
  algoliaFAQIndex?: string;
  algoliaQuerySuggestionIndex?: string;
}

export interface SearchState {
  loading: boolean;
  error: unknown;
  productImage?: ProductSearchResult;
  productList?: ProductWsDTO[];
  productHotSuggestion?: unknown[];
  /** The bag's strip of recommended products. */
  insiderRecommendationProductList?: ProductWsDTO[];
  /** Products that were seen and not yet reported. */
  productImpressionProductCodes: string[];
  algoliaSearchIndex?: AlgoliaSearchIndex;
  /** The last answer of the list search, whole. */
  promotionPageInfo?: ProductSearchResult;
}

export const initialState: SearchState = { loading: false, error: null, productImpressionProductCodes: [] };

export const reducer = createReducer(initialState, {
  ...requestHandlers<SearchState>({
    [ActionTypes.SEARCH_PRODUCT_IMAGE]: 'productImage',
    [ActionTypes.SEARCH_PRODUCT_LIST]: (data) => ({ productList: data?.data, promotionPageInfo: data }),
    [ActionTypes.SEARCH_PRODUCT_HOT_SUGGESTION]: (data) => ({ productHotSuggestion: data?.data }),
    [ActionTypes.GET_ALGOLIA_SEARCH_INDEX]: null,
    // Answered to the caller alone
    [ActionTypes.GET_TOP_TEN_SEARCH]: null,
    [ActionTypes.GET_GUESS_YOU_WANT_TO_SEARCH]: null,
  }),
  [ActionTypes.SEARCH_INSIDER_RECOMMENDATION_PRODUCT_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    insiderRecommendationProductList: data?.products,
  }),
  [ActionTypes.SEARCH_PRODUCT_IMPRESSION_SUCCESS]: (state, { productCodes }) => ({
    ...state,
    productImpressionProductCodes: productCodes,
  }),
  [ActionTypes.SEARCH_PRODUCT_IMPRESSION_FAILURE]: failure,
  [ActionTypes.GET_ALGOLIA_SEARCH_INDEX_SUCCESS]: (state, { data }) =>
    data?.data ? { ...state, algoliaSearchIndex: data.data } : state,
  [ActionTypes.RESET_ALGOLIA_SEARCH_INDEX]: (state) => ({ ...state, algoliaSearchIndex: undefined }),
  [ActionTypes.RESET_PROMOTION_PAGE_INFO]: (state) => ({ ...state, promotionPageInfo: undefined }),
});
