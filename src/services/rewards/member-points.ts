import { ApiEndpoints } from '@/network/api-endpoints';
import type { PointBatch } from '@/records/points';
import { MemberPointsActions } from '@/store/member-points/actions';
import type { AfterLoss } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import { formText } from '../engine/form-text';
import { isRealAnswer } from '../engine/real-answer';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { redeemReward } from './redeem-reward';

const dayOf = ({ expirationDate }: PointBatch) => Number(expirationDate?.slice(0, 10).replace(/\D/g, '')) || 99_991_231;

/** Screens show the first batch as the points that expire next. */
const leftByExpiry = (batches: PointBatch[]) =>
  batches
    .filter(({ pointsBalance }) => Number.parseInt(String(pointsBalance), 10) > 0)
    .sort((one, other) => dayOf(one) - dayOf(other));

const payment: AfterLoss = { sendAgain: 'The amount that points pay is set, not added' };

export const PointsSaga = defineCalls(MemberPointsActions, {
  getUsersUserIdMemberPointBalance: {
    mode: 'latest',
    isRead: true,
    *steps(run): Steps {
      const reply = yield* send(run, {
        record: ApiEndpoints.usersUserIdMemberPointBalanceAPI,
        lists: ['pointBalanceInformation.entries?'],
        check: isRealAnswer,
      });
      const balance = reply.data?.pointBalanceInformation;
      if (!balance?.entries) return reply;
      const pointBalanceInformation = { ...balance, entries: leftByExpiry(balance.entries) };
      return { ...reply, data: { ...reply.data, pointBalanceInformation } };
    },
    answersAs: ApiEndpoints.usersUserIdMemberPointBalanceAPI,
    success: [
      requireStillSignedIn,
      dispatch(MemberPointsActions.getUsersUserIdMemberPointBalanceSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [
      dispatch(MemberPointsActions.getUsersUserIdMemberPointBalanceFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  getUsersUserIdMemberPointTransactions: {
    mode: 'latest',
    record: ApiEndpoints.getUsersUserIdMemberPointTransactionsApi,
    lists: ['entries'],
    success: [
      requireStillSignedIn,
      dispatch(MemberPointsActions.getUsersUserIdMemberPointTransactionsSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [
      dispatch(MemberPointsActions.getUsersUserIdMemberPointTransactionsFailure, 'networkError'),
      callback('onFailure', 'networkError'),
    ],
  },

  redeemReward,
  getPayWithPoints: {
    mode: 'latest',
    record: ApiEndpoints.getPayWithPointsApi,
    data: ({ payload }) => ({ points: payload?.points }),
    success: [dispatch(MemberPointsActions.getPayWithPointsSuccess, 'copy')],
    failure: [dispatch(MemberPointsActions.getPayWithPointsFailure, 'networkError')],
  },
  redeemMemberPoints: {
    mode: 'latest',
    record: ApiEndpoints.redeemMemberPointsApi,
    data: ({ payload }) => formText({ pointsMoney: payload.pointsMoney }),
    success: [dispatch(MemberPointsActions.redeemMemberPointsSuccess, 'copy'), callback('payload.onSuccess', 'body')],
    failure: [
      dispatch(MemberPointsActions.redeemMemberPointsFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
    afterLoss: payment,
  },
  deleteUsersUserIdCartsCartIdPaywithpoints: {
    mode: 'latest',
    record: ApiEndpoints.usersUserIdCartsCartIdPaywithpointsAPI,
    success: [
      dispatch(MemberPointsActions.deleteUsersUserIdCartsCartIdPaywithpointsSuccess, 'copy'),
      callback('payload.onSuccess', 'body'),
    ],
    failure: [
      dispatch(MemberPointsActions.deleteUsersUserIdCartsCartIdPaywithpointsFailure, 'networkError'),
      callback('payload.onFailure', 'networkError'),
    ],
    afterLoss: payment,
  },
});
