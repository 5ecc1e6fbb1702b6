import { LiveChatActions } from '@/store/live-chat/actions';
import { defineCalls } from './engine/define-calls';

export const ChatSaga = defineCalls(LiveChatActions, {});
