import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { ApiEndpoints } from '@/network/api-endpoints';
import { CategoryActions } from '@/store/category/actions';
import { defineCalls, withMarketPath } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { cmsPageLists } from '../engine/with-arrays';

/** The language code of the keyword services, in paths and in the names of their answers' fields. */
const keywordLanguage = ({ market, language }: Run): string => I18n.languages[market]?.ooc[language] ?? 'en';

export const CategorySaga = defineCalls(CategoryActions, {
  getProductCategoryList: {
    record: ApiEndpoints.productCategoryListApi,
    // Every shop has categories, so an empty list is a failure: the tab offers another try.
    lists: ['data.subCategoryList?', 'data.hotBrands?', 'data.subCategoryList.subCategoryList?'],
    check: ({ data }) => Array.isArray(data?.data ?? data),
    success: [dispatch(CategoryActions.getProductCategoryListSuccess, 'body'), callback('successCallBack', 'result')],
    failure: [
      callback('failCallBack', 'rawError'),
      dispatch(CategoryActions.getProductCategoryListFailure, 'rawError'),
    ],
  },
  getProductHotBrandList: {
    record: ApiEndpoints.productHotBrandListApi,
    data: ({ request }) => ({ categoryCode: request.categoryCode }),
    lists: ['data?'],
    success: [callback('successCallback', 'result')],
    failure: [dispatch(CategoryActions.getProductHotBrandListFailure, 'wrappedError')],
  },
  getBuyItAgain: {
    record: ApiEndpoints.buyItAgainApi,
    lists: ['products'],
    data: { maxNoOfProducts: 70, fields: 'ASIA_FULL,products(ovraMarkDownPrice(FULL))' },
    success: [dispatch(CategoryActions.getBuyItAgainSuccess, 'body'), callback('onSuccess', 'body')],
    failure: [dispatch(CategoryActions.getBuyItAgainFailure, 'rawError'), callback('onFailure', 'rawError')],
  },
  getCategoryBreadCrumb: {
    record: ApiEndpoints.categoryBreadcrumbListApi,
    path: ({ request }) => ({ categoryCode: request.categoryCode }),
    lists: ['breadcrumbs?'],
    success: [callback('successCallBack', 'body'), dispatch(CategoryActions.getCategoryBreadCrumbSuccess)],
    failure: [callback('failCallBack', 'rawError'), dispatch(CategoryActions.getCategoryBreadCrumbFailure, 'rawError')],
  },
  getSupplierCategoryTree: {
    mode: 'latest',
    record: ApiEndpoints.getSupplierCategoryTree,
    path: ({ request }) => ({ supplierCode: request.supplierCode }),
    lists: ['secondLevelLinks?'],
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
  getYouMayInterestFromCategory: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getYouMayInterestFromCategory, BuConfigFlags.getYouMayInterestFromCategoryApi),
    data: ({ request: { param } }) => ({ memberNumber: param.memberNumber, categoryCode: param.categoryCode }),
    success: [
      dispatch(CategoryActions.getYouMayInterestFromCategorySuccess, 'copy'),
      callback('param.callback', 'body'),
    ],
    failure: [
      dispatch(CategoryActions.getYouMayInterestFromCategoryFailure, 'wrappedError'),
      callback('param.callback', 'networkError'),
    ],
  },
  getRelatedKeywordFromYouMayInterest: {
    isRead: true,
    record: () =>
      BuConfigFlags.isOOCAPIUrlV2()
        ? ApiEndpoints.getRelatedKeywordFromYouMayInterestV2
        : ApiEndpoints.getRelatedKeywordFromYouMayInterest,
    path: (run) => ({
      youMayInterestWord: run.request.param.youMayInterestWord,
      lang: keywordLanguage(run),
    }),
    lists: ['relation_keywords?'],
    success: [
      callback('onSuccess', 'body'),
      dispatch(CategoryActions.getRelatedKeywordFromYouMayInterestSuccess, 'copy'),
    ],
    failure: [dispatch(CategoryActions.getRelatedKeywordFromYouMayInterestFailure, 'wrappedError')],
  },
  getPersonalizedProductId: {
    isRead: true,
    record: () =>
      BuConfigFlags.isOOCAPIUrlV2() ? ApiEndpoints.getPersonalizedProductIdV2 : ApiEndpoints.getPersonalizedProductId,
    path: (run) => {
      const { categoryCode, categoryName } = run.request.params;
      return { categoryCode, categoryName, lang: keywordLanguage(run) };
    },
    data: ({ request }) => ({ currentPage: request.params.currentPage }),
    success: [
      dispatch(CategoryActions.getPersonalizedProductIdSuccess, withLanguage),
      callback('onSuccess', withLanguage),
    ],
    failure: [
      dispatch(CategoryActions.getPersonalizedProductIdFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getCmsContentPages: {
    record: ApiEndpoints.cmsContentPagesAPI,
    path: ({ request }) => ({ pageType: request.params.pageType }),
    lists: cmsPageLists,
    success: [dispatch(CategoryActions.getCmsContentPagesSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(CategoryActions.getCmsContentPagesFailure, 'wrappedError'), callback('onFailure')],
  },
  getCategoryMostPurchasedBrand: {
    isRead: true,
    record: withMarketPath(
      ApiEndpoints.getCategoryMostPurchasedBrandApi,
      BuConfigFlags.getCategoryMostPurchasedBrandApi,
    ),
    data: ({ request }) => ({ memberNumber: request.param.memberNumber }),
    success: [dispatch(CategoryActions.getCategoryMostPurchasedBrandSuccess, 'copy')],
    failure: [dispatch(CategoryActions.getCategoryMostPurchasedBrandFailure, 'wrappedError')],
  },
  getCategoryTag: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getCategoryTagging, BuConfigFlags.getCategoryTaggingApi),
    path: ({ request: { data } }) => ({ categoryCode: data.categoryCode, lang: data.lang }),
    success: [dispatch(CategoryActions.getCategoryTagSuccess, 'copy'), callback('success', 'body')],
    failure: [dispatch(CategoryActions.getCategoryTagFailure, 'wrappedError'), callback('failure', 'networkError')],
  },
  getCategoryTagProduct: {
    isRead: true,
    mode: 'latest',
    record: withMarketPath(ApiEndpoints.getCategoryTagProduct, BuConfigFlags.getCategoryTagProductApi),
    path: ({ request: { data } }) => ({
      categoryCode: data.categoryCode,
      originalKeyword: data.originalKeyword,
      lang: data.lang,
    }),
    lists: ['base_products?'],
    success: [dispatch(CategoryActions.getCategoryTagProductSuccess, 'copy'), callback('success', 'body')],
    failure: [
      dispatch(CategoryActions.getCategoryTagProductFailure, 'wrappedError'),
      callback('failure', 'networkError'),
    ],
  },
});

/** The answer has a field for one language only; readers look it up by this code. */
function withLanguage(run: Run) {
  return { ...run.copy, lang: keywordLanguage(run) };
}
