import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    live_chat: ParamsToCome;
    live_chat_chatroom: ParamsToCome;
    live_chat_leaveamessage: ParamsToCome;
    LeaveMessageSentPage: ParamsToCome;
    my_account_contactus: ParamsToCome;
    my_account_contactus_askusaquestion: ParamsToCome;
    FollowUs: ParamsToCome;
    FreshChatMessager: ParamsToCome;
    FreshchatPage: ParamsToCome;
    InboxPage: ParamsToCome;
    InboxDetailPage: ParamsToCome;
  }
}
