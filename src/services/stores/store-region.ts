import { ApiEndpoints } from '@/network/api-endpoints';
import { CartSelectors } from '@/store/cart-selectors';
import { StoreRegionActions } from '@/store/store-region/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';
import { regionListQuery } from './store-query';

export const StoreRegionSaga = defineCalls(StoreRegionActions, {
  getStoreRegionList: {
    mode: 'latest',
    record: ApiEndpoints.getStoreRegionDistrictListApi,
    data: ({ market, state, payload }) => regionListQuery(market, CartSelectors.expressMode(state), payload),
    success: [dispatch(StoreRegionActions.getStoreRegionListSuccess, ({ body }) => ({ data: body }))],
    failure: [dispatch(StoreRegionActions.getStoreRegionListFailure, 'wrappedError')],
  },
  getStoreDistrictList: {
    mode: 'latest',
    record: ApiEndpoints.getStoreDistrictListApi,
    path: ({ request }) => ({ townName: request.townName }),
    success: [dispatch(StoreRegionActions.getStoreDistrictListSuccess, 'copy')],
    failure: [dispatch(StoreRegionActions.getStoreDistrictListFailure, 'wrappedError')],
  },
});
