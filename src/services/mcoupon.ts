import { McouponActions } from '@/store/mcoupon/actions';
import { defineCalls } from './engine/define-calls';

export const McouponSaga = defineCalls(McouponActions, {});
