import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: DigitalReceiptActions } = createActions({
  ...triplet('getDigitalReceiptList', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('patchDigitalReceiptFlag', ['submitData', 'onSuccess', 'onFailure']),
});
