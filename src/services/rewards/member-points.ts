import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberPointsActions } from '@/store/member-points/actions';
import { defineCalls, send } from '../engine/define-calls';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

/** Points that expire together. */
interface Batch {
  pointsBalance?: number | string;
  expirationDate?: string;
}

const dayOf = ({ expirationDate }: Batch) => Number(expirationDate?.slice(0, 10).replace(/\D/g, '')) || 99_991_231;

/** Screens present the first batch as the points that expire next. */
const leftByExpiry = (batches: Batch[]) =>
  batches
    .filter(({ pointsBalance }) => Number.parseInt(String(pointsBalance), 10) > 0)
    .sort((one, other) => dayOf(one) - dayOf(other));

export const PointsSaga = defineCalls(MemberPointsActions, {
  getUsersUserIdMemberPointBalance: {
    mode: 'latest',
    *steps(run): Steps {
      const reply = yield* send(run, { record: ApiEndpoints.usersUserIdMemberPointBalanceAPI });
      const balance = reply.data?.pointBalanceInformation;
      if (!balance?.entries) return reply;
      const pointBalanceInformation = { ...balance, entries: leftByExpiry(balance.entries) };
      return { ...reply, data: { ...reply.data, pointBalanceInformation } };
    },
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
});
