import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** What the steps of a forgotten password tell each other. Fields that the home page updates land here too. */
export interface ForgetPasswordState {
  // biome-ignore lint/suspicious/noExplicitAny: the fields of the form, which the backend defines
  forgetPasswordFormData: any;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  resetPasswordFormData: any;
}

export const initialState: ForgetPasswordState = { forgetPasswordFormData: null, resetPasswordFormData: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.UPDATE_REDUX_DATA]: (state, { param }) => (param ? { ...state, ...param } : state),
});
