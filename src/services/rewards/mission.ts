import { ApiEndpoints } from '@/network/api-endpoints';
import { MissionActions } from '@/store/mission/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

/** The callbacks have the same names as the two actions, and are called first. */
const answers = (name: 'getMissionDetails' | 'getClaimMissionReward' | 'getMissionResult') => ({
  success: [
    requireStillSignedIn,
    callback(`${name}Success`, 'body'),
    dispatch(MissionActions[`${name}Success`], 'body'),
  ],
  failure: [callback(`${name}Failure`, 'rawError'), dispatch(MissionActions[`${name}Failure`], 'wrappedError')],
});

export const MissionSaga = defineCalls(MissionActions, {
  getMissionDetails: {
    mode: 'latest',
    record: ApiEndpoints.getMissionDetailsApi,
    lists: ['missions'],
    data: ({ request }) => ({ type: request.data?.type }),
    ...answers('getMissionDetails'),
  },
  getClaimMissionReward: {
    mode: 'latest',
    record: ApiEndpoints.claimMissionRewardAPI,
    path: ({ request: { data, userId } }) => ({ baseSiteId: data.baseSiteId, userId }),
    data: ({ request: { data } }) => ({ campaignId: data.campaignId, missionId: data.missionId }),
    ...answers('getClaimMissionReward'),
  },
  getMissionResult: {
    mode: 'latest',
    record: ApiEndpoints.getMissionResultAPI,
    lists: ['missions'],
    path: ({ request: { data, userId, orderCode } }) => ({ baseSiteId: data, userId, orderCode }),
    ...answers('getMissionResult'),
  },
});
