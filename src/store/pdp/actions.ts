import type { SocialProofReply } from '@/analytics/social-proof';
import type { ProductWsDTO, StockRecord, SupplierDetail } from '@/records/product';
import type { RecommendationResult, RecommendedCodes, StoreOrderProduct, TagProducts } from '@/records/product-page';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw } from '../request-types';
import type { PersonalizedData, ProductPageData } from './slice';

type OfProduct = { productCode: string; fields?: string };
type OfMember = { memberNumber?: string };

type ProductPage = {
  pdpInit: [
    payload: OfProduct & {
      variantCodeCode: string;
      /** The page that asks, after its `pdpTakeOver`. */
      owner?: string;
      /** What the variants have in common is not loaded again. */
      isVariantChange?: boolean;
      isPointRedemption?: boolean;
      youMayAlsoLikeMethod?: string;
      maxProductNumber?: number;
      virtualProductTnc?: boolean;
      /** Also the promotions made for the member, where there are any. */
      targetPromotions?: boolean;
      /** The page has what it needs to lay itself out. */
      onUISuccess?: Done;
      onSuccess?: Done;
      /** Once for the product and once for its variant; `onSuccess` follows all the same. */
      onFailure?: FailedRaw;
    },
  ];
  /** A page makes the slice its own, with what it has loaded before. A start-up that is in progress ends. */
  pdpTakeOver: [owner: string, data: ProductPageData];
  getProductDetail: [
    payload: OfProduct & {
      isPointRedemption?: boolean;
      /** Also load the flash-sale price. */
      isPdpInit?: boolean;
      /** The product goes to `onSuccess` instead of the store. */
      isRecommendation?: boolean;
      onSuccess?: Answered<ProductWsDTO | undefined>;
      onFailure?: Failed;
    },
  ];
  getProductStocklevelstatus: [productCode: string, fields?: string, onSuccess?: Answered<StockRecord>, onFail?: Done];
  getEstampProductDetail: [productCode: string];
  getProductDetailPromotionTags: [productCode: string, fields?: string];
  getProductRedemptionList: [payload: OfProduct];
  getProductPaymentDeliveryList: [payload?: Record<string, never>];
  getProductCrossselling: [payload: OfProduct & { maxProductNumber?: number }];
  getProductMultiBuy: [payload: OfProduct];
  getProductCodeBreadcrumb: [productCode: string, fields?: string];
  getVirtualProductTnc: [payload: OfProduct];
  getTargetPromotions: [
    payload: OfProduct & { curr?: string; segments?: string | string[]; onSuccess?: Done; onFailure?: Done },
  ];
  getProductStockAvailability: [
    data: { productCode: string; language?: string; currency?: string },
    onSuccess?: Answered<unknown>,
    onFailure?: FailedRaw,
  ];
  getSupplierDetail: [payload: { supplierCode: string }, onSuccess?: Answered<SupplierDetail>, onFailure?: FailedRaw];
  getPhyStoreProductDetail: [
    payload: { productCode: string[]; fields?: string; onSuccess?: Answered<StoreOrderProduct[]> },
  ];
  getPersonalizedData: [callBack?: Answered<PersonalizedData>];
  setWishlistPersonalized: [ids?: string[]];
  delWishlistPersonalized: [ids?: string[]];
  setNotifyMePersonalized: [ids?: string[]];
  delNotifyMePersonalized: [ids?: string[]];
  setFoundationCount: [foundationCount: number];
};

type TopTen = [payload: { category: string }, success?: Answered<RecommendedCodes>];

/** Those without a second callback report no failure: what they would load is simply not shown. */
type Recommendations = {
  pdpAiInit: [
    payload: OfMember & {
      productCode: string;
      baseProductCode?: string;
      categoryCode?: string;
      lang: string;
      stockLevelStatus?: string;
      pdpBundles?: { code?: string }[];
    },
    success?: Answered<RecommendationResult[]>,
  ];
  getFrequentlyBuyTogether: [productCode: string, onSuccess?: Answered<RecommendedCodes>];
  getPersonalizedProductRecommendation: [
    params: OfMember,
    onSuccess?: Answered<{ _id?: string; recommends?: string[] }>,
    onFailure?: Failed,
  ];
  getTopTenBrowsed: TopTen;
  getTopTenPurchased: TopTen;
  getTopTenPurchasedCategory: TopTen;
  postInspiredByBrowsing: [payload: OfMember, success?: Answered<RecommendedCodes>];
  postPriceDropProduct: [success?: Answered<RecommendedCodes>];
  getRelatedTagsProductList: [
    payload: { productCode: string; categoryCode?: string; tag: string; lang: string },
    success?: Answered<TagProducts>,
    failure?: FailedRaw,
  ];
  /** `failure` is called for the bag only. */
  getSocialProofMessaging: [
    payload: { productCode: string; pageType: string; lang: string; isCart?: boolean },
    success?: Answered<SocialProofReply>,
    failure?: FailedRaw,
  ];
  getRealTimeBrowsingRecommendation: [memberNumber?: string];
  getWhyNotTryRecommendation: [productCode: string];
  getProductRecommendation: [];
  getSponsoredProductDetail: [
    pageId: string,
    item: string,
    price: number | undefined,
    memberNumber: string | undefined,
    availability: number,
    onSuccess?: Answered<{ status: number; data: unknown }>,
    onFail?: FailedRaw,
  ];
};

/** What the chat service's agents see of the shopper's visit. */
type ChatEvents = {
  postOmniViewProduct: [event: object];
  postOmniAddToCart: [event: object];
  postOmniRemoveFromCart: [event: object];
  postOmniMemberMapping: [event: object];
  postOmniTrafficSource: [event: object];
};

export type PdpRequests = ProductPage & Recommendations & ChatEvents;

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
