import { createReducer, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

/** Results go to the callers alone, so nothing lowers `loading`: no screen may wait for it. */
export interface CitiPayWithPointState {
  loading: boolean;
  error: unknown;
  data?: unknown;
}

export const initialState: CitiPayWithPointState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.CITY_PAY_WITH_POINT_GET_OTP]: fetching,
  [ActionTypes.CITY_PAY_WITH_POINT_IS_FIRST_TIME_USER]: fetching,
  [ActionTypes.CITY_PAY_WITH_POINT_REDEMPTION_INFO]: fetching,
  [ActionTypes.CITY_PAY_WITH_POINT_VERIFY_OTP]: fetching,
});
