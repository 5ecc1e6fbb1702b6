import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

/** A code that was accepted leaves `loading` raised: the sheet follows its callback instead. */
export interface CouponState {
  loading: boolean;
  error: unknown;
}

export const initialState: CouponState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.APPLY_COUPON_CODE]: fetching,
  [ActionTypes.APPLY_COUPON_CODE_FAILURE]: failure,
  [ActionTypes.REMOVE_COUPON_CODE]: fetching,
  [ActionTypes.REMOVE_COUPON_CODE_FAILURE]: failure,
});
