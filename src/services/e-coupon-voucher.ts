import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { defineCalls } from './engine/define-calls';

export const EcouponvouchersSaga = defineCalls(ECouponVoucherActions, {});
