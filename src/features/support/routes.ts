import type { ChatRoomConfig } from '@/records/chat-room';
import type { InboxMessage } from '@/store/inbox/slice';

declare module '@/navigation/routes' {
  interface Routes {
    live_chat: undefined;
    live_chat_chatroom: {
      chatRoomConfig: ChatRoomConfig;
      /** Unsent text from an earlier visit. */
      currentMessage?: string;
      onCurrentMessageChange?(text: string): void;
    };
    /** `comment`: what the shopper has begun to write. `onSent` runs once the message has arrived. */
    live_chat_leaveamessage: { chatRoomConfig: ChatRoomConfig; comment?: string; onSent?(): void };
    LeaveMessageSentPage: undefined;
    my_account_contactus: undefined;
    my_account_contactus_askusaquestion: { formId?: string } | undefined;
    FollowUs: undefined;
    /** `fcWebMessager` is the messenger's address. */
    FreshChatMessager: { chatRoomConfig: ChatRoomConfig; fcWebMessager?: string };
    FreshchatPage: { chatRoomConfig: ChatRoomConfig };
    InboxPage: undefined;
    /** `readCallback` runs once the middleware has marked the message as read. */
    InboxDetailPage: { inboxInfo: InboxMessage; readCallback?: () => void };
    // No screen uses these yet.
    /** Needs an open chat. The room itself takes its photos with the profile's camera. */
    LiveChatCameraPage: undefined;
  }
}
