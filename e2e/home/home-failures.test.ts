import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { choseShop } from '../support/app-life';
import { chosenTab, flashProducts, heading, link, tab } from '../support/find';
import { beforeTheApp, journey, type Start } from '../support/journey';
import { scrollTo, scrollUntil } from '../support/wait';

/** A member in Singapore, whose home page sends the most requests, and a request without a response. */
const without = (match: string): Start => ({
  market: 'sg',
  member: 'mei@example.com',
  stored: choseShop('sg', true),
  faults: [{ match, drop: true }],
  hasFailures: true,
});

const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' });
const lastTabs = (page: Page) => page.getByRole('tab', { name: 'Low prices' });

/** Optional requests of the page, and the heading that depends on their response. */
const dispensable: [match: string, gone?: string][] = [
  ['GET /category/list'],
  ['GET /advertisement/list'],
  ['GET */cms/pages'],
  ['GET */cms/components'],
  ['GET /recommendation/1', 'Recommended for you'],
  ['GET */topTen/*', 'Top 10'],
  ['GET */cms/contentPages'],
  ['GET */prodrecomm/*/brands'],
  ['GET /product/personalized/*'],
  ['POST */inspiredByBrowsing', 'Inspired by your browsing'],
];

describe('when one request fails', { concurrency: 3 }, () => {
  for (const [match, gone] of dispensable) {
    journey(`the rest of the home shows without ${match}`, without(match), async (page, shop) => {
      await flashProducts(page).nth(3).waitFor();
      await scrollTo(page, lastTabs(page));
      await lastTabs(page).click();
      await page.getByRole('tab', { name: 'Low prices', selected: true }).waitFor();
      const failed = (await shop.requests()).filter(({ status }) => status !== 200);
      assert.ok(failed.length > 0, 'The home never asked for it');
      if (gone) assert.equal(await page.getByRole('heading', { name: gone }).count(), 0);
    });
  }

  journey(
    'without its layout the home page keeps its header and shows an error, and a retry works',
    without('GET /appDecorate/home'),
    async (page, shop) => {
      await heading(page, 'This page did not open').waitFor();
      await page.getByRole('button', { name: 'Search products' }).waitFor();
      await shop.fail();
      const loading = page.getByRole('progressbar');
      await page.route('**/appDecorate/home*', (route) => loading.waitFor().then(() => route.continue()));
      await tryAgain(page).click();
      await flashProducts(page).first().waitFor();
    },
  );

  journey(
    'without the express layout the standard home page shows, and the express one can be reloaded',
    without('GET /appDecorate/express'),
    async (page, shop) => {
      await flashProducts(page).first().waitFor();
      await page.getByRole('button', { name: 'Express', exact: true }).click();
      await heading(page, 'This page did not open').waitFor();
      await shop.fail();
      await tryAgain(page).click();
      await link(page, 'Skincare').waitFor();
    },
  );

  journey(
    'without the search the banners and links show, and a retry loads the products',
    without('GET */products/search'),
    async (page, shop) => {
      await link(page, 'New in').waitFor();
      await page.getByRole('timer').waitFor();
      await scrollTo(page, lastTabs(page));
      await heading(page, 'The products did not load').waitFor();
      await shop.fail();
      await tryAgain(page).last().click();
      await page
        .getByRole('link', { name: /Hair Dryer/ })
        .first()
        .waitFor();
    },
  );
});

journey(
  'a home page that was left before its layout loaded loads no products in the background',
  { path: beforeTheApp },
  async (page, shop) => {
    const pages = async () =>
      (await shop.requests())
        .filter(({ query }) => query.query === ':mostRelevant')
        .map(({ query }) => query.currentPage);
    const left = chosenTab(page, 'Discover');
    await page.route('**/appDecorate/home*', (route) => left.waitFor().then(() => route.continue()));
    await page.goto(shop.url);
    const layout = page.waitForResponse('**/appDecorate/home*');
    await tab(page, 'Discover').click();
    await layout;
    // There is no event for a request that is not sent.
    await page.waitForTimeout(1000);
    assert.deepEqual(await pages(), []);
    await tab(page, 'Home').click();
    await scrollUntil(page, async () => (await pages()).includes('1'));
  },
);
