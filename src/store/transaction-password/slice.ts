import { createReducer, failure } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface TransactionPasswordState {
  loading: boolean;
  error: unknown;
  data?: unknown;
  /** Missing until the first check. */
  isSetTransactionPassword?: boolean;
}

export const initialState: TransactionPasswordState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<TransactionPasswordState>({
    [ActionTypes.PUT_CHANGING_TRANSACTION_PASSWORD]: 'data',
    [ActionTypes.POST_CREATING_TRANSACTION_PASSWORD]: 'data',
    [ActionTypes.POST_RESET_TRANSACTION_PASSWORD]: 'data',
    [ActionTypes.POST_SENDING_RESET_TRANSACTION_PASSWORD_EMAIL]: 'data',
    [ActionTypes.POST_VALIDATE_TRANSACTION_PASSWORD]: 'data',
    [ActionTypes.GET_CHECK_TRANSACTION_PASSWORD_IS_SET]: (data) => ({ data, isSetTransactionPassword: true }),
  }),
  // A refusal is the answer "no", not an error. A lost connection is not an answer: what was known stays.
  [ActionTypes.GET_CHECK_TRANSACTION_PASSWORD_IS_SET_FAILURE]: (state, action) =>
    action.error?.isUnanswered
      ? failure(state, action)
      : { ...state, loading: false, data: undefined, isSetTransactionPassword: false },
});
