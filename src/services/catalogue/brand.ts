import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { BrandActions } from '@/store/brand/actions';
import { defineCalls, withMarketPath } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const BrandSaga = defineCalls(BrandActions, {
  getBrandList: {
    mode: 'latest',
    record: ApiEndpoints.getBrandListApi,
    check: ({ data }) => Array.isArray(data?.brands),
    success: [
      dispatch(BrandActions.getBrandListSuccess, ({ body }) => body.brands),
      callback('onSuccess', ({ body }) => body.brands),
    ],
    failure: [dispatch(BrandActions.getBrandListFailure, 'rawError'), callback('onFailure', 'networkError')],
  },
  getBrandDetail: {
    mode: 'latest',
    record: ApiEndpoints.getBrandDetailApi,
    path: ({ request }) => ({ name: request.name }),
    success: [dispatch(BrandActions.getBrandDetailSuccess, 'body'), callback('onSuccess', 'body')],
    failure: [dispatch(BrandActions.getBrandDetailFailure, 'rawError'), callback('onFailure', 'networkError')],
  },
  getProductAndColorListByBrandCode: {
    mode: 'latest',
    record: ApiEndpoints.getProductAndColorListByBrandCode,
    path: ({ request }) => ({ brandCode: request.params.brandCode }),
    success: [callback('onSuccess', 'body'), dispatch(BrandActions.getProductAndColorListByBrandCodeSuccess, 'copy')],
    failure: [
      callback('onError', 'rawError'),
      dispatch(BrandActions.getProductAndColorListByBrandCodeFailure, 'rawError'),
    ],
  },
  getKoltBrandList: {
    mode: 'latest',
    record: ApiEndpoints.getKoltBrandList,
    path: ({ request }) => ({ brandNameKeyword: request.params.brandNameKeyword }),
    success: [callback('onSuccess', 'body'), dispatch(BrandActions.getKoltBrandListSuccess, 'copy')],
    failure: [callback('onError', 'rawError'), dispatch(BrandActions.getKoltBrandListFailure, 'rawError')],
  },
  getBrandRecommendation: {
    isRead: true,
    mode: 'latest',
    record: withMarketPath(ApiEndpoints.getBrandRecommendationApi, BuConfigFlags.getBrandRecommendationApi),
    data: ({ payload, hashedId }) => ({ memberNumber: payload.memberNumber, 'X-JWT-HASH': hashedId }),
    lists: ['top5?'],
    success: [dispatch(BrandActions.getBrandRecommendationSuccess, 'copy'), callback('success', 'body')],
    failure: [dispatch(BrandActions.getBrandRecommendationFailure, 'wrappedError')],
  },
});
