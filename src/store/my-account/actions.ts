import { createActions, triplet } from '../create-actions';
import type { Done, Failed } from '../request-types';

type Requests = {
  myAccountInit: [payload?: object];
  getMembercarts: [userId: string, fields?: string];
  postUserIdLoyalty: [userId: string, updateLoyaltyInfoWsDTO: object];
  putChangePassword: [oldPwd: string, newPwd: string, onSuccess?: Done, onFailure?: Failed];
};

export const { ActionTypes, Actions: MyAccountActions } = createActions({
  myAccountInit: ['payload'],
  ...triplet('getMembercarts', ['userId', 'fields']),
  ...triplet('getCustomergroups', ['userId']),
  ...triplet('postUserIdLoyalty', ['userId', 'updateLoyaltyInfoWsDTO']),
  ...triplet('getLoyaltyAttributes', null),
  ...triplet('putChangePassword', ['oldPwd', 'newPwd', 'onSuccess', 'onFailure']),
}).typed<Requests>();
