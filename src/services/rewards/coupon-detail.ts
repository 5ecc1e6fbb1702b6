import { ApiEndpoints } from '@/network/api-endpoints';
import { CouponDetailActions } from '@/store/coupon-detail/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { dispatch } from '../engine/steps';

type Request = ReturnType<typeof CouponDetailActions.getCouponDetail>;

export const SampleSaga = defineCalls(CouponDetailActions, {
  getCouponDetail: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.mCouponDetailAPI,
    data: ({ payload }: Run<Request>) => ({ mcouponId: payload.mcouponId }),
    success: [dispatch(CouponDetailActions.getCouponDetailSuccess, 'body')],
    failure: [dispatch(CouponDetailActions.getCouponDetailFailure, 'wrappedError')],
  },
});
