export interface ChatVisitor {
  name?: string;
  email: string;
  mobile: string;
}

/** One entry of a chat's log. */
export interface ChatItem {
  id: string;
  /** "VISITOR_MESSAGE", "VISITOR_ATTACHMENT" or "AGENT_MESSAGE"; any other is a picture from the agent. */
  type?: string;
  message?: string;
  url?: string;
}

export interface ChatEvents {
  /** "ONLINE" while an agent can take the chat. */
  ZendeskAccountEvent: { account: string };
  /** The vendor's kit for Android hands the item over as JSON. */
  ZendeskChatItemsEvent: { result: ChatItem | string };
  ZendeskConnectionEvent: { status: 'CONNECTING' | 'CONNECTED' | 'UNREACHABLE' };
}

/** Where the chat is served, and the language that the agent is to speak. */
export interface ChatService {
  url: string;
  language: string;
}
