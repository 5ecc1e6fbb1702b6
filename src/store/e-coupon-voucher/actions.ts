import { createActions, triplet } from '../create-actions';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: ECouponVoucherActions } = createActions({
  ...triplet('getUsersUserIdCoupons', ['onUsersUserIdCouponsSuccess', 'onUsersUserIdCouponsError']),
  ...triplet('getCartsCartIdCoupons', ['userId', 'cartId', 'fields']),
  ...triplet('postCartsCartIdCoupons', ['userId', 'cartId', 'couponId']),
  ...triplet('deleteCartsCartIdCouponsCouponId', ['userId', 'cartId', 'couponId']),
  ...triplet('getOvravouchers', ['payload']),
  ...triplet('postOvravouchersVoucherId', ['payload']),
  ...triplet('deleteOvravouchersVoucherId', ['payload']),
  ...triplet('getUsersUserIdOvravouchers', [
    'onUsersUserIdOvravouchersSuccess',
    'onUsersUserIdOvravouchersError',
    'payload',
  ]),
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
});
