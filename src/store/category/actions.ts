import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: CategoryActions } = createActions({
  ...triplet('getProductCategoryList', ['successCallBack', 'failCallBack'], ['param']),
  ...triplet('getProductSubCategoryList', ['categoryCode', 'successCallback'], null),
  getProductHotBrandList: ['categoryCode', 'successCallback'],
  getProductHotBrandListFailure: ['error'],
  ...triplet('getBuyItAgain', ['onSuccess', 'onFailure']),
  ...triplet('getCategoryBreadCrumb', ['categoryCode', 'successCallBack', 'failCallBack'], ['param']),
  getSupplierCategoryTree: ['supplierCode', 'onSuccess', 'onFailure'],
  ...triplet('getYouMayInterestFromCategory', ['param'], ['payload']),
  ...triplet('getRelatedKeywordFromYouMayInterest', ['param', 'onSuccess']),
  ...triplet('getPersonalizedProductId', ['params', 'onSuccess', 'onFailure']),
  clearPersonalizedProductId: null,
  ...triplet('getCmsContentPages', ['params', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getCategoryMostPurchasedBrand', ['param'], ['payload']),
  ...triplet('getCategoryTag', ['data', 'success', 'failure']),
  ...triplet('getCategoryTagProduct', ['data', 'success', 'failure']),
  updateNormalData: ['param'],
});
