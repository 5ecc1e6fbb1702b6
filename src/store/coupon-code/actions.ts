import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: CouponCodeActions } = createActions({
  ...triplet('applyCouponCode', ['couponId', 'onSuccess', 'onFail'], null),
  ...triplet('removeCouponCode', ['couponId', 'onSuccess', 'onFail'], null),
});
