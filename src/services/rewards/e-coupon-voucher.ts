import { ApiEndpoints } from '@/network/api-endpoints';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';

const coupon = ({ payload }: Run) => ({ couponId: payload.couponId });

export const EcouponvouchersSaga = defineCalls(ECouponVoucherActions, {
  getUsersUserIdCoupons: {
    record: ApiEndpoints.usersUserIdCouponsAPI,
    success: [
      requireStillSignedIn,
      dispatch(ECouponVoucherActions.getUsersUserIdCouponsSuccess, 'copy'),
      callback('onUsersUserIdCouponsSuccess', 'body'),
    ],
    failure: [
      dispatch(ECouponVoucherActions.getUsersUserIdCouponsFailure, 'wrappedError'),
      callback('onUsersUserIdCouponsError', 'rawError'),
    ],
  },
  getUsersUserIdOvravouchers: {
    mode: 'latest',
    record: ApiEndpoints.usersUserIdOvravouchersAPI,
    query: ({ payload }) => ({
      voucherStatus: payload?.voucherStatus || null,
      validationUsage: payload?.validationUsage || null,
    }),
    success: [
      requireStillSignedIn,
      dispatch(ECouponVoucherActions.getUsersUserIdOvravouchersSuccess, 'copy'),
      callback('onUsersUserIdOvravouchersSuccess', 'body'),
    ],
    failure: [
      dispatch(ECouponVoucherActions.getUsersUserIdOvravouchersFailure, 'wrappedError'),
      callback('onUsersUserIdOvravouchersError', 'rawError'),
    ],
  },
  getAllEstampForCurrentCustomer: {
    record: ApiEndpoints.getAllEstampForCurrentCustomer,
    success: [requireStillSignedIn, dispatch(ECouponVoucherActions.getAllEstampForCurrentCustomerSuccess, 'copy')],
  },
  postUsersUserIdDirectEcoupon: {
    record: ApiEndpoints.directECouponIdAPI,
    path: coupon,
    data: {},
    success: [callback('onUsersUserIdDirectEcouponSuccess', 'body')],
    failure: [callback('onUsersUserIdDirectEcouponError', 'rawError')],
  },
  postGrabCoupons: {
    mode: 'latest',
    record: ApiEndpoints.postGrabCoupons,
    path: coupon,
    data: {},
    success: [dispatch(ECouponVoucherActions.postGrabCouponsSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(ECouponVoucherActions.postGrabCouponsFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});
