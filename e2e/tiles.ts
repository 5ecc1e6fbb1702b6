import assert from 'node:assert/strict';
import { after, afterEach, before, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Browser, Locator, Page } from 'playwright-core';
import type { ProductSearchResult } from '@/records/product';
import { launchChromium, openPage } from './chromium';
import { openShop, type Shop } from './shop';

// What the journeys through product lists share.

type Options = NonNullable<Parameters<typeof openPage>[2]>;

interface Start extends Options {
  /** A link of the app without its market: "SEARCH/cream". */
  link: string;
  /** Prepares the backend, before the app starts. */
  prepare?: (shop: Shop) => Promise<unknown>;
}

/** Opens browser and shop for a file. A journey that it gives fails on every problem but a request that was refused. */
export function listJourneys() {
  let browser: Browser;
  let shop: Shop;
  before(async () => {
    [browser, shop] = await Promise.all([launchChromium(), openShop()]);
  });
  afterEach(() => shop.reset());
  after(async () => {
    await browser.close();
    shop.close();
  });
  return (name: string, { link, prepare, ...options }: Start, walk: (page: Page, shop: Shop) => Promise<void>) =>
    test(name, async (context) => {
      await prepare?.(shop);
      const { page, problems, close } = await openPage(
        browser,
        `${shop.url}/tvy${options.market ?? 'hk'}/${link}`,
        options,
      );
      context.after(close);
      await walk(page, shop);
      assert.deepEqual(
        problems.filter((problem) => !problem.includes('Failed to load resource')),
        [],
      );
    });
}

export const SEARCH = 'GET */products/search*';

export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true });
export const tiles = (page: Page) => page.getByRole('link').filter({ has: page.getByRole('button') });
export const count = (page: Page, products: number) =>
  page.getByText(`${products} products`, { exact: true }).first().waitFor();

/** What the backend finds, to compare the screen with. */
export async function found(shop: Shop, query: string, market = 'hk'): Promise<ProductSearchResult> {
  const parameters = new URLSearchParams({ query, pageSize: '500' });
  const answer = await fetch(`${shop.url}/api/v2/tvy${market}/products/search?${parameters}`);
  return answer.json();
}

/** Looks again and again until it is as expected. */
export async function becomes<Value>(look: () => Promise<Value>, expected: Value): Promise<void> {
  const end = Date.now() + 20_000;
  let seen = await look();
  while (!isDeepStrictEqual(seen, expected) && Date.now() < end) {
    await setTimeout(50);
    seen = await look();
  }
  assert.deepEqual(seen, expected);
}

/** The tiles that are drawn, in reading order: a list uses its tiles again, so their order in the page says nothing. */
export const drawn = (page: Page) =>
  tiles(page).evaluateAll((all) =>
    all
      .map((tile) => {
        const { top, left, bottom } = tile.getBoundingClientRect();
        return { name: tile.ariaLabel ?? '', text: tile.textContent ?? '', top: Math.round(top), left, bottom };
      })
      .sort((a, b) => a.top - b.top || a.left - b.left),
  );

export async function scrollUntil(page: Page, isThere: () => Promise<boolean>): Promise<void> {
  await page.mouse.move(180, 500);
  await becomes(async () => {
    if (await isThere()) return true;
    await page.mouse.wheel(0, 400);
    return false;
  }, true);
}
