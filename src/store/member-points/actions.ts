import type { PointBalance, PointPayment, PointTransaction } from '@/records/points';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, NoPayload } from '../request-types';

type PointRequests = {
  getUsersUserIdMemberPointBalance: [payload?: NoPayload, onSuccess?: Answered<PointBalance>, onFailure?: Failed];
  getUsersUserIdMemberPointTransactions: [
    payload?: NoPayload,
    onSuccess?: Answered<{ entries?: PointTransaction[] }>,
    onFailure?: Failed,
  ];
  /** Orders one unit of a reward. */
  redeemReward: [payload: { productCode: string }, onSuccess?: Done, onFailure?: Failed];
  getPayWithPoints: [payload?: { points?: number }];
  /** `pointsMoney` is the money that points are to pay. */
  redeemMemberPoints: [
    payload: { pointsMoney: number | string; onSuccess?: Answered<PointPayment>; onFailure?: Failed },
  ];
  deleteUsersUserIdCartsCartIdPaywithpoints: [payload?: { onSuccess?: Answered<unknown>; onFailure?: Failed }];
};

export const { ActionTypes, Actions: MemberPointsActions } = createActions({
  ...triplet('getUsersUserIdMemberPointBalance', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getUsersUserIdMemberPointTransactions', ['payload', 'onSuccess', 'onFailure']),
  redeemReward: ['payload', 'onSuccess', 'onFailure'],
  ...triplet('getPayWithPoints', ['payload'], ['payload']),
  ...triplet('redeemMemberPoints', ['payload'], ['payload']),
  ...triplet('deleteUsersUserIdCartsCartIdPaywithpoints', ['payload']),
}).typed<PointRequests>();
