import { dispatch } from '@/store/current-store';
import { MemberPointsActions } from '@/store/member-points/actions';
import type { RootState } from '@/store/root-reducer';

export const pointBalance = ({ points }: RootState) => points.userWsDTO?.pointBalanceInformation;

/** What shows them keeps its room meanwhile, so that the menu below does not move when they arrive. */
export const arePointsComing = (state: RootState) => !pointBalance(state) && !state.points.error;

export const loadPoints = (): void => void dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance());
