import { createActions, triplet } from '../create-actions';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: TransactionPasswordActions } = createActions({
  ...triplet('putChangingTransactionPassword', request),
  ...triplet('postCreatingTransactionPassword', request),
  ...triplet('postResetTransactionPassword', ['requestBody']),
  ...triplet('postSendingResetTransactionPasswordEmail', ['onSuccess', 'onFailure']),
  ...triplet('getCheckTransactionPasswordIsSet', ['onSuccess', 'onFailure']),
  ...triplet('postValidateTransactionPassword', request),
});
