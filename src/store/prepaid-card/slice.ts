import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface PrepaidCardState {
  loading: boolean;
  error: unknown;
  prepaidCardTransactionWsDTO?: unknown;
}

export const initialState: PrepaidCardState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<PrepaidCardState>(
    {
      [ActionTypes.POST_PREPAIDCARD_RECHARGE]: 'prepaidCardTransactionWsDTO',
      [ActionTypes.PREPAIDCARD_REDEEM]: 'prepaidCardTransactionWsDTO',
      [ActionTypes.CANCEL_LAST_TRANSACTION]: null,
      [ActionTypes.ACTIVATE_PREPAID_CARD]: null,
    },
    'payload',
  ),
);
