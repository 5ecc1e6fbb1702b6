import type { MCouponRecord } from '@/records/coupon';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface McouponState {
  loading: boolean;
  error: unknown;
  data?: { mcouponList?: MCouponRecord[] };
  /** What a shop's coupons or a redemption answered, whichever came last. */
  redeemCouponData?: unknown;
  couponDetailData?: unknown;
}

export const initialState: McouponState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<McouponState>({
    [ActionTypes.POST_COUPON_LIST]: (answer) => ({ data: answer?.data }),
    [ActionTypes.POST_COUPON_REFER_STORE]: (answer) => ({ redeemCouponData: answer?.data }),
    [ActionTypes.POST_COUPON_REFER_STORE_IS_USED]: (answer) => ({ redeemCouponData: answer?.data }),
    [ActionTypes.POST_REDEEM_COUPON]: 'redeemCouponData',
    [ActionTypes.POST_COUPON_DETAIL]: 'couponDetailData',
    [ActionTypes.POST_UPDATE_COUPON_EXPIRED]: 'couponDetailData',
  }),
);
