import type { PointBalance } from '@/records/points';
import { ask } from '@/store/ask';
import { MemberPointsActions } from '@/store/member-points/actions';

export const pointsIn = (balance?: PointBalance): number => balance?.pointBalanceInformation?.overallPointsBalance ?? 0;

export const loadBalance = (): Promise<PointBalance> =>
  ask((done, failed) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, done, failed));

const loadTransactions = () =>
  ask((done, failed) => MemberPointsActions.getUsersUserIdMemberPointTransactions({}, done, failed));

/** The content of the points pages. */
export async function loadStatement() {
  const [balance, history] = await Promise.all([loadBalance(), loadTransactions()]);
  return { balance, transactions: history.entries ?? [] };
}
