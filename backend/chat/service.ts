import { type Context, Hono } from 'hono';
import { type LanguageCode, languageNames } from '../shop/languages';
import type { Shop } from '../state/shop';
import type { Chat } from './desk';
import { photoType } from './photo';
import { chatKey, messengerPage, widgetPath, widgetScript } from './widget';

const languages = Object.keys(languageNames) as LanguageCode[];
const bodyOf = async (c: Context) => (await c.req.json().catch(() => null)) ?? {};
const replyOf = ({ id, account, items }: Chat, from = 0) => ({ id, account, items: items.slice(from) });

/** The chat vendors: the service behind the app's own room, the hosted messenger and the bot's widget. */
export function chatService(shop: () => Shop) {
  const openChat = (id: string) => {
    const chat = shop().chatDesk.chats.get(id);
    return chat?.isOpen ? chat : undefined;
  };
  return new Hono()
    .post('/chat/sessions', async (c) => {
      const { key, department, language, visitor } = await bodyOf(c);
      if (key !== chatKey) return c.json({ refusal: 'Unknown account' }, 403);
      const spoken = languages.find((code) => String(language).replace('-', '_').startsWith(code)) ?? 'en';
      const chat = shop().chatDesk.open(department, spoken, visitor ?? {}, shop().now());
      return chat ? c.json(replyOf(chat)) : c.json({ refusal: 'Unknown department' }, 400);
    })
    .post('/chat/sessions/:id/items', async (c) => {
      const { id, message, picture } = await bodyOf(c);
      const chat = openChat(c.req.param('id'));
      if (!chat) return c.json({ refusal: 'The chat has ended' }, 410);
      // Sent again, because its answer was lost.
      const earlier = chat.replies.get(id);
      if (earlier) return c.json(earlier);
      const known = chat.items.length;
      const type = typeof picture === 'string' && photoType(picture);
      if (type) shop().chatDesk.see(chat, { type, base64: picture }, new URL(c.req.url).origin);
      else if (typeof message !== 'string') return c.json({ refusal: 'Neither a text nor a photo' }, 400);
      else if (message.trim()) shop().chatDesk.hear(chat, message);
      const reply = replyOf(chat, known);
      if (id) chat.replies.set(id, reply);
      return c.json(reply);
    })
    .delete('/chat/sessions/:id', (c) => {
      const chat = openChat(c.req.param('id'));
      if (chat) shop().chatDesk.close(chat, shop().outbox);
      return c.json({ ok: true });
    })
    .get('/chat/photos/:id', (c) => {
      const photo = shop().chatDesk.photos.get(c.req.param('id'));
      if (!photo) return c.notFound();
      return c.body(Buffer.from(photo.base64, 'base64'), 200, { 'Content-Type': photo.type });
    })
    .get('/chat/messenger', (c) =>
      c.html(messengerPage(languages.find((code) => code === c.req.query('language')) ?? 'en')),
    )
    .get(widgetPath, (c) => c.body(widgetScript, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }));
}
