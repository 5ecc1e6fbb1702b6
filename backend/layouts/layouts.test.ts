import { createApp } from '../app';
import { languagesOf } from '../shop/languages';
import { type MarketId, markets } from '../shop/markets';

const app = createApp();
/** A browser's pictures need not be drawn. */
const browser = { headers: { 'user-agent': 'Mozilla/5.0' } };
const contentPages = ['homepage', '/search', '/dmIndex', 'service-and-event', 'makeup', 'B102', 'promo-sun'];

/** The content of all pages of a market, as one text. */
async function contentOf(market: MarketId, language: string): Promise<string> {
  const headers = { 'accept-language': language };
  const paths = [
    '/appDecorate/home',
    '/appDecorate/express',
    '/pageComponent/discover',
    '/pageComponent/list?keyType=PromotionLanding',
    '/staticContent/list?category=followUs',
    ...contentPages.map((label) => `/api/v2/${market}/cms/pages?lang=${language}&pageLabelOrId=${label}`),
  ];
  const replies = await Promise.all(paths.map((path) => app.request(path, { headers })));
  expect(replies.map(({ status }) => status)).toEqual(paths.map(() => 200));
  return (await Promise.all(replies.map((reply) => reply.text()))).join('\n');
}

test.each(Object.keys(markets) as MarketId[])('the pages of %s have pictures, in each language', async (market) => {
  for (const { isocode } of languagesOf(market)) {
    const content = await contentOf(market, isocode);
    // Layouts hold JSON in texts, whose quotes are escaped.
    const pictures = new Set(content.match(/\/medias\/[^"\\]+/g));
    expect(pictures.size).toBeGreaterThan(30);
    for (const path of pictures) expect([path, (await app.request(path, browser)).status]).toEqual([path, 200]);
    expect(content).toContain(`tolvary://${market}/`);
  }
});
