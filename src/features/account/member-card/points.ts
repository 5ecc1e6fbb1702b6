import { NullCheck } from '@/basics/null-check';
import { dispatch } from '@/store/current-store';
import { MemberPointsActions } from '@/store/member-points/actions';
import type { RootState } from '@/store/root-reducer';

export const pointBalance = ({ points }: RootState) => points.userWsDTO?.pointBalanceInformation;

/** Whether they load for the first time. Their space is reserved, so that the menu below does not shift. */
export const arePointsLoading = ({ points }: RootState) => NullCheck.isEmpty(points.userWsDTO) && !points.error;

export const loadPoints = (): void => void dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance());
