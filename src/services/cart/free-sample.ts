import { ApiEndpoints } from '@/network/api-endpoints';
import { FreeSampleActions } from '@/store/free-sample/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';

export const FreeSampleSaga = defineCalls(FreeSampleActions, {
  getFreeSampleList: {
    mode: 'latest',
    record: ApiEndpoints.getFreeSampleList,
    success: [dispatch(FreeSampleActions.getFreeSampleListSuccess, 'copy')],
    failure: [dispatch(FreeSampleActions.getFreeSampleListFailure, 'networkError')],
  },
});
