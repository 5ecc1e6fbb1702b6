import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: McouponActions } = createActions({
  ...triplet('postCouponList', ['isUsed', 'onSuccess', 'onFailure']),
  ...triplet('postCouponReferStore', ['storeName', 'onSuccess', 'onFailure']),
  ...triplet('postCouponReferStoreIsUsed', ['storeName', 'onSuccess', 'onFailure']),
  ...triplet('postRedeemCoupon', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postCouponDetail', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postUpdateCouponExpired', ['payload']),
});
