import { createActions, triplet } from '../create-actions';
import type { Done, Failed } from '../request-types';

type CouponCodeRequests = {
  applyCouponCode: [couponId: string, onSuccess?: Done, onFail?: Failed];
  removeCouponCode: [couponId: string, onSuccess?: Done, onFail?: Failed];
};

export const { ActionTypes, Actions: CouponCodeActions } = createActions({
  ...triplet('applyCouponCode', ['couponId', 'onSuccess', 'onFail'], null),
  ...triplet('removeCouponCode', ['couponId', 'onSuccess', 'onFail'], null),
}).typed<CouponCodeRequests>();
