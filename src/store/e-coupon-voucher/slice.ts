import type { EStampAccount, RewardVoucher, VoucherList } from '@/records/coupon';
import type { EStampCampaignList } from '@/records/estamp-campaign';
import { createReducer } from '../create-reducer';
import { ActionTypes as LoginTypes } from '../login/actions';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface ECouponVouchersState {
  loading: boolean;
  error: unknown;
  /** The member's coupons. */
  couponListWsDTO?: VoucherList;
  /** The member's e-vouchers. */
  voucherListWsDTO?: VoucherList;
  /** Those that the checkout accepts, from its own request. */
  checkoutVoucherListWsDTO?: VoucherList;
  /** Undefined until the backend has answered. */
  estamps?: EStampAccount[];
  /** The market's stamp campaigns. */
  estampCampainList?: EStampCampaignList;
  usersRewardsCouponData?: VoucherList<RewardVoucher>;
}

export const initialState: ECouponVouchersState = { loading: false, error: null };

/** The answer is a record around the list of accounts; an empty record has none. */
function accountsIn(answer: object): EStampAccount[] {
  return Array.isArray(answer) ? answer : (Object.values(answer).find(Array.isArray) ?? []);
}

export const reducer = createReducer(initialState, {
  ...requestHandlers<ECouponVouchersState>({
    [ActionTypes.GET_USERS_USER_ID_COUPONS]: 'couponListWsDTO',
    [ActionTypes.GET_USERS_USER_ID_OVRAVOUCHERS]: null,
    [ActionTypes.POST_USERS_REWARDS_COUPON]: 'usersRewardsCouponData',
    [ActionTypes.GET_CARTS_CART_ID_COUPONS]: null,
    [ActionTypes.POST_CARTS_CART_ID_COUPONS]: null,
    [ActionTypes.DELETE_CARTS_CART_ID_COUPONS_COUPON_ID]: null,
    [ActionTypes.GET_OVRAVOUCHERS]: null,
    [ActionTypes.POST_OVRAVOUCHERS_VOUCHER_ID]: null,
    [ActionTypes.DELETE_OVRAVOUCHERS_VOUCHER_ID]: null,
    [ActionTypes.POST_REDEEM_MEMBER_REWARDS_COUPON]: null,
    [ActionTypes.GET_GRAB_COUPONS]: null,
    [ActionTypes.POST_GRAB_COUPONS]: null,
  }),
  [ActionTypes.GET_USERS_USER_ID_OVRAVOUCHERS_SUCCESS]: (state, { data, filter }) => ({
    ...state,
    loading: false,
    [filter ? 'checkoutVoucherListWsDTO' : 'voucherListWsDTO']: data,
  }),
  [ActionTypes.GET_ALL_ESTAMP_FOR_CURRENT_CUSTOMER_SUCCESS]: (state, { payload }) => ({
    ...state,
    estamps: payload && accountsIn(payload),
  }),
  [LoginTypes.GET_ESTAMP_CAMPAIGNS_SUCCESS]: (state, { payload }) => ({ ...state, estampCampainList: payload.data }),
});
