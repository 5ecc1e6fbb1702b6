import { UxcamEvents } from '@/analytics/uxcam-events';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { VoucherRecord } from '@/records/coupon';
import { ECouponVoucherActions as Actions } from '@/store/e-coupon-voucher/actions';
import { isCodeOff } from '../cart/cart-at-backend';
import { type AfterLoss, emptyReply } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import { isRealAnswer } from '../engine/real-answer';
import { removal } from '../engine/removal';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { endShownRedemptions } from './redeem-reward';

const coupon = ({ payload }: Run<{ payload: { couponId?: string } }>) => ({ couponId: payload.couponId });
type VoucherChange = Run<{ payload: { voucherId?: string; type?: string } }>;
const isFromWallet = ({ payload }: VoucherChange) => payload.type === 'E_WALLET';
/** A member takes each coupon once, and then finds it among their own. */
const findTaken: AfterLoss<{ payload: { couponId?: string } }> = {
  *findResult(run): Steps<Reply | false> {
    const { data } = yield* send(run, { record: ApiEndpoints.usersUserIdCouponsAPI, lists: ['vouchers'] });
    const isTaken = ({ voucherCode, status }: VoucherRecord) =>
      voucherCode === run.payload.couponId && status === 'READY';
    return data.vouchers.some(isTaken) && emptyReply;
  },
  alsoAfterRefusal: true,
  isRefusedWhenBusy: true,
};
const withRawError = { failure: callback('onFailure', 'rawError') };

/** The backend only removes a wallet voucher from the cart when the query contains neither user nor cart. */
function voucherRemoval(run: VoucherChange) {
  const record = ApiEndpoints.deleteOvravouchersVoucherIdAPI;
  return isFromWallet(run) ? { ...record, api: record.api.replace('userId=current&cartId=current&', '') } : record;
}

