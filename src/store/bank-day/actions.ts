import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: BankDayActions } = createActions({
  ...triplet('removeBankDayPromotion', ['payload'], ['payload']),
  ...triplet('applyBankDayPromotion', ['payload'], ['payload']),
  ...triplet('getBankDayPromotion', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  ...triplet('getCRMAccountBalance', ['payload', 'onSuccess', 'onFailure'], ['payload']),
  setHSBCVOPToggle: ['param'],
});
