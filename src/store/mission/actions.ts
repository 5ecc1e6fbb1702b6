import type { MissionCampaign } from '@/records/mission';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Claim = { baseSiteId: string; campaignId: string; missionId: string };

type Requests = {
  getMissionDetails: [data: string | { type?: string }, userId: string, ...Callbacks<MissionCampaign, unknown>];
  /** Claims the reward of a mission. */
  getClaimMissionReward: [data: Claim, userId: string, ...Callbacks<unknown, unknown>];
  /** Answers with the missions that the order has done. */
  getMissionResult: [market: string, userId: string, orderCode: string, ...Callbacks<MissionCampaign, unknown>];
  setMissionSize: [size: number];
};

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
}).typed<Requests>();
