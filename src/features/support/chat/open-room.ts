import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ChatRoomConfig } from '@/records/chat-room';
import { commonPart, isSameShopper } from '@/store/common-part';
import { dispatch, storeState } from '@/store/current-store';
import { LiveChatActions } from '@/store/live-chat/actions';

/** Opens a room in the market's chat engine. An unsent text belongs to the room's index in the list. */
export function openRoom(chatRoomConfig: ChatRoomConfig, index: number): void {
  if (BuConfigFlags.getLiveChatMethod() === 'Zendesk') {
    const before = commonPart(storeState());
    NavigationService.navigate('live_chat_chatroom', {
      chatRoomConfig,
      currentMessage: storeState().chat.zendeskMessages[index] ?? '',
      onCurrentMessageChange(text) {
        // A text that could not be sent comes back late, perhaps when somebody else uses the phone.
        if (isSameShopper(before, commonPart(storeState())))
          dispatch(LiveChatActions.setZendeskMessages({ [index]: text }));
      },
    });
  } else if (BuConfigFlags.isFreshChatWebMessager()) {
    const fcWebMessager = BuConfigFlags.getFreshChatWebMessagerURL();
    NavigationService.navigate('FreshChatMessager', { chatRoomConfig, fcWebMessager });
  } else {
    NavigationService.navigate('FreshchatPage', { chatRoomConfig });
  }
  FaEventLog.sendCSEventLog(chatRoomConfig.title);
}
