import type { ChatRoomConfig } from '@/records/chat-room';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface ChatState {
  loading: boolean;
  error: unknown;
  chatroomConfigList: ChatRoomConfig[];
  /** What was typed in a room and not sent, by the room's place in the list. */
  zendeskMessages: Record<number, string>;
}

export const initialState: ChatState = { loading: false, error: null, chatroomConfigList: [], zendeskMessages: {} };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_CHATROOM_CONFIG]: fetching,
  [ActionTypes.GET_CHATROOM_CONFIG_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    chatroomConfigList: data?.data ?? state.chatroomConfigList,
  }),
  [ActionTypes.GET_CHATROOM_CONFIG_FAILURE]: failure,
  [ActionTypes.SET_ZENDESK_MESSAGES]: (state, { data }) => ({
    ...state,
    zendeskMessages: { ...state.zendeskMessages, ...data },
  }),
  [ActionTypes.DELETE_ZENDESK_MESSAGES]: (state) => ({ ...state, zendeskMessages: {} }),
  [ActionTypes.SET_LOADING]: (state, { loading }) => ({ ...state, loading: Boolean(loading) }),
});
