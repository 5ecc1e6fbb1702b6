import { ApiEndpoints } from '@/network/api-endpoints';
import { MissionActions } from '@/store/mission/actions';
import { emptyReply } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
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
    data: ({ request: { data } }) => ({ type: typeof data === 'object' ? data.type : undefined }),
    ...answers('getMissionDetails'),
  },
  getClaimMissionReward: {
    mode: 'latest',
    record: ApiEndpoints.claimMissionRewardAPI,
    path: ({ request: { data, userId } }) => ({ baseSiteId: data.baseSiteId, userId }),
    data: ({ request: { data } }) => ({ campaignId: data.campaignId, missionId: data.missionId }),
    ...answers('getClaimMissionReward'),
    afterLoss: {
      *findResult(run): Steps<Reply | false> {
        const { data } = yield* send(run, { record: ApiEndpoints.getMissionDetailsApi, lists: ['missions'] });
        const mission = data.missions.find(({ id }) => id === run.request.data.missionId);
        return mission?.status === 'CLAIMED' && emptyReply;
      },
      alsoAfterRefusal: true,
    },
  },
  getMissionResult: {
    mode: 'latest',
    record: ApiEndpoints.getMissionResultAPI,
    lists: ['missions'],
    path: ({ request: { data, userId, orderCode } }) => ({ baseSiteId: data, userId, orderCode }),
    ...answers('getMissionResult'),
  },
});
