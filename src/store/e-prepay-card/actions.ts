import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: EPrepayCardActions } = createActions({
  ...triplet('postEPrepayCard', ['onSuccess', 'onFailure']),
  ...triplet('postEPrepaidCardDeduction', ['amount', 'onSuccess', 'onFailure']),
  ...triplet('deleteEPrepaidCardDeduction', ['onSuccess', 'onFailure']),
  ...triplet('postEPrepaidCardDeductionReverse', ['baseSiteId', 'userId']),
  ...triplet('postEPrepayCardToCart', ['onSuccess', 'onFailure']),
  ...triplet('getEPrepayCardRechargeAmountOption', ['cartId', 'onSuccess', 'onFailure']),
  ...triplet('getEPrepayCardGenCode', ['payload', 'onSuccess', 'onFailure']),
});
