import type { ChatItem } from '@/platform/chat/types';

/** By id, so that numbered items are in their order and the others as they came. */
export type ChatLog = Record<string, ChatItem>;

function readItem(result: ChatItem | string): ChatItem | undefined {
  try {
    return typeof result === 'string' ? JSON.parse(result) : result;
  } catch {
    return undefined;
  }
}

/** If an item is reported twice, the first version stays. */
export function withItem(log: ChatLog, result: ChatItem | string): ChatLog {
  const item = readItem(result);
  return !item || item.id in log ? log : { ...log, [item.id]: item };
}

export interface Bubble {
  item: ChatItem;
  isOwn: boolean;
  isText: boolean;
  /** Consecutive texts of one speaker are grouped. */
  joinsPrevious: boolean;
  joinsNext: boolean;
}

/** What the agent has said since an earlier state of the log. */
export const answersSince = (earlier: ChatLog, log: ChatLog): Bubble[] =>
  bubblesOf(log).filter(({ item, isOwn }) => !isOwn && !(item.id in earlier));

export function bubblesOf(log: ChatLog): Bubble[] {
  return Object.values(log).flatMap((item, at, items) => {
    if (!item.type) return [];
    const isText = item.type === 'VISITOR_MESSAGE' || item.type === 'AGENT_MESSAGE';
    const joins = (index: number) => isText && items[index]?.type === item.type;
    const isOwn = item.type === 'VISITOR_MESSAGE' || item.type === 'VISITOR_ATTACHMENT';
    return { item, isOwn, isText, joinsPrevious: joins(at - 1), joinsNext: joins(at + 1) };
  });
}
