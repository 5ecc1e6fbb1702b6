import type { AppAction } from '../create-actions';

/** One coupon for the shop. The types are prefixed, and no slice keeps the answer. */
export const GET_COUPON_DETAIL = 'sampleActionTypes/GET_COUPON_DETAIL';
export const GET_COUPON_DETAIL_SUCCESS = 'sampleActionTypes/GET_COUPON_DETAIL_SUCCESS';
export const GET_COUPON_DETAIL_FAILURE = 'sampleActionTypes/GET_COUPON_DETAIL_FAILURE';

export const CouponDetailActions = {
  getCouponDetail: (mcouponId: number | string) => ({ type: GET_COUPON_DETAIL, payload: { mcouponId } }),
  getCouponDetailSuccess: (couponDetail: unknown): AppAction => ({
    type: GET_COUPON_DETAIL_SUCCESS,
    payload: { couponDetail },
  }),
  getCouponDetailFailure: (error: unknown): AppAction => ({ type: GET_COUPON_DETAIL_FAILURE, error }),
};