export const EcouponvouchersSaga = defineCalls(Actions, {
  // Coupons

  getUsersUserIdCoupons: {
    record: ApiEndpoints.usersUserIdCouponsAPI,
    lists: ['vouchers'],
    ...outcome(Actions, 'getUsersUserIdCoupons', {
      success: callback('onUsersUserIdCouponsSuccess', 'body'),
      failure: callback('onUsersUserIdCouponsError', 'rawError'),
    }),
  },
  postUsersUserIdDirectEcoupon: {
    record: ApiEndpoints.directECouponIdAPI,
    path: coupon,
    data: {},
    success: [callback('onUsersUserIdDirectEcouponSuccess', 'body')],
    failure: [callback('onUsersUserIdDirectEcouponError', 'rawError')],
    afterLoss: findTaken,
  },
  getGrabCoupons: {
    mode: 'latest',
    record: ApiEndpoints.getGrabCoupons,
    lists: ['vouchers'],
    data: ({ payload }) => ({ ...payload, fields: 'FULL' }),
    ...outcome(Actions, 'getGrabCoupons'),
  },
  postGrabCoupons: {
    mode: 'latest',
    record: ApiEndpoints.postGrabCoupons,
    path: coupon,
    data: {},
    ...outcome(Actions, 'postGrabCoupons'),
    afterLoss: findTaken,
  },
  getCartsCartIdCoupons: {
    mode: 'latest',
    record: ApiEndpoints.getCartsCartIdCouponsAPI,
    data: ({ request }) => ({ fields: request.fields }),
    ...outcome(Actions, 'getCartsCartIdCoupons'),
  },
  postCartsCartIdCoupons: {
    mode: 'latest',
    record: ApiEndpoints.postCartsCartIdCouponsAPI,
    path: ({ request: { userId, cartId } }) => ({ userId, cartId }),
    data: ({ request }) => ({ couponId: request.couponId }),
    ...outcome(Actions, 'postCartsCartIdCoupons'),
    afterLoss: { sendAgain: 'A coupon lies on a cart once' },
  },
  deleteCartsCartIdCouponsCouponId: {
    mode: 'latest',
    record: ApiEndpoints.cartsCartIdCouponsCouponIdAPI,
    path: ({ request: { userId, cartId, couponId } }) => ({ userId, cartId, couponId }),
    data: {},
    ...outcome(Actions, 'deleteCartsCartIdCouponsCouponId'),
    afterLoss: { sendAgain: 'It names the coupon.' },
  },

  // E-vouchers

  // Not only the latest: the checkout and the account load two different lists, often at once after a sign-in.
  getUsersUserIdOvravouchers: {
    record: ApiEndpoints.usersUserIdOvravouchersAPI,
    lists: ['vouchers'],
    query: ({ payload }) => ({
      voucherStatus: payload?.voucherStatus || null,
      validationUsage: payload?.validationUsage || null,
    }),
    success: [
      requireStillSignedIn,
      dispatch(Actions.getUsersUserIdOvravouchersSuccess, 'copy', 'payload'),
      callback('onUsersUserIdOvravouchersSuccess', 'body'),
    ],
    failure: [
      dispatch(Actions.getUsersUserIdOvravouchersFailure, 'wrappedError'),
      callback('onUsersUserIdOvravouchersError', 'rawError'),
    ],
  },
  getOvravouchers: {
    mode: 'latest',
    record: ApiEndpoints.getOvravouchersAPI,
    ...outcome(Actions, 'getOvravouchers'),
  },
  postOvravouchersVoucherId: {
    record: ApiEndpoints.postOvravouchersVoucherIdAPI,
    query: (run) => ({
      voucherId: run.payload.voucherId,
      type: run.payload.type,
      amount: isFromWallet(run) ? (run.payload.value ?? '') : null,
    }),
    data: {},
    success: [
      dispatch(Actions.postOvravouchersVoucherIdSuccess, 'copy'),
      ({ payload }) => UxcamEvents.voucherCodeEvent(payload.voucherId, ''),
      callback('payload.onSuccess'),
    ],
    failure: [
      ({ payload, networkError }) => UxcamEvents.voucherCodeEvent(payload?.voucherId, networkError.getMessage()),
      dispatch(Actions.postOvravouchersVoucherIdFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
    afterLoss: { sendAgain: 'A voucher lies on a cart once' },
  },
  deleteOvravouchersVoucherId: {
    ...removal(
      {
        record: voucherRemoval,
        path: ({ payload }) => ({ voucherId: payload.voucherId }),
        query: ({ payload }) => ({ type: payload.type }),
        data: {},
      },
      (run) => isCodeOff(run, run.payload.voucherId),
    ),
    ...outcome(Actions, 'deleteOvravouchersVoucherId', {
      success: callback('payload.onSuccess'),
      failure: callback('payload.onFail', 'networkError'),
    }),
  },

  // Stamps and rewards

  getAllEstampForCurrentCustomer: {
    record: ApiEndpoints.getAllEstampForCurrentCustomer,
    check: isRealAnswer,
    success: [requireStillSignedIn, dispatch(Actions.getAllEstampForCurrentCustomerSuccess, 'copy')],
  },
  postUsersRewardsCoupon: {
    mode: 'latest',
    isRead: true,
    record: ApiEndpoints.postMemberRewardApi,
    lists: ['vouchers'],
    data: {},
    ...outcome(Actions, 'postUsersRewardsCoupon', withRawError),
    always: [endShownRedemptions],
  },
  postRedeemMemberRewardsCoupon: {
    mode: 'latest',
    record: ApiEndpoints.postRedeemMemberRewardsCouponApi,
    path: coupon,
    data: {},
    ...outcome(Actions, 'postRedeemMemberRewardsCoupon'),
    afterLoss: {
      *findResult(run): Steps<Reply | false> {
        const { data } = yield* send(run, { record: ApiEndpoints.postMemberRewardApi, data: {}, lists: ['vouchers'] });
        const reward = data.vouchers.find(({ voucherCode }) => voucherCode === run.payload.couponId);
        return reward?.status === 'REDEEMED' && emptyReply;
      },
      alsoAfterRefusal: true,
    },
  },
});
