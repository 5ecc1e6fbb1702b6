import { MemberPointsActions } from '@/store/member-points/actions';
import type { Sample } from './sample';

export const accountTabSamples: Sample[] = [
  [
    (d, f) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, d, f),
    { kept: (s) => s.points.userWsDTO?.pointBalanceInformation?.entries?.[0] },
  ],
];
