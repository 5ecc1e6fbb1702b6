import { createActions } from '../create-actions';

export const { ActionTypes, Actions: InterestSelectionActions } = createActions({
  getInterestSelection: ['onSuccess', 'onFailure'],
  postRegisterInterestPreference: ['data', 'onSuccess', 'onFailure'],
  postInterestPreference: ['data', 'onSuccess', 'onFailure'],
});
