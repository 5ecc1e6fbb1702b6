import type { Autocomplete, PictureMatch, TopKeyword } from '@/records/search';
import { createActions, triplet } from '../create-actions';

type Requests = {
  searchProductImage: [image: string, onSuccess?: (match?: PictureMatch) => void, onFailure?: (error: unknown) => void];
  searchProductHotSuggestion: [
    term: string,
    onSuccess?: (reply?: Autocomplete) => void,
    onFailure?: (error: unknown) => void,
  ];
  getAlgoliaSearchIndex: [payload: object, onSuccess?: (reply: unknown) => void, onFailure?: (error: unknown) => void];
  getTopTenSearch: [payload: { lang: string }, onSuccess?: (reply?: { keywords?: TopKeyword[] }) => void];
};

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
