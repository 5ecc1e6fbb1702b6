import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface CouponDetailState {
  loading: boolean;
  error: unknown;
  action: string;
  /** What was asked for, and the last answer. */
  couponId: unknown;
  couponDetail?: unknown;
}

export const initialState: CouponDetailState = { loading: false, error: null, action: '', couponId: '' };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_COUPON_LIST]: (state, { payload }) => ({ ...fetching(state), couponId: payload }),
  [ActionTypes.GET_COUPON_LIST_SUCCESS]: (state, { type, payload }) => ({
    ...state,
    loading: false,
    action: type,
    couponDetail: payload,
  }),
  [ActionTypes.GET_COUPON_LIST_FAILURE]: (state, action) => ({ ...failure(state, action), action: action.type }),
});
