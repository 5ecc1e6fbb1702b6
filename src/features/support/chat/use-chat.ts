import { useEffect, useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { announce } from '@/platform/announce';
import type { ChatEvents } from '@/platform/chat/types';
import { answersSince, type ChatLog, withItem } from './chat-log';
import { currentVisitor } from './visitor';
import { ZendeskChat } from './zendesk-chat';

export type Connection = ChatEvents['ZendeskConnectionEvent']['status'];

const photo = () => I18n.translate('liveChatRoom_label_agentPhoto');

/**
 * A chat with a department, open for as long as the component is mounted. Screen readers hear the agent's answers when
 * they arrive.
 */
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

  const announced = useRef(log);
  useEffect(() => {
    const answers = answersSince(announced.current, log);
    announced.current = log;
    if (answers.length === 0) return;
    // Of several announcements only the last one is heard.
    announce(answers.map(({ item, isText }) => (isText ? item.message : photo())).join('\n'));
  }, [log]);

  return { log, connection, isAgentAway, reconnect: () => ZendeskChat.startChat(department) };
}
