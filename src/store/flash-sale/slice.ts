import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

/** One flash sale; the product list gets the record whole. */
export interface FlashSaleSession {
  code?: string;
  /** ISO 8601, as its end. */
  startDate?: string;
  endDate?: string;
  /** The codes of its products. */
  products?: string[];
}

export interface FlashsaleState {
  loading: boolean;
  error: unknown;
  flashsalesList?: FlashSaleSession[];
}

export const initialState: FlashsaleState = { loading: false, error: null, flashsalesList: [] };

export const reducer = createReducer(
  initialState,
  requestHandlers<FlashsaleState>({
    [ActionTypes.GET_FLASHSALES]: (data) => ({ flashsalesList: data?.ovraFlashSales }),
  }),
);
