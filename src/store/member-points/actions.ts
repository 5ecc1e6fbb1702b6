import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: MemberPointsActions } = createActions({
  ...triplet('getUsersUserIdMemberPointBalance', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getUsersUserIdMemberPointTransactions', ['payload']),
  ...triplet('getPayWithPoints', ['payload'], ['payload']),
  ...triplet('redeemMemberPoints', ['payload'], ['payload']),
  ...triplet('deleteUsersUserIdCartsCartIdPaywithpoints', ['payload']),
});
