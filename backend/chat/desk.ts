import { randomUUID } from 'node:crypto';
import type { ChatItem, ChatVisitor } from '@/platform/chat/types';
import type { Outbox } from '../accounts/outbox';
import { inLanguage, type LanguageCode } from '../shop/languages';
import { agentWords } from './words';

const departments = ['General', 'Orders', 'Beauty', 'Pharmacy'];

/**
 * The pharmacists work from nine in the morning, where it is earliest, to ten in the evening, where it is latest: from
 * 1 to 15 o'clock UTC. At other times their room takes a message.
 */
const isAway = (department: string, now: Date) =>
  department === 'Pharmacy' && (now.getUTCHours() < 1 || now.getUTCHours() >= 15);

export interface Chat {
  id: string;
  department: string;
  account: string;
  language: LanguageCode;
  visitor: Partial<ChatVisitor>;
  items: ChatItem[];
  /** What was answered to the visitor's texts and photos, by the ids that the app gives them. */
  replies: Map<string, object>;
  isOpen: boolean;
}

/** The chat service's agents, and their conversations. */
export class ChatDesk {
  readonly chats = new Map<string, Chat>();
  readonly photos = new Map<string, { type: string; base64: string }>();

  /** Undefined for a department that does not exist. */
  open(department: string, language: LanguageCode, visitor: Chat['visitor'], now: Date): Chat | undefined {
    if (!departments.includes(department)) return undefined;
    const account = isAway(department, now) ? 'OFFLINE' : 'ONLINE';
    const chat = {
      id: randomUUID(),
      department,
      account,
      language,
      visitor,
      items: [],
      replies: new Map(),
      isOpen: true,
    };
    this.chats.set(chat.id, chat);
    answer(chat, 'hello');
    answer(chat, 'offer');
    return chat;
  }

  hear(chat: Chat, message: string): void {
    const isFirst = !chat.items.some(({ type }) => type === 'VISITOR_MESSAGE');
    add(chat, { type: 'VISITOR_MESSAGE', message });
    answer(chat, isFirst && agentWords.has(chat.department) ? chat.department : 'noted');
  }

  see(chat: Chat, photo: { type: string; base64: string }, origin: string): void {
    const id = randomUUID();
    this.photos.set(id, photo);
    add(chat, { type: 'VISITOR_ATTACHMENT', url: `${origin}/chat/photos/${id}` });
    answer(chat, 'photo');
  }

  /** A message for agents who are away is confirmed by e-mail. */
  close(chat: Chat, outbox: Outbox): void {
    chat.isOpen = false;
    const { account, visitor, items } = chat;
    if (account === 'ONLINE' || !visitor.email || items.length === 0) return;
    const said = items.flatMap(({ message }) => message ?? []).join(' ');
    const photos = items.filter(({ url }) => url).length;
    outbox.send({ channel: 'EMAIL', to: visitor.email, text: `We have your message: ${said} (photos: ${photos})` });
  }
}

const add = ({ items }: Chat, item: Omit<ChatItem, 'id'>) => items.push({ id: String(items.length + 1), ...item });

function answer(chat: Chat, key: string): void {
  const text = agentWords.get(key);
  if (text && chat.account === 'ONLINE') add(chat, { type: 'AGENT_MESSAGE', message: inLanguage(text, chat.language) });
}
