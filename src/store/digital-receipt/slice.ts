import type { Receipt } from '@/records/purchases';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface DigitalReceiptListState {
  loading: boolean;
  error: unknown;
  /** One page. */
  DigitalReceiptList?: { DRInfos?: Receipt[] };
}

export const initialState: DigitalReceiptListState = { loading: false, error: null, DigitalReceiptList: {} };

export const reducer = createReducer(
  initialState,
  requestHandlers<DigitalReceiptListState>({ [ActionTypes.GET_DIGITAL_RECEIPT_LIST]: 'DigitalReceiptList' }),
);
