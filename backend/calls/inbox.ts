import type { Call, Calls } from '../call';
import { createMessages, type Message } from '../state/messages';
import { ordersOf } from './orders';

/** A member's own messages and those to everybody; guests get the latter. */
function messagesOf({ shop, member, market }: Call): Message[] {
  const key = `${member?.uid ?? 'anonymous'} ${market.id}`;
  const own = shop.messages.get(key) ?? createMessages(shop.now(), member !== undefined);
  shop.messages.set(key, own);
  return own;
}

const messageRecord = (call: Call, { title, text, ...message }: Message) => ({
  id: message.id,
  status: message.status,
  title: call.text(title),
  postDate: message.postDate.toISOString(),
  contentPreview: call.text(text),
  content: `<p>${call.text(text)}</p>`,
  landingType: message.landingType,
  langingRefVal:
    message.landingType === 'PRODUCT_REVIEW' ? ordersOf(call).find(({ steps }) => steps === 5)?.cart.code : '',
});

export const inboxCalls: Calls = {
  inboxListAPI(call) {
    const { page = 0, size = 10 } = call.body;
    const shown = messagesOf(call).slice(page * size, (page + 1) * size);
    return shown.map((message) => messageRecord(call, message));
  },
  inboxCountAPI: (call) =>
    ['unread', 'read'].map((status) => ({
      status,
      count: messagesOf(call).filter((message) => message.status === status).length,
    })),
  inboxUpdateAPI(call) {
    const ids = [call.body.msgIds].flat().map(String);
    for (const message of messagesOf(call)) {
      if (call.body.status === 'READ' && ids.includes(message.id)) message.status = 'read';
    }
    return true;
  },
};
