import { call } from 'redux-saga/effects';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { buildSettings } from '@/config/build/build-settings';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { SearchActions } from '@/store/search/actions';
import type { AlgoliaSearchIndex } from '@/store/search/slice';
import { defineCalls, withMarketPath } from '../engine/define-calls';
import { callback, dispatch, type Steps } from '../engine/steps';
import { searchByPicture } from './by-picture';
import { reportFailedSearch, searchProducts } from './product-list';
import { sponsoredSearch } from './sponsored';

const batch = 20;

/** Reports the products that shoppers saw, in batches of a fixed size, and returns those that have to wait. */
function reportBatch(codes: string[]): string[] {
  if (codes.length < batch) return codes;
  for (const eventLabel of codes.slice(0, batch)) {
    FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_PRODUCT_IMPRESSION, { eventLabel });
  }
  return codes.slice(batch);
}

const withAccount = (index: AlgoliaSearchIndex): AlgoliaSearchIndex => ({
  ...index,
  algoliaID: index.algoliaID ?? buildSettings.searchIndex?.id,
  algoliaApiKey: index.algoliaApiKey ?? buildSettings.searchIndex?.key,
});

export const SearchSaga = defineCalls(SearchActions, {
  searchProductImage: {
    isRead: true,
    mode: 'latest',
    steps: searchByPicture,
    success: [callback('searchProductImageSuccess', 'body'), dispatch(SearchActions.searchProductImageSuccess, 'body')],
    failure: [
      callback('searchProductImageFailure', 'rawError'),
      dispatch(SearchActions.searchProductImageFailure, 'wrappedError'),
    ],
  },
  searchProductList: {
    isRead: true,
    // Recommended products are loaded by their codes; without any there is nothing to request.
    when: ({ request }) => !request.isFetchingInsiderRecommendation || Boolean(request.query),
    steps: searchProducts,
    failure: reportFailedSearch,
  },
  searchProductHotSuggestion: {
    record: ApiEndpoints.searchAutocompleteApi,
    path: ({ request }) => ({ term: request.term, config: 'SearchBoxComponent' }),
    success: [dispatch(SearchActions.searchProductHotSuggestionSuccess, 'copy'), callback('success', 'body')],
    failure: [dispatch(SearchActions.searchProductHotSuggestionFailure, 'rawError'), callback('failure', 'rawError')],
  },
  searchProductImpression: {
    afterLoss: { ignore: 'Statistics.' },
    mode: 'latest',
    *steps({ state, request }): Steps {
      const codes = [...state.search.productImpressionProductCodes, ...request.productCodes];
      return { data: yield call(reportBatch, codes) };
    },
    success: [
      callback('searchProductImpressionSuccess'),
      dispatch(SearchActions.searchProductImpressionSuccess, 'body'),
    ],
    failure: [
      callback('searchProductImpressionFailure', 'rawError'),
      dispatch(SearchActions.searchProductImpressionFailure, 'wrappedError'),
    ],
  },
  getAlgoliaSearchIndex: {
    mode: 'latest',
    record: ApiEndpoints.getAlgoliaSearchIndex,
    success: [
      dispatch(SearchActions.getAlgoliaSearchIndexSuccess, ({ result }) => ({ data: result && withAccount(result) })),
      callback('onSuccess', 'body'),
    ],
    failure: [callback('onFailure', 'rawError'), dispatch(SearchActions.getAlgoliaSearchIndexFailure, 'wrappedError')],
  },
  searchSponsoredProductList: sponsoredSearch,
  getTopTenSearch: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getTopTenSearchApi, BuConfigFlags.getTopTenSearchApi),
    path: ({ payload }) => ({ lang: payload.lang }),
    success: [dispatch(SearchActions.getTopTenSearchSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(SearchActions.getTopTenSearchFailure, 'wrappedError')],
  },
  getGuessYouWantToSearch: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getGuessYouWantToSearchApi, BuConfigFlags.getGuessYouWantToSearchApi),
    data: ({ hashedId }) => ({ 'X-JWT-HASH': hashedId }),
    success: [dispatch(SearchActions.getGuessYouWantToSearchSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(SearchActions.getGuessYouWantToSearchFailure, 'wrappedError')],
  },
});
