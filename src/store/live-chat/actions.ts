import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = { getChatroomConfig: Callbacks };

export const { ActionTypes, Actions: LiveChatActions } = createActions({
  ...triplet('getChatroomConfig', ['onSuccess', 'onFailure']),
  setZendeskMessages: ['data'],
  deleteZendeskMessages: null,
  setLoading: ['loading'],
}).typed<Requests>();
