import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface InvoiceState {
  loading: boolean;
  error: unknown;
}

export const initialState: InvoiceState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<InvoiceState>({
    [ActionTypes.SET_INVOICE_OPTIONS]: null,
    [ActionTypes.CREATE_INVOICE_OPTIONS]: null,
    [ActionTypes.UPDATE_INVOICE_OPTIONS]: null,
  }),
);
