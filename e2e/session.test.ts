import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { launchChromium, openPage } from './chromium';
import { openShop, type Shop } from './shop';

let browser: Browser;
let shop: Shop;
before(async () => {
  [browser, shop] = await Promise.all([launchChromium(), openShop()]);
});
beforeEach(() => shop.reset());
after(async () => {
  await browser.close();
  shop.close();
});

const member = 'mei@example.com';
const home = (page: Page) => page.getByRole('tab', { name: 'Home', exact: true });

/** The text in which the app keeps its state for the next visit. */
const storedState = (page: Page): Promise<string> =>
  page.evaluate(`new Promise((resolve) => {
    indexedDB.open('keyval-store').onsuccess = ({ target }) => {
      target.result.transaction('keyval').objectStore('keyval').get('root').onsuccess = (read) => resolve(read.target.result);
    };
  })`);

const storedToken = async (page: Page): Promise<string | undefined> =>
  JSON.parse(await storedState(page)).user.user.tvyhk?.access_token;

async function until(isMet: () => Promise<boolean>): Promise<void> {
  const end = Date.now() + 20_000;
  while (!(await isMet())) {
    assert.ok(Date.now() < end, `Never met: ${isMet}`);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

const refreshes = async () =>
  (await shop.requests()).filter(({ body }) => (body as { grant_type?: string }).grant_type === 'refresh_token');

test('a token that the backend no longer takes is renewed once, kept for the next visit, and never stored in the clear', async () => {
  const { page, close } = await openPage(browser, shop.url, { member });
  await home(page).waitFor();
  const first = await storedToken(page);

  // Only the server's time moves on: the app takes its token for good and is refused.
  await page.goto('about:blank');
  const now = new Date(Date.now() + 2 * 3_600_000).toISOString();
  await fetch(`${shop.url}/__control/clock`, { method: 'POST', body: JSON.stringify({ now }) });
  await page.goto(shop.url);
  await home(page).waitFor();
  await until(async () => (await storedToken(page)) !== first);
  assert.ok(await storedToken(page));

  const seen = (await shop.requests()).length;
  await page.reload();
  await home(page).waitFor();
  const signed = (await shop.requests()).slice(seen).filter(({ headers }) => headers.authorization);
  assert.deepEqual([...new Set(signed.map(({ status }) => status))], [200]);
  const [refresh, ...others] = await refreshes();
  assert.ok(refresh);
  assert.deepEqual([refresh.status, others], [200, []]);

  const secrets = (await shop.requests()).flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
  const stored = (await storedState(page)) + (await page.evaluate('JSON.stringify(localStorage)'));
  for (const secret of [...secrets, (refresh.body as { refresh_token: string }).refresh_token]) {
    assert.ok(!stored.includes(secret));
  }
  await close();
});

test('a backend that answers 310 sends the shopper through the waiting room once', async () => {
  const { page, close } = await openPage(browser, `${shop.url}/faq`);
  await page.route('**/*QUEUE_IT_ENABLED', (route) =>
    route.fulfill({ json: { status: { code: 1000 }, data: [{ key: 'QUEUE_IT_ENABLED', value: 'true' }] } }),
  );
  await shop.fail({ match: 'GET /terms', status: 310, times: 1 });
  await page.goto(shop.url);
  await home(page).waitFor();
  const [refused, repeated] = (await shop.requests()).filter(({ path }) => path === '/terms');
  assert.deepEqual([refused?.status, repeated?.status], [310, 200]);
  assert.ok(repeated?.headers.queueittoken);
  assert.notEqual(repeated.headers.queueittoken, refused?.headers.queueittoken);
  // Every start passes the room as well.
  const visits = `vendorRecord.of('waitingRoom').filter(({ operation }) => operation === 'open').length`;
  assert.equal(await page.evaluate(visits), 2);
  await close();
});
