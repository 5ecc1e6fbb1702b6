import { InsiderTracker } from '@/analytics/insider-tracker';
import { ApiEndpoints } from '@/network/api-endpoints';
import { McouponActions } from '@/store/mcoupon/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { repairProfile } from '../member/profile';

export const McouponSaga = defineCalls(McouponActions, {
  postCouponList: {
    before: [repairProfile('saga postCouponList')],
    record: ApiEndpoints.mCouponListAPI,
    data: ({ request }) => ({ type: request.isUsed ? 'USED' : 'UNUSED' }),
    success: [
      requireStillSignedIn,
      ({ body }) => {
        if (body?.mcoupon?.mcouponList?.length) InsiderTracker.setmostVisitCategoryCustomAttribute();
      },
      dispatch(McouponActions.postCouponListSuccess, 'copy'),
      callback('onSuccess', 'body'),
    ],
    failure: [dispatch(McouponActions.postCouponListFailure, 'wrappedError'), callback('onFailure')],
  },
});
