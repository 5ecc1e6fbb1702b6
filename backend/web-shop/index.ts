import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { findLanguage, inLanguage, type LanguageCode, languageNames, type Text } from '../shop/languages';
import { anyOtherPage, type Page, pages, style } from './pages';
import { paymentPages } from './payment-pages';
import { receiptPdf } from './receipt-pdf';

const COOKIE = 'language';

/** Links contain no language: the shop's pages use that of the last request from the app in the same browser. */
export function rememberLanguage(c: Context, answer: Response): void {
  const spoken = findLanguage(c.req.query('lang') ?? c.req.header('Accept-Language'))?.language;
  if (!spoken || spoken === getCookie(c, COOKIE)) return;
  answer.headers.append('Set-Cookie', `${COOKIE}=${spoken}; Path=/; SameSite=Lax`);
}

export function languageOf(c: Context): LanguageCode {
  const remembered = getCookie(c, COOKIE) ?? '';
  if (Object.hasOwn(languageNames, remembered)) return remembered as LanguageCode;
  const tag = (c.req.header('Accept-Language') ?? '').toLowerCase();
  if (tag.startsWith('zh')) return /cn|hans/.test(tag.split(',')[0] ?? '') ? 'zh_CN' : 'zh_HK';
  return (['th', 'id', 'vi'] as const).find((language) => tag.startsWith(language)) ?? 'en';
}

function draw(c: Context, page: Page): Response {
  const language = languageOf(c);
  const say = (text: Text) => inLanguage(text, language);
  const { title, body } = page(say, c.req.param('id') ?? '', c.req.query());
  const head = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${say(title)}</title>`;
  const start = `<!DOCTYPE html><html lang="${language.replace('_', '-')}">${head}<style>${style}</style>`;
  return c.html(`${start}<h1>${say(title)}</h1>${body}`);
}

/** The pages of the web shop that the app shows in its web view. */
export const webShop = new Hono();

webShop.get('/receipts/DownloadAllImage', (c) =>
  c.body(receiptPdf(c.req.query('number') ?? ''), 200, { 'Content-Type': 'application/pdf' }),
);
for (const [path, page] of Object.entries({ ...pages, ...paymentPages })) webShop.get(path, (c) => draw(c, page));
// Any other address in a frame: the app must not open inside itself.
webShop.get('*', async (c, next) => {
  const isPage = c.req.header('Sec-Fetch-Dest') === 'iframe' && !/\.\w+$/.test(c.req.path);
  return isPage ? draw(c, anyOtherPage) : next();
});
