import type { MCouponRecord, MCouponReply } from '@/records/coupon';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type List = MCouponReply<{ mcouponList?: MCouponRecord[] }>;

type Requests = {
  postCouponList: [isUsed?: boolean, ...Callbacks<List | undefined, void>];
  /** These two answer with the whole response. */
  postCouponReferStore: [storeName: string, ...Callbacks<{ data?: List }, unknown>];
  postCouponReferStoreIsUsed: [storeName: string, ...Callbacks<{ data?: MCouponReply<{ isUsed?: boolean }> }, unknown>];
  postRedeemCoupon: [mcouponId: number, ...Callbacks<MCouponReply<{ mcouponId?: number }>>];
  postCouponDetail: [mcouponId: number, ...Callbacks<MCouponReply<MCouponRecord>, void>];
  postUpdateCouponExpired: [mcouponId: number];
};

export const { ActionTypes, Actions: McouponActions } = createActions({
  ...triplet('postCouponList', ['isUsed', 'onSuccess', 'onFailure']),
  ...triplet('postCouponReferStore', ['storeName', 'onSuccess', 'onFailure']),
  ...triplet('postCouponReferStoreIsUsed', ['storeName', 'onSuccess', 'onFailure']),
  ...triplet('postRedeemCoupon', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postCouponDetail', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postUpdateCouponExpired', ['payload']),
}).typed<Requests>();
