import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { answer, paths } from '../support/backend';
import { button, flashProducts, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';

// On a slow connection the start sends its requests long before anything can be rendered.

/** Opens the app, and lets the rendering code load only when the start has got this far. */
async function openWithLateFrame(page: Page, shop: Shop, hasGotThere: (asked: string[]) => boolean): Promise<void> {
  const gotThere = until(async () => hasGotThere(await paths(shop)));
  await page.route('**/frame-*.js', (route) => gotThere.then(() => route.continue()));
  await page.goto(shop.url, { waitUntil: 'commit' });
  await gotThere;
}

journey(
  'a start that completes before the first frame opens the home page',
  { path: beforeTheApp },
  async (page, shop) => {
    await openWithLateFrame(page, shop, (asked) => asked.includes('/terms'));
    await flashProducts(page).first().waitFor();
    assert.equal((await paths(shop)).filter((path) => path === '/buConfig/list').length, 1);
  },
);

journey(
  'a failure before the first frame is shown once the page is ready',
  { path: beforeTheApp, faults: [{ match: 'GET /buConfig/list', status: 500 }], hasFailures: true },
  async (page, shop) => {
    await openWithLateFrame(page, shop, (asked) => asked.includes('/buConfig/list'));
    await page.getByText('We will be right back').waitFor();
  },
);

journey(
  'a refusal before the first frame is shown once the page is ready, and another try works',
  { path: beforeTheApp, faults: [answer('GET /buConfig/list', undefined, 4000)] },
  async (page, shop) => {
    await openWithLateFrame(page, shop, (asked) => asked.includes('/buConfig/list'));
    await button(page, 'Try again').waitFor();
    await shop.fail();
    await button(page, 'Try again').click();
    await tab(page, 'Home').waitFor();
  },
);

journey(
  'nobody bypasses the waiting room because it could not be rendered yet',
  {
    path: beforeTheApp,
    stored: { app: { buConfigList: { baseSiteId: 'tvyhk' } } },
    faults: [answer('GET /appConfig/list_v2', [{ key: 'QUEUE_IT_ENABLED', value: 'true' }])],
  },
  async (page, shop) => {
    await openWithLateFrame(page, shop, (asked) => asked.filter((path) => path === '/appConfig/list_v2').length > 1);
    await tab(page, 'Home').waitFor();
    const terms = (await shop.requests()).find(({ path }) => path === '/terms');
    assert.ok(terms?.headers.queueittoken);
  },
);

for (const file of ['index', 'frame']) {
  journey(
    `a start whose file "${file}" arrives broken offers a retry`,
    { path: beforeTheApp, provokes: /Unexpected token/ },
    async (page, shop) => {
      const aPage = { contentType: 'text/html', body: '<!DOCTYPE html>' };
      await page.route(`**/${file}-*.js`, (route) => route.fulfill(aPage), { times: 1 });
      await page.goto(shop.url);
      await button(page, 'Try again').click();
      await tab(page, 'Home').waitFor();
    },
  );
}

journey(
  'a frame that cannot be rendered offers a retry',
  { path: beforeTheApp, hasFailures: true },
  async (page, shop) => {
    await page.addInitScript(() => {
      const find = document.getElementById.bind(document);
      document.getElementById = (id: string) => (id === 'root' ? null : find(id));
    });
    await page.goto(shop.url);
    await button(page, 'Try again').waitFor();
  },
);
