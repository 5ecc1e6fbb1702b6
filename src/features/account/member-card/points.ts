import { dispatch } from '@/store/current-store';
import { MemberPointsActions } from '@/store/member-points/actions';
import type { RootState } from '@/store/root-reducer';
import { PriceStyle } from '@/ui/tokens/price-style';

export const pointBalance = ({ points }: RootState) => points.userWsDTO?.pointBalanceInformation;

export const loadPoints = (): void => void dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance());

export const formatPoints = (points: number | string | undefined): string =>
  PriceStyle.priceWithComma(Number(points) || 0);
