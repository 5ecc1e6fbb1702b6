import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { everydayCard, isDeclined, maskCard } from '../shop/cards';
import { inLanguage } from '../shop/languages';
import type { Shop } from '../state/shop';
import { languageOf } from '../web-shop';
import { cardFields, cardProblem, type Say } from './gateway-forms';
import { framed } from './page-frame';
import { words } from './words';

function speakerOf(c: Context) {
  const language = languageOf(c);
  const say: Say = (name) => (words[name] ? inLanguage(words[name], language) : name);
  const show = (body: string) => {
    const summary = `<p>${say('linkIntro')}</p>`;
    const html = framed({ language, provider: 'Harbour Bank', tint: '#8C1D2F', summary, body });
    return c.html(html, 200, { 'Cache-Control': 'no-store' });
  };
  return { say, show };
}

const form = (say: Say, token: string) =>
  `<main><form action="/bank/linkCard/answer?token=${token}" novalidate>${cardFields(say)}
<p id="problem" role="alert" data-offline="${say('offline')}"></p><button>${say('link')}</button></form></main>
<aside><p><a href="/terms-conditions">${say('terms')}</a> · <a href="/privacy-policy?page=privacyPolicy">${say('privacy')}</a></p>
${say('testCards')}<div><button data-card="${everydayCard}">Visa ${everydayCard.slice(-4)}</button></div></aside>`;

/** The partner bank's pages, on which a member enters the card for its programme. */
export function linkCardPages(currentShop: () => Shop) {
  const linkOf = (c: Context) =>
    [...currentShop().paymentAccounts.values()]
      .map(({ cardLink }) => cardLink)
      .find((link) => link && link.token === c.req.query('token'));

  const pages = new Hono();
  pages.get('/bank/linkCard', (c) => {
    const { say, show } = speakerOf(c);
    const link = linkOf(c);
    return show(link ? form(say, link.token) : `<main><h2>${say('expired')}</h2></main>`);
  });
  pages.post('/bank/linkCard/answer', async (c) => {
    const { say } = speakerOf(c);
    const link = linkOf(c);
    if (!link) return c.json({ problem: say('expired') });
    const answer = (await c.req.json().catch(() => undefined)) ?? {};
    const text = (name: string) => String(answer[name] ?? '').replace(/\s/g, '');
    const problem = cardProblem(text('card'), text('expiry'), text('cvc'), currentShop().now());
    const number = maskCard(text('card'));
    if (problem || isDeclined(number)) return c.json({ problem: say(problem ?? 'notOurCard') });
    link.card = { id: randomUUID(), number };
    const info = encodeURIComponent(`EUID=${link.token}&CID=${link.card.id}&UID=${link.memberUid}`);
    return c.json({ url: `${new URL(c.req.url).origin}/bank/linkCard/success?info=${info}` });
  });
  pages.get('/bank/linkCard/success', (c) => {
    const { say, show } = speakerOf(c);
    return show(`<main><h2>${say('cardTaken')}</h2></main>`);
  });
  return pages;
}
