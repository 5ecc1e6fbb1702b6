import { ApiEndpoints } from '@/network/api-endpoints';
import { MissionActions } from '@/store/mission/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const MissionSaga = defineCalls(MissionActions, {
  getMissionDetails: {
    mode: 'latest',
    record: ApiEndpoints.getMissionDetailsApi,
    data: ({ request }) => ({ type: request.data?.type }),
    success: [callback('getMissionDetailsSuccess', 'body'), dispatch(MissionActions.getMissionDetailsSuccess, 'body')],
    failure: [
      callback('getMissionDetailsFailure', 'rawError'),
      dispatch(MissionActions.getMissionDetailsFailure, 'wrappedError'),
    ],
  },
});
