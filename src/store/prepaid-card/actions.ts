import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: PrepaidCardActions } = createActions({
  ...triplet('postPrepaidcardRecharge', ['payload'], ['payload']),
  ...triplet('prepaidcardRedeem', ['payload'], ['payload']),
  ...triplet('cancelLastTransaction', ['payload'], null),
  ...triplet('activatePrepaidCard', ['payload'], null),
});
