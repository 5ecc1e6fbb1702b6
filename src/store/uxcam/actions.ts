/*
 * Declares the setters of the recording state; the two with `null` carry no value, as the slice
 * takes the time itself.
 */
import { createActions } from '../create-actions';

export const { ActionTypes, Actions: UxcamActions } = createActions({
  setAllowUxcamTracking: ['data'],
  setIsFirstSession: ['data'],
  setStartRecordTime: null,
  setStopRecordTime: null,
  setIsShortBreakAllowed: ['data'],
  setPaymentMethodForUxcam: ['data'],
});
