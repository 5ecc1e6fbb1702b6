import { createActions, triplet } from '../create-actions';
import type { PdpRequests } from './requests';

const callSuccess = ['payload', 'success'] as const;

export const { ActionTypes, Actions: PdpActions } = createActions({
  // The page's start-up, and what it loads
  pdpInit: ['payload'],
  pdpInitDone: ['isDone'],
  pdpUnmount: null,
  pdpTakeOver: ['owner', 'data'],
  setPdpReviews: ['data'],
  setLoading: ['loading'],
  ...triplet('getProductDetail', ['payload']),
  getProductDetailWithVariantCodeSuccess: ['data'],
  ...triplet('getProductStocklevelstatus', ['productCode', 'fields', 'onSuccess', 'onFail']),
  ...triplet('getEstampProductDetail', ['productCode']),
  ...triplet('getProductDetailPromotionTags', ['productCode', 'fields']),
  ...triplet('getProductRedemptionList', ['payload']),
  ...triplet('getProductPaymentDeliveryList', ['payload']),
  ...triplet('getProductCrossselling', ['payload']),
  ...triplet('getProductMultiBuy', ['payload']),
  ...triplet('getProductCodeBreadcrumb', ['productCode', 'fields']),
  ...triplet('getVirtualProductTnc', ['payload'], ['payload']),
  getTargetPromotions: ['payload'],
  getTargetPromotionsSuccess: ['payload'],
  getTargetPromotionsFailture: ['error'],
  getProductStockAvailability: ['data', 'onSuccess', 'onFailure'],
  getSupplierDetail: ['payload', 'onSuccess', 'onFailure'],
  getPhyStoreProductDetail: ['payload'],

  // What the member wished for and asked to be told about
  ...triplet('getPersonalizedData', ['callBack']),
  setWishlistPersonalized: ['ids'],
  delWishlistPersonalized: ['ids'],
  setNotifyMePersonalized: ['ids'],
  delNotifyMePersonalized: ['ids'],

  // Recommendations
  pdpAiInit: callSuccess,
  ...triplet('getProductRecommendation', null),
  removeProductRecommendation: ['data'],
  ...triplet('getFrequentlyBuyTogether', ['productCode', 'onSuccess']),
  ...triplet('getPersonalizedProductRecommendation', ['params', 'onSuccess', 'onFailure']),
  ...triplet('getTopTenBrowsed', callSuccess),
  ...triplet('getTopTenPurchased', callSuccess),
  ...triplet('getTopTenPurchasedCategory', callSuccess),
  ...triplet('postInspiredByBrowsing', callSuccess),
  ...triplet('postPriceDropProduct', ['success']),
  ...triplet('getSocialProofMessaging', ['payload', 'success', 'failure']),
  getRealTimeBrowsingRecommendation: ['memberNumber'],
  getRealTimeBrowsingRecommendationFailure: ['error'],
  getWhyNotTryRecommendation: ['productCode'],
  getWhyNotTryRecommendationFailure: ['error'],
  getRelatedTagsProductList: ['payload', 'success', 'failure'],
  getRelatedTagsProductListFailure: ['error'],
  getSponsoredProductDetail: ['pageId', 'item', 'price', 'memberNumber', 'availability', 'onSuccess', 'onFail'],
  getSponsoredProductDetailFailure: ['error'],
  setFoundationCount: ['foundationCount'],

  // Tracking
  ...triplet('postOmniViewProduct', ['payload']),
  ...triplet('postOmniAddToCart', ['payload']),
  ...triplet('postOmniRemoveFromCart', ['payload']),
  ...triplet('postOmniMemberMapping', ['payload']),
  ...triplet('postOmniTrafficSource', ['payload']),
}).typed<PdpRequests>();
