import type {
  BreadcrumbList,
  CategoryInterest,
  CategoryRecord,
  CategoryTagProducts,
  CategoryTags,
  RelatedKeywords,
  SupplierCategoryTree,
  TopicProducts,
} from '@/records/catalogue';
import type { CmsPage } from '@/records/cms';
import type { ProductSearchResult } from '@/records/product';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Done } from '../request-types';

type Requests = {
  getProductCategoryList: Callbacks<CategoryRecord[], unknown>;
  getProductSubCategoryList: [categoryCode: string, successCallback?: (list: unknown) => void];
  getProductHotBrandList: [categoryCode: string, successCallback?: (list: unknown) => void];
  getBuyItAgain: Callbacks<ProductSearchResult, unknown>;
  getCategoryBreadCrumb: [categoryCode: string, ...Callbacks<BreadcrumbList, unknown>];
  getSupplierCategoryTree: [supplierCode: string, ...Callbacks<SupplierCategoryTree | undefined>];
  getYouMayInterestFromCategory: [
    /** The callback hears of a failure too. */
    member: { memberNumber?: string; categoryCode?: string; callback?: (answer?: CategoryInterest) => void },
  ];
  getRelatedKeywordFromYouMayInterest: [
    word: { youMayInterestWord: string },
    onSuccess?: (answer?: RelatedKeywords) => void,
  ];
  /** The products of a topic, in a field that is named after the language: `tag_en`. */
  getPersonalizedProductId: [
    topic: { categoryCode?: string; categoryName?: string; currentPage?: number },
    ...Callbacks<TopicProducts>,
  ];
  getCmsContentPages: [page: { pageType: string }, onSuccess?: (page: CmsPage) => void, onFailure?: Done];
  getCategoryMostPurchasedBrand: [member: { memberNumber?: string }];
  getCategoryTag: [category: { categoryCode?: string; lang?: string }, ...Callbacks<CategoryTags | undefined>];
  getCategoryTagProduct: [
    tag: { categoryCode?: string; originalKeyword?: string; lang?: string },
    ...Callbacks<CategoryTagProducts | undefined>,
  ];
};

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
}).typed<Requests>();
