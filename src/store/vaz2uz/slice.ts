import type { StoreRecord } from '@/records/store';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

export interface Vaz2uzState {
  /** Where the prescribed products are picked up; an empty text while none is chosen. */
  selectedPharmacyStore?: StoreRecord | '' | null;
  /** The consultation that was asked for last, whether a doctor was free or not. */
  sessionId: string | null;
  /** When the prescription cart expires, in seconds since the epoch; 0 while no countdown runs. */
  timeSpan?: number;
  /** The prescription that expires then. This device knows no deadline of one that was made out on another. */
  prescriptionCode?: string;
}

export const initialState: Vaz2uzState = { selectedPharmacyStore: null, sessionId: null, timeSpan: 0 };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_DOCTOR_AVAILABILITY]: (state, { payload }) => ({ ...state, sessionId: payload?.sessionId }),
  [ActionTypes.SET_APP_CART_COUNT_DOWN]: (state, { payload }) => ({
    ...state,
    timeSpan: payload?.timeSpan,
    prescriptionCode: payload?.prescriptionCode,
  }),
  [ActionTypes.SET_APP_SELECTED_PHARMACY_STORE]: (state, { payload }) => ({
    ...state,
    selectedPharmacyStore: payload?.selectedPharmacyStore,
  }),
});
