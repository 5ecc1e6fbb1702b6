import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import type { Fault } from '../backend/bench';
import { launchChromium, openPage } from './chromium';
import { openShop, type Shop } from './shop';

let browser: Browser;
before(async () => {
  browser = await launchChromium();
});
after(() => browser.close());

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const retry = (page: Page) => page.getByRole('button', { name: 'Try again' });

/** A shop of its own, so that the faults of one journey don't meet another. */
async function withShop(journey: (shop: Shop) => Promise<void>): Promise<void> {
  const shop = await openShop();
  try {
    await journey(shop);
  } finally {
    shop.close();
  }
}

/** The built app differs from another market's build in this one text. */
async function asMarket(page: Page, market: string): Promise<void> {
  await page.context().route('**/index-*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"hk_sit"', `"${market}_sit"`) });
  });
}

test('a first start asks for everything in order and opens the shop', () =>
  withShop(async (shop) => {
    const { page, problems } = await openPage(browser, shop.url);
    for (const name of ['Category', 'Discover', 'My bag', 'Account', 'Home']) {
      await tab(page, name).click();
      await page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
    }
    const paths = (await shop.requests()).map(({ path }) => path);
    assert.deepEqual(paths.slice(0, 5), [
      '/maintenance/info',
      '/appConfig/list_v2',
      '/appConfig/list_v2',
      '/buConfig/list',
      '/device/register',
    ]);
    for (const path of ['/message/list', '/translation', '/staticContent/all', '/api/v2/tvyhk/basestore', '/terms']) {
      assert.equal(paths.filter((one) => one === path).length, 1, path);
    }
    assert.deepEqual(problems, []);
  }));

describe('every market opens', { concurrency: 4 }, () => {
  for (const market of ['hk', 'tw', 'sg', 'my', 'th', 'ph', 'id', 'vn']) {
    test(market, () =>
      withShop(async (shop) => {
        const { page, problems } = await openPage(browser, `${shop.url}/missing.js`);
        problems.length = 0;
        await asMarket(page, market);
        await page.goto(shop.url);
        await page.getByRole('tab').nth(4).click();
        assert.equal(await page.getByRole('tab').count(), 5);
        const paths = (await shop.requests()).map(({ path }) => path);
        assert.ok(paths.includes(`/api/v2/tvy${market}/basestore`));
        assert.doesNotMatch(await page.locator('#root').innerText(), /missing/);
        assert.deepEqual(problems, []);
      }),
    );
  }
});

describe('a start', { concurrency: 4 }, () => {
  const faults: Record<string, Partial<Fault>> = {
    'with a server error': { status: 500 },
    'with a refused connection': { drop: true },
    'with an answer without data': { body: {} },
  };
  const dispensable = [
    'POST /device/register',
    'GET /message/list',
    'GET /translation',
    'GET /staticContent/all',
    'GET /api/v2/tvyhk/languages',
    'GET /api/v2/tvyhk/basestore',
    'GET /terms',
  ];
  for (const [how, fault] of Object.entries(faults)) {
    test(`without what it needs, ${how}: the shopper is told, and the next try works`, () =>
      withShop(async (shop) => {
        await shop.fail({ match: 'GET /maintenance/info', ...fault });
        const { page } = await openPage(browser, shop.url);
        for (const match of ['GET /appConfig/list_v2', 'GET /buConfig/list']) {
          await retry(page).waitFor();
          await shop.fail({ match, ...fault });
          await retry(page).click();
          await retry(page).waitFor({ state: 'detached' });
        }
        await retry(page).waitFor();
        await shop.fail();
        await retry(page).click();
        await tab(page, 'Home').waitFor();
      }));
    test(`without all the rest, ${how}: the shop opens`, () =>
      withShop(async (shop) => {
        await shop.fail(...dispensable.map((match) => ({ match, ...fault })));
        const { page } = await openPage(browser, shop.url);
        await tab(page, 'Home').click();
        assert.equal(await retry(page).count(), 0);
      }));
  }

  test('a call that never ends does not hold the shopper on the first page', () =>
    withShop(async (shop) => {
      await shop.fail({ match: 'GET /buConfig/list', delayMs: 600_000 });
      const { page } = await openPage(browser, `${shop.url}/missing.js`);
      await page.clock.install();
      const asked = page.waitForRequest('**/buConfig/list');
      await page.goto(shop.url);
      await asked;
      await page.clock.fastForward(31_000);
      await retry(page).waitFor();
    }));
});

test('maintenance closes the shop; when it ends the start goes on', () =>
  withShop(async (shop) => {
    const data = { isMaintenance: true, heading: 'Closed for tonight', message: 'Back at eight.' };
    const body = { status: { code: 1000, sysMessage: 'Success' }, data };
    await shop.fail({ match: 'GET /maintenance/info', body });
    const { page, problems } = await openPage(browser, shop.url);
    await page.getByRole('heading', { name: 'Closed for tonight' }).waitFor();
    await retry(page).click();
    await page.getByRole('heading', { name: 'Closed for tonight' }).waitFor();
    await shop.fail();
    await retry(page).click();
    await tab(page, 'Home').waitFor();
    assert.deepEqual(problems, []);
  }));

/** Changes the language in the state that the app has stored. */
const storeLanguage = (page: Page, language: string) =>
  page.evaluate(async (chosen) => {
    const opening = indexedDB.open('keyval-store');
    await new Promise((resolve) => opening.addEventListener('success', resolve));
    const states = opening.result.transaction('keyval', 'readwrite').objectStore('keyval');
    const reading = states.get('root');
    await new Promise((resolve) => reading.addEventListener('success', resolve));
    const state = JSON.parse(reading.result);
    state.store.language = chosen;
    const writing = states.put(JSON.stringify(state), 'root');
    await new Promise((resolve) => writing.addEventListener('success', resolve));
  }, language);

test('a restart keeps the chosen language, and starts from stored settings when the middleware is down', () =>
  withShop(async (shop) => {
    const { page } = await openPage(browser, shop.url);
    await tab(page, 'Home').waitFor();
    await shop.fail({ match: 'GET /appConfig/list_v2', status: 500 }, { match: 'GET /buConfig/list', status: 500 });
    // State is written half a second after its last change.
    await page.waitForTimeout(1000);
    await storeLanguage(page, 'zh_HK-HK');
    for (let start = 1; start <= 2; start += 1) {
      await page.reload();
      await tab(page, '主頁').waitFor();
      await page.waitForTimeout(600);
    }
  }));

test('a lost connection lays a page over the app and takes it away again', () =>
  withShop(async (shop) => {
    const { page } = await openPage(browser, shop.url);
    await tab(page, 'Discover').click();
    await page.context().setOffline(true);
    await page.getByRole('heading', { name: 'No connection' }).waitFor();
    await page.context().setOffline(false);
    await page.getByRole('heading', { name: 'No connection' }).waitFor({ state: 'detached' });
    await page.getByRole('tab', { name: 'Discover', selected: true }).waitFor();
  }));
