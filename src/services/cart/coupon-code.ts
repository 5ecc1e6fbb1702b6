import { UxcamEvents } from '@/analytics/uxcam-events';
import { ApiEndpoints } from '@/network/api-endpoints';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import { defineCalls } from '../engine/define-calls';
import { removal } from '../engine/removal';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { isCodeOff } from './cart-at-backend';

export const CouponCodeSaga = defineCalls(CouponCodeActions, {
  applyCouponCode: {
    mode: 'latest',
    record: ApiEndpoints.applyCouponCodeAPI,
    path: ({ request }) => ({ couponId: request.couponId }),
    data: ({ request }) => ({ couponId: request.couponId }),
    afterLoss: { sendAgain: 'A code applies once.' },
    success: [
      dispatch(CouponCodeActions.applyCouponCodeSuccess),
      ({ request }) => UxcamEvents.couponCodeEvent(request.couponId, ''),
      callback('onSuccess'),
    ],
    failure: [
      ({ request, networkError }) => UxcamEvents.couponCodeEvent(request.couponId, networkError.getMessage()),
      dispatch(CouponCodeActions.applyCouponCodeFailure, 'wrappedError'),
      callback('onFail', 'networkError'),
    ],
  },
  removeCouponCode: {
    mode: 'latest',
    ...removal(
      {
        record: ApiEndpoints.removeCouponCodeAPI,
        path: ({ request }: Run<{ couponId: string }>) => ({ couponId: request.couponId }),
        data: {},
      },
      (run) => isCodeOff(run, run.request.couponId),
    ),
    success: [dispatch(CouponCodeActions.removeCouponCodeSuccess), callback('onSuccess')],
    failure: [dispatch(CouponCodeActions.removeCouponCodeFailure, 'wrappedError'), callback('onFail', 'networkError')],
  },
});
