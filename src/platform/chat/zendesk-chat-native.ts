import axios from 'axios';
import { isProductionBuild } from '@/basics/is-production-build';
import { type FailedOutcome, isRefusal, markAsRefused, outcomeOf } from '@/basics/outcome';
import { retryDelays } from '@/basics/retry-delays';
import { readLocalFile } from '../local-file';
import { pauseBeforeRetry } from '../pause-before-retry';
import { takePhoto } from '../photos';
import { randomUuid } from '../random-uuid';
import { vendorRecord } from '../vendor-record';
import type { ChatEvents, ChatItem, ChatService, ChatVisitor, Delivery } from './types';

export interface Chat {
  opening: { key: string; department: string; language: string; visitor?: ChatVisitor; pushToken?: string };
  /** Its address at the service, once it is connected. */
  url?: string;
  /** The ids of texts and photos that have no answer yet. Sent again, they keep theirs, and arrive once. */
  unanswered: Map<string, string>;
}

interface Reply {
  id: string;
  account: string;
  items: ChatItem[];
}

type Listener<Name extends keyof ChatEvents> = (payload: ChatEvents[Name]) => void;

const http = axios.create({ timeout: 20_000 });
const listeners: { [Name in keyof ChatEvents]: Set<Listener<Name>> } = {
  ZendeskAccountEvent: new Set(),
  ZendeskChatItemsEvent: new Set(),
  ZendeskConnectionEvent: new Set(),
};
let account = { key: '', url: '', language: '' };
let visitor: ChatVisitor | undefined;
let pushToken: string | undefined;
let isObserved = false;
let current: Chat | undefined;
let queue: Promise<unknown> = Promise.resolve();

/** The visitors' messages, identities and push tokens are not recorded. */
const note = (operation: string, ...values: unknown[]) => vendorRecord.add('zendesk', operation, ...values);

/** A late answer of a chat that has ended must not show in the next one. */
function emit<Name extends keyof ChatEvents>(chat: Chat, name: Name, payload: ChatEvents[Name]): void {
  if (isObserved && chat === current) for (const listener of listeners[name]) listener(payload);
}

/** Requests are sent in the order of the calls, so the end of a chat never overtakes a message or an upload. */
function inTurn(work: () => Promise<unknown>): Promise<Delivery> {
  const outcome = queue.then(work).then((): Delivery => 'done', outcomeOf);
  queue = outcome;
  return outcome;
}

function report(chat: Chat, { account, items }: Reply): void {
  for (const result of items) emit(chat, 'ZendeskChatItemsEvent', { result });
  emit(chat, 'ZendeskAccountEvent', { account });
}

async function connect(chat: Chat): Promise<string> {
  if (chat.url) return chat.url;
  emit(chat, 'ZendeskConnectionEvent', { status: 'CONNECTING' });
  try {
    if (isProductionBuild()) throw new Error('This build has no chat kit');
    const { data } = await http.post<Reply>(`${account.url}/chat/sessions`, chat.opening);
    report(chat, data);
    chat.url = `${account.url}/chat/sessions/${encodeURIComponent(data.id)}`;
    emit(chat, 'ZendeskConnectionEvent', { status: 'CONNECTED' });
    return chat.url;
  } catch (error) {
    emit(chat, 'ZendeskConnectionEvent', { status: 'UNREACHABLE' });
    // Nothing was sent into the chat yet.
    markAsRefused(error);
    throw error;
  }
}

const photoAt = (path: string) => async () => {
  try {
    return { picture: (await readLocalFile(path)).base64 };
  } catch (error) {
    markAsRefused(error);
    throw error;
  }
};

/** Repeats it while there is no answer. */
async function sendPart(chat: Chat, url: string, part: object): Promise<void> {
  const content = JSON.stringify(part);
  const id = chat.unanswered.get(content) ?? randomUuid();
  chat.unanswered.set(content, id);
  let failure: unknown;
  for (const pause of retryDelays) {
    await pauseBeforeRetry(pause);
    try {
      const { data } = await http.post<Reply>(url, { id, ...part });
      chat.unanswered.delete(content);
      return report(chat, data);
    } catch (error) {
      failure = error;
      if (!isRefusal(error)) continue;
      chat.unanswered.delete(content);
      break;
    }
  }
  throw failure;
}

/** Stops at the first part that fails. */
function send(...parts: (() => Promise<object>)[]): Promise<Delivery> {
  const chat = current;
  if (!chat) return Promise.resolve('refused');
  return inTurn(async () => {
    const url = `${await connect(chat)}/items`;
    for (const part of parts) await sendPart(chat, url, await part());
  });
}

/**
 * Replaces the chat vendor's kit, and talks to the stand-in's agents; in a `*_prod` build no chat connects. No call
 * rejects: those that send resolve with what became of it.
 */
export const ZendeskChatNative = {
  init(key: string, service: ChatService): void {
    note('init');
    account = { key, ...service };
  },

  /** Starts the delivery of events. */
  setObserver(): void {
    isObserved = true;
  },

  addListener<Name extends keyof ChatEvents>(name: Name, listener: Listener<Name>): { remove(): void } {
    listeners[name].add(listener);
    return { remove: () => void listeners[name].delete(listener) };
  },

  /** Takes effect with the next chat. */
  setVisitorInfo(info: ChatVisitor): void {
    note('setVisitorInfo');
    visitor = info;
  },

  /**
   * Ends the open chat first. If it fails to connect, the next message tries again. Given a chat that has ended, it goes
   * on with that one, to send again what has no answer yet.
   */
  startChat(department: string, earlier?: Chat): Chat {
    ZendeskChatNative.endChat();
    note('startChat', department);
    const opening = { key: account.key, language: account.language, department, visitor, pushToken };
    const chat = earlier ?? { opening, unanswered: new Map<string, string>() };
    current = chat;
    void inTurn(() => connect(chat));
    return chat;
  },

  sendChat: (message: string, photoPaths: string[] = []): Promise<Delivery> =>
    send(async () => ({ message }), ...photoPaths.map(photoAt)),

  sendImageByPath: (path: string): Promise<Delivery> => send(photoAt(path)),

  endChat(): void {
    const chat = current;
    if (!chat) return;
    note('endChat');
    current = undefined;
    // With something unanswered it may go on. Otherwise the service ends it in time.
    void inTurn(async () => chat.url && chat.unanswered.size === 0 && http.delete(chat.url));
  },

  // No screen uses these yet.
  /** Takes a photo with the phone's own camera app, and sends it. A cancelled one was never sent: it is refused. */
  async takePhoto(onDone: () => void, onFailed: (outcome: FailedOutcome) => void): Promise<void> {
    const photo = await takePhoto().catch(() => undefined);
    const delivery = photo ? await ZendeskChatNative.sendImageByPath(photo.uri) : 'refused';
    if (delivery === 'done') onDone();
    else onFailed(delivery);
  },

  /** The device that the service notifies of answers. Like the visitor, it takes effect with the next chat. */
  setToken(token: string): void {
    note('setToken');
    pushToken = token;
  },

  unregisterPushToken(): void {
    note('unregisterPushToken');
    pushToken = undefined;
  },
};
