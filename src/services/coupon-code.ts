import { CouponCodeActions } from '@/store/coupon-code/actions';
import { defineCalls } from './engine/define-calls';

export const CouponCodeSaga = defineCalls(CouponCodeActions, {});
