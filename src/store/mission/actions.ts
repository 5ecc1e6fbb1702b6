import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: MissionActions } = createActions({
  ...triplet('getMissionDetails', ['data', 'userId', 'getMissionDetailsSuccess', 'getMissionDetailsFailure']),
  ...triplet('getClaimMissionReward', [
    'data',
    'userId',
    'getClaimMissionRewardSuccess',
    'getClaimMissionRewardFailure',
  ]),
  ...triplet('getMissionResult', ['data', 'userId', 'orderCode', 'getMissionResultSuccess', 'getMissionResultFailure']),
  setMissionSize: ['params'],
});
