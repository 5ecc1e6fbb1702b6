import { createActions, triplet } from '../create-actions';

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
});
