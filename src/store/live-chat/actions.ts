import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: LiveChatActions } = createActions({
  ...triplet('getChatroomConfig', null),
  setZendeskMessages: ['data'],
  deleteZendeskMessages: null,
  setLoading: ['loading'],
});
