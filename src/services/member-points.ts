import { MemberPointsActions } from '@/store/member-points/actions';
import { defineCalls } from './engine/define-calls';

export const PointsSaga = defineCalls(MemberPointsActions, {});
