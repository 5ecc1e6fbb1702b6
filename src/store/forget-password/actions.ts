import { createActions } from '../create-actions';

export const { ActionTypes, Actions: ForgetPasswordActions } = createActions({
  // The home table has the same creator, so the home and address slices take these fields too.
  updateReduxData: ['param'],
});
