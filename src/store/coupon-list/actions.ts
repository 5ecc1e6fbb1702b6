import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: CouponListActions } = createActions({
  ...triplet('getCouponList', ['payload'], ['payload']),
});
