import { asList } from '@/basics/as-list';
import { ApiEndpoints } from '@/network/api-endpoints';
import { StoreServiceActions } from '@/store/store-service/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

/** Services of the stores, such as a pharmacy. */
export const ServiceSaga = defineCalls(StoreServiceActions, {
  getServiceList: {
    mode: 'latest',
    record: ApiEndpoints.getServiceListApi,
    data: ({ request }) => ({ fields: request.fields }),
    success: [
      dispatch(StoreServiceActions.getServiceListSuccess, ({ body }) => ({ data: asList(body?.storeLocatorFeatures) })),
    ],
    failure: [dispatch(StoreServiceActions.getServiceListFailure, 'wrappedError')],
  },
  getServiceDetail: {
    mode: 'latest',
    record: ApiEndpoints.getServiceDetailApi,
    path: ({ request }) => ({ code: request.code }),
    success: [dispatch(StoreServiceActions.getServiceDetailSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(StoreServiceActions.getServiceDetailFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});
