import { ApiEndpoints } from '@/network/api-endpoints';
import { PageComponentActions } from '@/store/page-component/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';
import { pageComponentLists } from '../engine/with-arrays';

/** The parts of promotion pages. */
export const PageComponentSaga = defineCalls(PageComponentActions, {
  getPageComponentList: {
    record: ApiEndpoints.pageComponentsListApi,
    lists: pageComponentLists,
    path: ({ request }) => ({ keyType: request.keyType }),
    // An empty code is sent too: it selects the pages that belong to no promotion.
    query: ({ request }) => ({ code: request.code }),
    success: [dispatch(PageComponentActions.getPageComponentListSuccess, 'body'), callback('onSuccess', 'body')],
    failure: [
      dispatch(PageComponentActions.getPageComponentListFailure, 'rawError'),
      callback('onFailure', 'rawError'),
    ],
  },
});
