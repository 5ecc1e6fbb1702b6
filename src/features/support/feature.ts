import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The ways between shopper and chain: live chat, contacts, questions and messages. */
export const support: Feature = {
  name: 'support',
  routes: {
    live_chat: () => import('./screens/LiveChatLandingPage'),
    live_chat_chatroom: () => import('./screens/LiveChatRoomPage'),
    LiveChatCameraPage: () => import('./screens/LiveChatCameraPage'),
    live_chat_leaveamessage: () => import('./screens/LeaveMessagePage'),
    LeaveMessageSentPage: () => import('./screens/LeaveMessageSentPage'),
    FreshChatMessager: () => import('./screens/FreshChatMessager'),
    FreshchatPage: () => import('./screens/FreshchatPage'),
    my_account_contactus: () => import('./screens/ContactUs'),
    my_account_contactus_askusaquestion: () => import('./screens/ContactUsQuestionPage'),
    FollowUs: () => import('./screens/FollowUs'),
    InboxPage: () => import('./screens/InboxPage'),
    InboxDetailPage: () => import('./screens/InboxDetailPage'),
  },
  opensOnTop: ['InboxDetailPage'],
  links: [linkTo('LIVECHAT', 'live_chat'), { ...linkTo('INBOX', 'InboxPage'), isForMembers: true }],
};
