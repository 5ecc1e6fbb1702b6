/*
 * Declares the requests for product lists, pictures, suggestions and the search index, and builds
 * their action types and creators. Some results are kept by the search slice, others reach the
 * caller through callbacks alone. `productSearch` wraps the longest of these creators, so its
 * argument order has to change together with the tuple and the row here.
 */
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import type { Autocomplete, PictureMatch, TopKeywords } from '@/records/search';
import { createActions, triplet } from '../create-actions';

/** The sponsored products of a list, those of its banner, and what the advertising partner says of both. */
type WithSponsored = (
  answer: ProductSearchResult,
  sponsored?: ProductWsDTO[],
  bannerProducts?: ProductWsDTO[],
  bannerAds?: unknown,
  request?: unknown,
) => unknown;

/**
 * Values are matched to the rows below by position. The labels in these tuples are for readers;
 * the names in the rows become the fields of the action.
 */
type Requests = {
  /** Mostly made with `productSearch`, which names the values. */
  searchProductList: [
    currentPage?: number,
    pageSize?: number,
    query?: string,
    searchProductListSuccess?: WithSponsored,
    searchProductListFailure?: (error: unknown) => unknown,
    otherQuery?: object,
    isEnableLoading?: boolean,
    isFetchingInsiderRecommendation?: boolean,
    ovraIsPointRedemption?: boolean,
    pageId?: string,
    eventType?: string,
    skipShowInPlp?: boolean,
  ];
  /**
   * Its success action carries `productCodes` in place of an answer, and the slice replaces its
   * whole list of unreported products with them.
   */
  searchProductImpression: [
    productCodes: string[],
    searchProductImpressionSuccess?: () => void,
    searchProductImpressionFailure?: (error: unknown) => void,
  ];
  /**
   * The search slice has no handler for this request, so `loading` stays untouched and the
   * products arrive through the callback.
   */
  searchSponsoredProductList: [
    pageId?: string,
    eventType?: string,
    keyword?: string,
    searchSponsoredProductListSuccess?: (answer: unknown) => void,
    searchSponsoredProductListFailure?: (error: unknown) => void,
  ];
  getGuessYouWantToSearch: [payload: object, onSuccess?: (reply: unknown) => void];
  searchProductImage: [image: string, onSuccess?: (match?: PictureMatch) => void, onFailure?: (error: unknown) => void];
  /**
   * The row calls the callbacks `success` and `failure`, and a service has to read them from the
   * action by those names.
   */
  searchProductHotSuggestion: [
    term: string,
    onSuccess?: (reply?: Autocomplete) => void,
    onFailure?: (error: unknown) => void,
  ];
  /**
   * An answer without an inner `data` leaves the settings stored before in place.
   */
  getAlgoliaSearchIndex: [payload: object, onSuccess?: (reply: unknown) => void, onFailure?: (error: unknown) => void];
  getTopTenSearch: [payload: { lang: string }, onSuccess?: (reply?: TopKeywords) => void];
};

/**
 * Each slice sees every action, so a name that another table also uses would reach both.
 * `requests.test.ts` compares the tables and calls every creator without arguments, which
 * therefore has to work.
 */
export const { ActionTypes, Actions: SearchActions } = createActions({
  ...triplet('searchProductImage', ['image', 'searchProductImageSuccess', 'searchProductImageFailure']),
  ...triplet('searchProductList', [
    'currentPage',
    'pageSize',
    'query',
    'searchProductListSuccess',
    'searchProductListFailure',
    'otherQuery',
    'isEnableLoading',
    'isFetchingInsiderRecommendation',
    'ovraIsPointRedemption',
    'pageId',
    'eventType',
    'skipShowInPlp',
  ]),
  searchInsiderRecommendationProductListSuccess: ['data'],
  ...triplet('searchProductHotSuggestion', ['term', 'success', 'failure']),
  ...triplet(
    'searchProductImpression',
    ['productCodes', 'searchProductImpressionSuccess', 'searchProductImpressionFailure'],
    ['productCodes'],
  ),
  ...triplet('getAlgoliaSearchIndex', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('searchSponsoredProductList', [
    'pageId',
    'eventType',
    'keyword',
    'searchSponsoredProductListSuccess',
    'searchSponsoredProductListFailure',
  ]),
  ...triplet('getTopTenSearch', ['payload', 'onSuccess']),
  ...triplet('getGuessYouWantToSearch', ['payload', 'onSuccess']),
  resetAlgoliaSearchIndex: ['payload'],
  resetPromotionPageInfo: ['payload'],
}).typed<Requests>();
