import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface BankPromotionState {
  loading: boolean;
  error: unknown;
  bankPromotionUrl?: unknown;
  bindCardSuccess?: unknown;
  otpToken: unknown;
}

export const initialState: BankPromotionState = { loading: false, error: null, otpToken: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<BankPromotionState>({
    [ActionTypes.GET_BANK_PROMOTION_LINK_CARD]: 'bankPromotionUrl',
    [ActionTypes.POST_UPDATE_POINTROVE_BIND_CARD_INFO]: 'bindCardSuccess',
    [ActionTypes.REQUEST_POINTROVE_CARD_PROMOTION_OTP]: null,
    [ActionTypes.VERIFY_POINTROVE_CARD_PROMOTION_OTP]: 'bindCardSuccess',
  }),
  [ActionTypes.REQUEST_POINTROVE_CARD_PROMOTION_OTP_SUCCESS]: (state, { data }) =>
    data == null ? state : { ...state, loading: false, otpToken: data },
});
