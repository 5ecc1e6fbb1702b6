import { ApiEndpoints } from '@/network/api-endpoints';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';
import { cmsPageLists } from '../engine/with-arrays';

/** Content pages and their components. */
export const AppDecorateSaga = defineCalls(AppDecorateActions, {
  getAppDecorateTypeList: {
    mode: 'latest',
    record: ApiEndpoints.appDecorateTypeListAPI,
    success: [dispatch(AppDecorateActions.getAppDecorateTypeListSuccess, 'copy')],
    failure: [dispatch(AppDecorateActions.getAppDecorateTypeListFailure, 'wrappedError')],
  },
  getLanding: {
    mode: 'latest',
    record: ApiEndpoints.getLanding,
    path: ({ request: { fields, pageType, pageLabelOrId } }) => ({ fields, pageType, pageLabelOrId }),
    lists: cmsPageLists,
    success: [callback('onSuccess', 'body'), dispatch(AppDecorateActions.getLandingSuccess, 'copy')],
    failure: [callback('onFailure'), dispatch(AppDecorateActions.getLandingFailure, 'wrappedError')],
  },
  // All requests run: pages that open side by side each wait for their own content.
  getCmsPages: {
    record: ApiEndpoints.cmsPagesAPI,
    path: ({ payload }) => payload,
    query: ({ payload }) => ({
      pageLabelOrId: payload?.pageLabelOrId || undefined,
      code: payload?.code || undefined,
    }),
    lists: cmsPageLists,
    success: [callback('onSuccess', 'body'), dispatch(AppDecorateActions.getCmsPagesSuccess, 'copy')],
    failure: [callback('onFailure', 'networkError'), dispatch(AppDecorateActions.getCmsPagesFailure, 'wrappedError')],
  },
  getCmsComponents: {
    record: ApiEndpoints.cmsComponentsAPI,
    path: ({ request: { fields, componentIds, pageSize } }) => ({ fields, componentIds, pageSize: pageSize ?? 200 }),
    lists: ['component?'],
    success: [dispatch(AppDecorateActions.getCmsComponentsSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [callback('onFailure')],
  },
  getCmsStoreServiceComponents: {
    record: ApiEndpoints.cmsStoreServiceComponentsAPI,
    path: ({ request }) => ({ id: request.id }),
    success: [callback('onSuccess', ({ body, request }) => ({ ...body, position: request.position }))],
    failure: [callback('onFailure')],
  },
  getCmsPromotionBarTabComponent: {
    record: ApiEndpoints.cmsPromotionBarTabComponentAPI,
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure')],
  },
  getComponentsComponentId: {
    mode: 'latest',
    record: ApiEndpoints.componentsComponentIdAPI,
    path: ({ request }) => ({ componentId: request.componentId }),
    data: ({ request: { catalogCode, categoryCode, fields, productCode } }) => ({
      catalogCode,
      categoryCode,
      fields,
      productCode,
    }),
    success: [dispatch(AppDecorateActions.getComponentsComponentIdSuccess, 'copy')],
    failure: [dispatch(AppDecorateActions.getComponentsComponentIdFailure, 'wrappedError')],
  },
});
