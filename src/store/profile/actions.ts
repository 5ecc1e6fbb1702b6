import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: ProfileActions } = createActions({
  ...triplet('postProfileImageUpdate', ['image', 'fileExtension', 'onSuccess', 'onFail']),
  ...triplet('getProfileImage', ['onSuccess', 'onFail']),
  ...triplet('patchUsersUserId', ['userId', 'user', 'onSuccess', 'onFail']),
  ...triplet('getUsersUserId', ['userId', 'fields', 'onSuccess', 'onFail']),
  ...triplet('deleteUsersUserId', ['onSuccess', 'onFail']),
  ...triplet('updateUserProfile', ['data', 'onSuccess', 'onFail']),
  getUserProfile: ['data', 'onComplete'],
  ...triplet('getUserCustomerGroups', null),
  getAccountDeleteQuestioner: ['payload'],
  getAccountDeleteQuestionerSuccess: ['payload'],
  postAccountDelete: ['payload'],
  setOmniChatHashedId: ['data'],
});
