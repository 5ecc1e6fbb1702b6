import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: MyAccountActions } = createActions({
  myAccountInit: ['payload'],
  ...triplet('getMembercarts', ['userId', 'fields']),
  ...triplet('getCustomergroups', ['userId']),
  ...triplet('postUserIdLoyalty', ['userId', 'updateLoyaltyInfoWsDTO']),
  ...triplet('getLoyaltyAttributes', null),
  ...triplet('putChangePassword', ['oldPwd', 'newPwd', 'onSuccess', 'onFailure']),
});
