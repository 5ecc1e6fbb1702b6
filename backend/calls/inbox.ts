import type { Call, Calls } from '../call';
import { appLink } from '../layouts/layout';
import type { Text } from '../shop/languages';
import { rewardText } from '../shop/reward-texts';
import { createMessages, type Message } from '../state/messages';
import { walletsOf } from '../state/wallets';
import { ordersOf } from './orders';
import { cardRecord } from './wallet/cards';

/** Messages about gift cards that were sent to the member. Only Taiwan's app has a wallet for them. */
function giftMessages(call: Call): Message[] {
  if (call.market.id !== 'tvytw') return [];
  return walletsOf(call).cards.flatMap((card): Message[] => {
    const { gift } = card;
    if (!gift || gift.email !== call.member?.email.toLowerCase()) return [];
    const { cardFace: cardFaceUrl } = cardRecord(call, card);
    return [
      {
        id: card.id,
        status: 'unread',
        postDate: call.shop.now(),
        title: rewardText('giftFrom', gift.senderName),
        text: gift.message,
        landingType: 'eGiftCardReceived',
        reference: JSON.stringify({ token: gift.token, cardFaceUrl, message: call.text(gift.message) }),
        isPersonal: true,
      },
    ];
  });
}

/** A member's own messages and those to everybody; guests get the latter. */
function messagesOf(call: Call): Message[] {
  const { shop, member, market } = call;
  const key = `${member?.uid ?? 'anonymous'} ${market.id}`;
  const reader = member?.hasNoHistory ? 'newMember' : member ? 'member' : 'guest';
  const own = shop.messages.get(key) ?? createMessages(shop.now(), reader);
  own.unshift(...giftMessages(call).filter((gift) => !own.some(({ id }) => id === gift.id)));
  shop.messages.set(key, own);
  return own;
}

const findOutMore: Text = ['Find out more', '了解更多', 'ดูเพิ่มเติม', 'Selengkapnya', 'Tìm hiểu thêm'];

function contentOf(call: Call, { text, link }: Message): string {
  const more = link ? `<p><a href="${appLink(call, link)}">${call.text(findOutMore)}</a></p>` : '';
  return `<p>${call.text(text)}</p>${more}`;
}

const messageRecord = (call: Call, message: Message) => ({
  id: message.id,
  status: message.status,
  title: call.text(message.title),
  postDate: message.postDate.toISOString(),
  contentPreview: call.text(message.text),
  content: contentOf(call, message),
  landingType: message.landingType,
  langingRefVal:
    message.landingType === 'PRODUCT_REVIEW'
      ? ordersOf(call).find(({ steps }) => steps === 5)?.cart.code
      : (message.reference ?? ''),
});

export const inboxCalls = {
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
} satisfies Calls;
