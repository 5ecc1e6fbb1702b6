import { dispatch } from '@/store/current-store';
import { MemberPointsActions } from '@/store/member-points/actions';
import type { RootState } from '@/store/root-reducer';

export const pointBalance = ({ points }: RootState) => points.userWsDTO?.pointBalanceInformation;

export const loadPoints = (): void => void dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance());
