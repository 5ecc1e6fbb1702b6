import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { LiveChatActions } from '@/store/live-chat/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

/** Each chat engine has rooms of its own. */
function chatEngine(): string {
  const engine = BuConfigFlags.getLiveChatMethod();
  if (!engine) throw { code: 'NO_LIVE_CHAT' };
  return engine;
}

export const ChatSaga = defineCalls(LiveChatActions, {
  getChatroomConfig: {
    mode: 'latest',
    record: ApiEndpoints.chatroomConfigListApi,
    path: () => ({ type: chatEngine() }),
    lists: ['data?'],
    success: [dispatch(LiveChatActions.getChatroomConfigSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [
      dispatch(LiveChatActions.getChatroomConfigFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
});
