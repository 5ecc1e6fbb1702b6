import type { PointBalance } from '@/records/points';
import { MemberPointsActions } from '@/store/member-points/actions';
import { newestAnswer } from '../newest-answer';

export const pointsIn = (balance?: PointBalance): number => balance?.pointBalanceInformation?.overallPointsBalance ?? 0;

export const loadBalance = (): Promise<PointBalance> =>
  newestAnswer(
    ({ points }) => points.userWsDTO,
    (done, failed) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, done, failed),
  );

const loadTransactions = () =>
  newestAnswer(
    ({ points }) => points.memberPointTransactionInformationWsDTO,
    (done, failed) => MemberPointsActions.getUsersUserIdMemberPointTransactions({}, done, failed),
  );

/** What the points pages show. */
export async function loadStatement() {
  const [balance, history] = await Promise.all([loadBalance(), loadTransactions()]);
  return { balance, transactions: history.entries ?? [] };
}
