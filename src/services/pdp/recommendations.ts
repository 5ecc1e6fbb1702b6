import { call } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { deviceId } from '@/platform/device-id';
import type { RecommendedCodes } from '@/records/product-page';
import { PdpActions } from '@/store/pdp/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRow, defineCalls, send, withMarketPath } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { type Creator, callback, dispatch, type Steps } from '../engine/steps';

/** The best sellers of a category. */
const topTen = (
  record: () => EndpointRecord<RecommendedCodes, unknown>,
  success: Creator,
  failure: Creator,
): CallRow<FieldsOf<typeof PdpActions.getTopTenBrowsed>, RecommendedCodes> => ({
  isRead: true,
  record,
  path: ({ payload }) => ({ category: payload.category }),
  success: [dispatch(success, 'copy'), callback('success', 'body')],
  failure: [dispatch(failure, 'wrappedError')],
});

/** Single lists of recommended products. */
export const recommendationCalls = defineCalls(PdpActions, {
  getFrequentlyBuyTogether: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getFrequentlyBuyTogether, BuConfigFlags.getFrequentlyBuyTogetherApi),
    // The shopper may have chosen another variant since the page was opened.
    path: ({ state, request }) => ({ productCode: state.pdp.pdpDataWithVariantData?.code ?? request.productCode }),
    success: [dispatch(PdpActions.getFrequentlyBuyTogetherSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(PdpActions.getFrequentlyBuyTogetherFailure, 'wrappedError')],
  },
  getPersonalizedProductRecommendation: {
    isRead: true,
    record: withMarketPath(
      ApiEndpoints.getPersonalizedProductRecommendation,
      BuConfigFlags.getPersonalizedProductRecommendationApi,
    ),
    data: ({ request }) => ({ memberNumber: request.params.memberNumber }),
    success: [dispatch(PdpActions.getPersonalizedProductRecommendationSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(PdpActions.getPersonalizedProductRecommendationFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getTopTenBrowsed: topTen(
    withMarketPath(ApiEndpoints.getTopTenBrowsed, BuConfigFlags.getTopTenBrowsedApi),
    PdpActions.getTopTenBrowsedSuccess,
    PdpActions.getTopTenBrowsedFailure,
  ),
  getTopTenPurchased: topTen(
    withMarketPath(ApiEndpoints.getTopTenPurchased, BuConfigFlags.getTopTenPurchasedApi),
    PdpActions.getTopTenPurchasedSuccess,
    PdpActions.getTopTenPurchasedFailure,
  ),
  getTopTenPurchasedCategory: topTen(
    withMarketPath(ApiEndpoints.getTopTenPurchasedCategory, BuConfigFlags.getTopTenPurchasedCategoryApi),
    PdpActions.getTopTenPurchasedCategorySuccess,
    PdpActions.getTopTenPurchasedCategoryFailure,
  ),
  postInspiredByBrowsing: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.postInspiredByBrowsing, BuConfigFlags.postInspiredByBrowsingApi),
    data: ({ payload, hashedId }) => ({ memberNumber: payload.memberNumber, 'X-JWT-HASH': hashedId }),
    success: [dispatch(PdpActions.postInspiredByBrowsingSuccess, 'copy'), callback('success', 'body')],
    failure: [dispatch(PdpActions.postInspiredByBrowsingFailure, 'wrappedError')],
  },
  getRelatedTagsProductList: {
    isRead: true,
    record: withMarketPath(ApiEndpoints.getRelatedTagsProductList, BuConfigFlags.getRelatedTagsProductListApi),
    path: ({ payload: { productCode, categoryCode, tag, lang } }) => ({ productCode, categoryCode, tag, lang }),
    success: [callback('success', 'body')],
    failure: [dispatch(PdpActions.getRelatedTagsProductListFailure, 'wrappedError'), callback('failure', 'rawError')],
  },
  postPriceDropProduct: {
    isRead: true,
    *steps(run): Steps<Reply> {
      // Prices are personal, so the id is requested again and not taken from an earlier sign-in.
      const { data } = yield* send(run, {
        record: ApiEndpoints.getHashedId,
        check: (reply) => Boolean(reply.data?.hashedId),
      });
      return yield* send(run, {
        record: withMarketPath(ApiEndpoints.postPriceDropProduct, BuConfigFlags.postPriceDropProductApi),
        data: { 'X-JWT-HASH': data.hashedId },
      });
    },
    answersAs: ApiEndpoints.postPriceDropProduct,
    success: [dispatch(PdpActions.postPriceDropProductSuccess, 'copy'), callback('success', 'body')],
    failure: [dispatch(PdpActions.postPriceDropProductFailure, 'wrappedError')],
  },
  getSponsoredProductDetail: {
    isRead: true,
    *steps(run): Steps<Reply> {
      const { memberNumber, pageId, item, price, availability } = run.request;
      const data = {
        'criteo-partner-id': BuConfigFlags.getCriteoPartnerId(),
        'retailer-visitor-id': yield call(deviceId),
        'customer-id': memberNumber,
        'page-id': pageId,
        'event-type': 'viewitem',
        item,
        price,
        availability,
      };
      return yield* send(run, { record: ApiEndpoints.CriteoContentApi, data });
    },
    success: [callback('onSuccess', 'response', 'request')],
    failure: [callback('onFail', 'rawError'), dispatch(PdpActions.getSponsoredProductDetailFailure, 'rawError')],
  },
});
