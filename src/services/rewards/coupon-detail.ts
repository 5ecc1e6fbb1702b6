import { ApiEndpoints } from '@/network/api-endpoints';
import { CouponDetailActions } from '@/store/coupon-detail/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';

export const SampleSaga = defineCalls(CouponDetailActions, {
  getCouponDetail: {
    mode: 'latest',
    record: ApiEndpoints.mCouponDetailAPI,
    data: ({ payload }) => ({ mcouponId: payload.mcouponId }),
    success: [dispatch(CouponDetailActions.getCouponDetailSuccess, 'body')],
    failure: [dispatch(CouponDetailActions.getCouponDetailFailure, 'wrappedError')],
  },
});
