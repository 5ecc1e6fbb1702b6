import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** What the steps of a forgotten password share. Fields that the home page updates land here too. */
export interface ForgetPasswordState {
  /** The fields of the form, which the backend defines. */
  forgetPasswordFormData: unknown;
  resetPasswordFormData: unknown;
}

export const initialState: ForgetPasswordState = { forgetPasswordFormData: null, resetPasswordFormData: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.UPDATE_REDUX_DATA]: (state, { param }) => (param ? { ...state, ...param } : state),
});
