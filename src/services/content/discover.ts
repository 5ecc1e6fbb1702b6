import { ApiEndpoints } from '@/network/api-endpoints';
import { DiscoverActions } from '@/store/discover/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';
import { pageComponentLists } from '../engine/with-arrays';

export const DiscoverSaga = defineCalls(DiscoverActions, {
  getDiscoverComponentList: {
    mode: 'latest',
    record: ApiEndpoints.discoverComponentsListApi,
    lists: pageComponentLists,
    // The screen's callback reads the slice. An answer without a page fails here, in the reducer.
    success: [dispatch(DiscoverActions.getDiscoverComponentListSuccess, 'body'), callback('onSuccess', 'body')],
    failure: [dispatch(DiscoverActions.getDiscoverComponentListFailure, 'rawError'), callback('onError')],
  },
});
