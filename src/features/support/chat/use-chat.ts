import { useEffect, useState } from 'react';
import type { ChatEvents } from '@/platform/chat/types';
import { type ChatLog, withItem } from './chat-log';
import { currentVisitor } from './visitor';
import { ZendeskChat } from './zendesk-chat';

export type Connection = ChatEvents['ZendeskConnectionEvent']['status'];

/** A chat with a department, open for as long as the component is mounted. */
export function useChat(department: string | undefined) {
  const [log, setLog] = useState<ChatLog>({});
  const [connection, setConnection] = useState<Connection>('CONNECTING');
  const [isAgentAway, setAgentAway] = useState(false);

  useEffect(() => {
    let isLeft = false;
    let subscriptions: { remove(): void }[] = [];
    ZendeskChat.init();
    currentVisitor().then(({ name, email, mobile }) => {
      if (isLeft) return;
      ZendeskChat.setVisitorInfo(name, email, mobile);
      ZendeskChat.startChat(department);
      subscriptions = ZendeskChat.initEmitter(
        ({ account }) => setAgentAway(account !== 'ONLINE'),
        ({ result }) => setLog((before) => withItem(before, result)),
        ({ status }) => setConnection(status),
      );
    });
    return () => {
      isLeft = true;
      ZendeskChat.endChat();
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [department]);

  return { log, connection, isAgentAway, reconnect: () => ZendeskChat.startChat(department) };
}
