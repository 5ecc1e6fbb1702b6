import type { MCouponRecord, MCouponReply } from '@/records/coupon';
import { createActions, triplet } from '@/store/create-actions';
import { createReducer } from '@/store/create-reducer';
import { requestHandlers } from '@/store/request-handlers';

// The state of a component that uses `StoreCoupon`. No service handles these requests and the app's store does not
// contain the reducer: the lists and the code page use `McouponActions`.

export interface MCouponStoreState {
  usedCouponList: MCouponRecord[] | null;
  unusedCouponList: MCouponRecord[] | null;
  couponDetail: MCouponReply<MCouponRecord> | null;
  redeemCouponDetail: MCouponReply<{ mcouponId?: number }> | null;
  updateCouponExpiredDetail: unknown;
  error: unknown;
  loading: boolean;
}

export const { ActionTypes: CouponTypes, Actions: MCouponStore } = createActions({
  ...triplet('getUsedCouponList', ['params', 'getUsedCouponListSucc', 'getUsedCouponListFail']),
  ...triplet('getUnusedCouponList', ['params']),
  ...triplet('getCouponDetail', ['params']),
  ...triplet('redeemCoupon', ['params']),
  ...triplet('updateCouponExpired', ['params']),
  clearUpdateCouponExpired: [],
});

const initialState: MCouponStoreState = {
  usedCouponList: null,
  unusedCouponList: null,
  couponDetail: null,
  redeemCouponDetail: null,
  updateCouponExpiredDetail: null,
  error: null,
  loading: false,
};

export const reducer = createReducer(initialState, {
  ...requestHandlers<MCouponStoreState>({
    [CouponTypes.GET_USED_COUPON_LIST]: (reply) => ({ usedCouponList: reply?.data?.mcouponList ?? null, error: null }),
    [CouponTypes.GET_UNUSED_COUPON_LIST]: (reply) => ({
      unusedCouponList: reply?.data?.mcouponList ?? null,
      error: null,
    }),
    [CouponTypes.GET_COUPON_DETAIL]: (couponDetail) => ({ couponDetail, error: null }),
    [CouponTypes.REDEEM_COUPON]: (redeemCouponDetail) => ({ redeemCouponDetail, error: null }),
    [CouponTypes.UPDATE_COUPON_EXPIRED]: (updateCouponExpiredDetail) => ({ updateCouponExpiredDetail, error: null }),
  }),
  [CouponTypes.CLEAR_UPDATE_COUPON_EXPIRED]: (state) => ({
    ...state,
    loading: false,
    error: null,
    updateCouponExpiredDetail: null,
  }),
});
