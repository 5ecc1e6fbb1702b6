import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface EPrepayState {
  loading: boolean;
  error: unknown;
  /** The last answer, whatever was asked for. */
  data?: unknown;
}

export const initialState: EPrepayState = { loading: false, error: null };

/** Paying and pay codes show their own progress. */
const quiet = (state: EPrepayState) => ({ ...state, loading: false });

export const reducer = createReducer(initialState, {
  ...requestHandlers<EPrepayState>({
    [ActionTypes.POST_E_PREPAY_CARD]: 'data',
    [ActionTypes.POST_E_PREPAY_CARD_TO_CART]: 'data',
    [ActionTypes.GET_E_PREPAY_CARD_RECHARGE_AMOUNT_OPTION]: 'data',
    [ActionTypes.POST_E_PREPAID_CARD_DEDUCTION]: 'data',
    [ActionTypes.DELETE_E_PREPAID_CARD_DEDUCTION]: 'data',
    [ActionTypes.POST_E_PREPAID_CARD_DEDUCTION_REVERSE]: 'data',
    [ActionTypes.GET_E_PREPAY_CARD_GEN_CODE]: 'data',
  }),
  [ActionTypes.POST_E_PREPAID_CARD_DEDUCTION]: quiet,
  [ActionTypes.DELETE_E_PREPAID_CARD_DEDUCTION]: quiet,
  [ActionTypes.POST_E_PREPAID_CARD_DEDUCTION_REVERSE]: quiet,
  [ActionTypes.GET_E_PREPAY_CARD_GEN_CODE]: quiet,
});
