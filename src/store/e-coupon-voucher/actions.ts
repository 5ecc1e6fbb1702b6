import type { NetworkError } from '@/network/network-error';
import type { GrabCouponVoucher, RewardVoucher, VoucherList } from '@/records/coupon';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

interface VoucherChange {
  voucherId: string;
  /** The voucher's `voucherSourceType`. */
  type?: string;
  onSuccess?: () => void;
  onFail?: (error: NetworkError) => void;
}

type CartCoupon = [userId: string, cartId: string, couponId: string];

type Requests = {
  getUsersUserIdCoupons: Callbacks<VoucherList, unknown>;
  postUsersUserIdDirectEcoupon: [payload: { couponId?: string }, ...Callbacks<unknown, unknown>];
  getGrabCoupons: [payload: { sortBy?: string; filterBy?: string }, ...Callbacks<VoucherList<GrabCouponVoucher>>];
  postGrabCoupons: [payload: { couponId?: string }, ...Callbacks];
  getCartsCartIdCoupons: [userId: string, cartId: string, fields?: string];
  postCartsCartIdCoupons: CartCoupon;
  deleteCartsCartIdCouponsCouponId: CartCoupon;
  getUsersUserIdOvravouchers: [
    ...Callbacks<VoucherList, unknown>,
    payload?: { voucherStatus?: string; validationUsage?: string },
  ];
  getOvravouchers: [];
  /** A voucher of the wallet needs its `value`. */
  postOvravouchersVoucherId: [payload: VoucherChange & { value?: number }];
  deleteOvravouchersVoucherId: [payload: VoucherChange];
  getAllEstampForCurrentCustomer: [];
  /** Loads the rewards that the member has redeemed. */
  postUsersRewardsCoupon: [payload?: object, ...Callbacks<VoucherList<RewardVoucher>, unknown>];
  postRedeemMemberRewardsCoupon: [payload: { couponId: string }, ...Callbacks];
};

export const { ActionTypes, Actions: ECouponVoucherActions } = createActions({
  ...triplet('getUsersUserIdCoupons', ['onUsersUserIdCouponsSuccess', 'onUsersUserIdCouponsError']),
  ...triplet('getCartsCartIdCoupons', ['userId', 'cartId', 'fields']),
  ...triplet('postCartsCartIdCoupons', ['userId', 'cartId', 'couponId']),
  ...triplet('deleteCartsCartIdCouponsCouponId', ['userId', 'cartId', 'couponId']),
  ...triplet('getOvravouchers', ['payload']),
  ...triplet('postOvravouchersVoucherId', ['payload']),
  ...triplet('deleteOvravouchersVoucherId', ['payload']),
  ...triplet(
    'getUsersUserIdOvravouchers',
    ['onUsersUserIdOvravouchersSuccess', 'onUsersUserIdOvravouchersError', 'payload'],
    // With a filter the answer is not the whole list.
    ['data', 'filter'],
  ),
  ...triplet('postUsersUserIdDirectEcoupon', [
    'payload',
    'onUsersUserIdDirectEcouponSuccess',
    'onUsersUserIdDirectEcouponError',
  ]),
  getAllEstampForCurrentCustomer: ['payload'],
  getAllEstampForCurrentCustomerSuccess: ['payload'],
  ...triplet('postUsersRewardsCoupon', request),
  ...triplet('postRedeemMemberRewardsCoupon', request),
  ...triplet('getGrabCoupons', request),
  ...triplet('postGrabCoupons', request),
}).typed<Requests>();
