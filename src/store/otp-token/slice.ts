import type { OtpTokenInfo } from '@/records/form';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface OtpTokenState {
  loading: boolean;
  error: unknown;
  otpToken: OtpTokenInfo | null;
  /** The type of the last action. */
  action: string;
}

export const initialState: OtpTokenState = { loading: false, error: null, otpToken: null, action: '' };

export const reducer = createReducer(initialState, {
  [ActionTypes.REQUEST_OTP_TOKEN]: (state) => ({ ...fetching(state), action: ActionTypes.REQUEST_OTP_TOKEN }),
  [ActionTypes.REQUEST_OTP_TOKEN_SUCCESS]: (state, { type, data }) => ({
    ...state,
    loading: false,
    action: type,
    otpToken: data,
  }),
  [ActionTypes.REQUEST_OTP_TOKEN_FAILURE]: (state, action) => ({ ...failure(state, action), action: action.type }),
});
