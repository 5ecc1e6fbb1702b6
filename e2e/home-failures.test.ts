import assert from 'node:assert/strict';
import { after, before, describe, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import type { Fault } from '../backend/bench';
import { launchChromium, openPage } from './chromium';
import { choseShop, flashProducts, link, scrollTo } from './home-page';
import { openShop, type Shop } from './shop';

let browser: Browser;
before(async () => {
  browser = await launchChromium();
});
after(() => browser.close());

/** A member in Singapore, whose home asks for the most. Each visit has a shop of its own, so that they run side by side. */
async function visit(faults: Fault[], journey: (page: Page, shop: Shop) => Promise<void>): Promise<void> {
  const shop = await openShop();
  try {
    await shop.fail(...faults);
    const shopper = { market: 'sg', member: 'mei@example.com', stored: choseShop('sg', true) } as const;
    const { page, problems, close } = await openPage(browser, shop.url, shopper);
    await journey(page, shop);
    // The browser itself complains of each request that fails.
    assert.deepEqual(
      problems.filter((problem) => !problem.includes('Failed to load resource')),
      [],
    );
    await close();
  } finally {
    shop.close();
  }
}

const dropped = (match: string): Fault[] => [{ match, drop: true }];
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try again' });
const lastTabs = (page: Page) => page.getByRole('tab', { name: 'Little prices' });

/** Requests that the page can do without, and the heading that goes with their answer. */
const dispensable: [match: string, gone?: string][] = [
  ['GET /category/list'],
  ['GET /advertisement/list'],
  ['GET /serverTime'],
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
    test(`the rest of the home shows without ${match}`, () =>
      visit(dropped(match), async (page, shop) => {
        await flashProducts(page).nth(3).waitFor();
        await scrollTo(page, lastTabs(page));
        await lastTabs(page).click();
        await page.getByRole('tab', { name: 'Little prices', selected: true }).waitFor();
        const failed = (await shop.requests()).filter(({ status }) => status !== 200);
        assert.ok(failed.length > 0, 'The home never asked for it');
        if (gone) assert.equal(await heading(page, gone).count(), 0);
      }));
  }

  test('without its layout the home keeps its header, says so, and the next try works', () =>
    visit(dropped('GET /appDecorate/home'), async (page, shop) => {
      await heading(page, 'This page did not open').waitFor();
      await page.getByRole('button', { name: 'Search products' }).waitFor();
      await shop.fail({ match: 'GET /appDecorate/home', delayMs: 1500 });
      await tryAgain(page).click();
      await page.getByRole('progressbar').waitFor();
      await flashProducts(page).first().waitFor();
    }));

  test('without the express layout the standard home shows, and the express home can be tried again', () =>
    visit(dropped('GET /appDecorate/express'), async (page, shop) => {
      await flashProducts(page).first().waitFor();
      await page.getByRole('button', { name: 'Express', exact: true }).click();
      await heading(page, 'This page did not open').waitFor();
      await shop.fail();
      await tryAgain(page).click();
      await link(page, 'Skincare').waitFor();
    }));

  test('without the search the banners and links show, and the products come on the next try', () =>
    visit(dropped('GET */products/search'), async (page, shop) => {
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
    }));
});
