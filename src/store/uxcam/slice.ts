import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** State of the session recording while the app runs. */
export interface UxcamState {
  /** The shopper allowed tracking. */
  allowUxcamTracking: boolean;
  isFirstSession: boolean;
  startRecordTime: Date;
  stopRecordTime: Date;
  /** The recording may pause while the shopper is in another app. */
  isShortBreakAllowed: boolean;
  /** Name of the payment mode of the payment in progress. */
  paymentMethod: string;
}

export const initialState: UxcamState = {
  allowUxcamTracking: false,
  isFirstSession: true,
  startRecordTime: new Date(),
  stopRecordTime: new Date(),
  isShortBreakAllowed: false,
  paymentMethod: '',
};

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_ALLOW_UXCAM_TRACKING]: (state, { data }) => ({ ...state, allowUxcamTracking: data }),
  [ActionTypes.SET_IS_FIRST_SESSION]: (state, { data }) => ({ ...state, isFirstSession: data }),
  [ActionTypes.SET_START_RECORD_TIME]: (state) => ({ ...state, startRecordTime: new Date() }),
  [ActionTypes.SET_STOP_RECORD_TIME]: (state) => ({ ...state, stopRecordTime: new Date() }),
  [ActionTypes.SET_IS_SHORT_BREAK_ALLOWED]: (state, { data }) => ({ ...state, isShortBreakAllowed: data }),
  [ActionTypes.SET_PAYMENT_METHOD_FOR_UXCAM]: (state, { data }) => ({ ...state, paymentMethod: data }),
});
