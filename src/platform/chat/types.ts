import type { FailedOutcome } from '@/basics/outcome';

export interface ChatVisitor {
  name?: string;
  email: string;
  mobile: string;
}

/** One entry of a chat's log. */
export interface ChatItem {
  id: string;
  /** "VISITOR_MESSAGE", "VISITOR_ATTACHMENT" or "AGENT_MESSAGE"; any other is an image from the agent. */
  type?: string;
  message?: string;
  url?: string;
}

/** What became of something that was sent: nobody knows while there is no answer. */
export type Delivery = 'done' | FailedOutcome;

export interface ChatEvents {
  /** "ONLINE" while an agent can take the chat. */
  ZendeskAccountEvent: { account: string };
  /** The vendor's kit for Android passes the item as JSON. */
  ZendeskChatItemsEvent: { result: ChatItem | string };
  ZendeskConnectionEvent: { status: 'CONNECTING' | 'CONNECTED' | 'UNREACHABLE' };
}

/** The address of the chat service, and the agent's language. */
export interface ChatService {
  url: string;
  language: string;
}
