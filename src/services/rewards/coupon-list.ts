import { CouponListActions } from '@/store/coupon-list/actions';
import { defineCalls } from '../engine/define-calls';

export const SampleSaga = defineCalls(CouponListActions, {});
