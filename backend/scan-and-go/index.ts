import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Context, Hono } from 'hono';
import { buildSettings } from '@/config/build/build-settings';
import { memberOfToken } from '../answer';
import { RepeatedRequests } from '../repeated-requests';
import { isMarket, type MarketId, markets } from '../shop/markets';
import { findStore, shownName } from '../shop/stores';
import type { Member } from '../state/members';
import type { ScanShopper } from '../state/scan-and-go';
import type { Shop } from '../state/shop';
import { addItem, nameOf, Problem, setQuantity, shopperRecord } from './basket';
import { scanAndGoGateway } from './gateway';
import { beginPayment, takeResult } from './payments';
import { pageWords, speaker } from './words';

export const hasScanAndGo = (market: MarketId): boolean => market === 'tvyhk' || market === 'tvysg';

const newToken = () => randomBytes(16).toString('hex');
const pageFile = (name: string) => readFileSync(join(__dirname, 'pages', name), 'utf8');

function page(name: string, langId: string | undefined): string {
  const { language, say } = speaker(langId);
  const words = JSON.stringify(Object.fromEntries(pageWords.map((word) => [word, say(word)])));
  return `<!DOCTYPE html><html lang="${language === 'en' ? 'en-GB' : language.replace('_', '-')}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Scan &amp; Go</title><style>${pageFile('pages.css')}</style>
<body class="${name}"><script>const words=${words};${pageFile('bridge.js')}${pageFile('views.js')}</script>`;
}

/** The Scan and Go backend, to be served under /SAG: the app's calls, the three pages, and the calls of those. */
export function scanAndGo(currentShop: () => Shop) {
  const app = new Hono();
  const repeated = new RepeatedRequests();

  app.get('/User/CreateToken', (c) => {
    c.header('Cache-Control', 'no-store');
    const shop = currentShop();
    const { buCode, langId, memberNumber, appKey, deviceId } = c.req.query();
    const market = `tvy${buCode}`;
    let member: Member | undefined;
    try {
      member = memberOfToken(shop, c.req.header('authorization'));
    } catch {
      return c.json({ responseCode: '91' }, 401);
    }
    const isAnother = memberNumber && memberNumber !== member?.memberNumber;
    if (appKey !== buildSettings.scanAndGoAppKey || isAnother) return c.json({ responseCode: '91' }, 401);
    if (!isMarket(market) || !hasScanAndGo(market) || !deviceId) {
      return c.json({ responseCode: '92' }, 400);
    }
    const key = `${market} ${member?.uid ?? `guest ${deviceId}`}`;
    const shopper = shop.scanAndGo.shoppers.get(key) ?? {
      market: markets[market],
      member,
      xToken: newToken(),
      lines: [],
      receipts: [],
    };
    shopper.langId = langId;
    const token = newToken();
    shop.scanAndGo.shoppers.set(key, shopper);
    shop.scanAndGo.tokens.set(token, shopper);
    return c.json({ token, xToken: shopper.xToken, committedOrderQty: shopper.receipts.length });
  });

  type Visit = ReturnType<typeof speaker> & { shop: Shop; shopper: ScanShopper; origin: string; langId: string };
  /** A call that needs the token. Refusals come with status 200 and a `responseCode` other than "00". */
  const withToken =
    (answer: (visit: Visit, body: Record<string, string | undefined>) => object) => async (c: Context) => {
      const shop = currentShop();
      const shopper = shop.scanAndGo.tokens.get(c.req.header('AppAuthorization') ?? '');
      const langId = c.req.query('langId') ?? shopper?.langId ?? '';
      const { language, say } = speaker(langId);
      if (!shopper) return c.json({ responseCode: '91', message: say('over') }, 401);
      const body = (await c.req.json().catch(() => undefined)) ?? {};
      try {
        const reply = answer({ shop, shopper, language, say, langId, origin: new URL(c.req.url).origin }, body);
        return c.json({ responseCode: '00', ...reply });
      } catch (error) {
        if (!(error instanceof Problem)) throw error;
        return c.json({ responseCode: '10', message: say(error.message) });
      }
    };

  app.post(
    '/User/UpdateStoreCode',
    withToken(({ shopper, language }, { storeCode }) => {
      const store = findStore(shopper.market.id, storeCode);
      if (store?.kind !== 'store') throw new Problem('noStore');
      if (store !== shopper.store) shopper.lines = [];
      shopper.store = store;
      return { storeName: shownName(store, language), storeCode: store.code };
    }),
  );
  app.post(
    '/User/UpdateMember',
    withToken(({ shopper }, { memberNumber }) => {
      if (memberNumber && memberNumber !== shopper.member?.memberNumber) throw new Problem('over');
      return {};
    }),
  );

  app.post(
    '/Basket/Get',
    withToken(({ shopper, language }) => {
      if (shopper.payment && shopper.payment.state !== 'pending') shopper.payment.isReported = true;
      return shopperRecord(shopper, language);
    }),
  );
  const addScanned = withToken(({ shop, shopper, language }, { barcode }) => {
    const line = addItem(shop, shopper, String(barcode));
    return { itemCode: line.variant.code, itemName: nameOf(line, language), itemPrice: line.unitPrice, quantity: 1 };
  });
  app.post('/Basket/AddItem', (c) => repeated.answer(c.req, () => addScanned(c)));
  app.post(
    '/Basket/SetQuantity',
    withToken(({ shop, shopper }, { code, quantity }) => {
      setQuantity(shop, shopper, String(code), Number(quantity));
      return {};
    }),
  );

  app.post(
    '/Payment/Begin',
    withToken(({ shop, shopper, origin, langId }, wish) => beginPayment(shop, shopper, wish, origin, langId)),
  );
  app.post(
    '/Payment/Result',
    withToken(({ shop, shopper, say }, { result }) => {
      const state = takeResult(shop, shopper, result);
      if (!state) return { isOpen: true };
      if (state === 'paid') return { orderId: shopper.receipts[0]?.orderId };
      return { responseCode: '05', message: say(state === 'declined' ? 'refused' : 'failed') };
    }),
  );

  for (const name of ['index', 'basket', 'order']) {
    app.get(`/sng/${name}.html`, (c) =>
      c.html(page(name, c.req.query('langId')), 200, { 'Cache-Control': 'no-store' }),
    );
  }
  return app.route('/gateway', scanAndGoGateway(currentShop));
}
