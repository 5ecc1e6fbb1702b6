import { ApiEndpoints } from '@/network/api-endpoints';
import { McouponActions as Actions } from '@/store/mcoupon/actions';
import { type CallRow, defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer } from '../engine/real-answer';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { repairProfile } from '../member/profile';

const coupon = ({ payload }: Run) => ({ mcouponId: payload });

/** Both requests about a store's coupons call back with the whole response, before it is stored. */
const aboutStore = (name: 'postCouponReferStore' | 'postCouponReferStoreIsUsed') =>
  ({
    mode: 'latest',
    before: [repairProfile(`saga ${name}`)],
    data: ({ request }: Run) => ({ storeName: request.storeName }),
    check: isRealAnswer,
    success: [requireStillSignedIn, callback('onSuccess', 'response'), dispatch(Actions[`${name}Success`], 'copy')],
    failure: [callback('onFailure', 'rawError'), dispatch(Actions[`${name}Failure`], 'wrappedError')],
  }) satisfies Partial<CallRow>;

/** The coupons that members show in a store. The middleware identifies the member by the stored profile. */
export const McouponSaga = defineCalls(Actions, {
  postCouponList: {
    before: [repairProfile('saga postCouponList')],
    record: ApiEndpoints.mCouponListAPI,
    check: isRealAnswer,
    data: ({ request }) => ({ type: request.isUsed ? 'USED' : 'UNUSED' }),
    success: [requireStillSignedIn, dispatch(Actions.postCouponListSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(Actions.postCouponListFailure, 'wrappedError'), callback('onFailure')],
  },
  postCouponReferStore: { record: ApiEndpoints.mCouponReferStoreAPI, ...aboutStore('postCouponReferStore') },
  postCouponReferStoreIsUsed: {
    record: ApiEndpoints.mCouponReferStoreIsUsedAPI,
    ...aboutStore('postCouponReferStoreIsUsed'),
  },
  postRedeemCoupon: {
    mode: 'latest',
    before: [repairProfile('saga postRedeemCoupon')],
    record: ApiEndpoints.mCouponRedeemAPI,
    data: coupon,
    // Some failures of the middleware arrive as answers; they must not be mistaken for a redemption.
    check: ({ data }) => Boolean(data?.data),
    success: [requireStillSignedIn, callback('onSuccess', 'body'), dispatch(Actions.postRedeemCouponSuccess, 'copy')],
    failure: [dispatch(Actions.postRedeemCouponFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  postCouponDetail: {
    mode: 'latest',
    before: [repairProfile('saga postCouponDatail')],
    record: ApiEndpoints.mCouponDetailAPI,
    check: isRealAnswer,
    data: coupon,
    success: [requireStillSignedIn, callback('onSuccess', 'body'), dispatch(Actions.postCouponDetailSuccess, 'copy')],
    failure: [callback('onFailure'), dispatch(Actions.postCouponDetailFailure, 'wrappedError')],
  },
  postUpdateCouponExpired: {
    mode: 'latest',
    before: [repairProfile('saga postUpdateCouponExpired')],
    record: ApiEndpoints.mCouponExpiredAPI,
    check: isRealAnswer,
    data: coupon,
    ...outcome(Actions, 'postUpdateCouponExpired'),
  },
});
