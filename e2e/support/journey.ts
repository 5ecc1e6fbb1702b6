import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { Fault } from '../../backend/bench';
import { launchChromium, openPage } from './chromium';
import { checkPage } from './page-check';
import { openShop, type Shop } from './shop';
import type { Shopper } from './shopper';

export interface Start extends Shopper, BrowserContextOptions {
  /** What follows the shop's address. */
  path?: string | ((shop: Shop) => string);
  /** In place of a path: a link of the app without its market, "SEARCH/cream". */
  link?: string;
  /** Faults that the backend has from the start. */
  faults?: Fault[];
  /** The backend shares only those names with the app that all backends have. */
  withoutOwnNames?: boolean;
  /** Requests fail on purpose, and the browser may log errors about them. */
  hasFailures?: boolean;
  /** The shopper is sent to another site on purpose. */
  leavesShop?: boolean;
  /** Other console errors that the journey provokes. */
  provokes?: RegExp;
  /** How long it may take: two by default. */
  minutes?: number;
}

/** A path without the app: a journey can prepare page or shop there before it starts the app itself. */
export const beforeTheApp = '/favicon.svg';

let browser: Browser;
before(async () => {
  browser = await launchChromium();
});
after(() => browser.close());

/** The first journey of a file shows its main way. `npm test` runs no other, `npm test -- --all` runs them all. */
const isFirstOnly = Boolean(process.env.FIRST_JOURNEY_ONLY);
let hasFirst = false;

/**
 * A test that walks through the app. It has a page and a shop of its own, so journeys can run side by side, and it
 * fails on every uncaught error, console error and request to another host. At its end the page must show no
 * raw text key, raw value or unfilled placeholder, and axe-core must find nothing critical.
 */
export function journey(name: string, start: Start, walk: (page: Page, shop: Shop) => Promise<void>): void {
  if (isFirstOnly && hasFirst) return;
  hasFirst = true;
  const {
    link,
    path = link ? `/tvy${start.market ?? 'hk'}/${link}` : '',
    faults = [],
    withoutOwnNames,
    hasFailures,
    leavesShop,
    provokes,
    minutes = 2,
    ...options
  } = start;
  test(name, { timeout: minutes * 60_000 }, async (context) => {
    const shop = await openShop();
    context.after(() => shop.close());
    await shop.fail(...faults);
    if (withoutOwnNames) await shop.omitOwnNames();
    const url = shop.url + (typeof path === 'string' ? path : path(shop));
    const { page, problems, close } = await openPage(browser, url, options);
    context.after(close);
    await walk(page, shop);
    const isExpected = (problem: string) =>
      provokes?.test(problem) ||
      (hasFailures && problem.includes('Failed to load resource')) ||
      (leavesShop && problem.startsWith('outside request'));
    assert.deepEqual(
      problems.filter((problem) => !isExpected(problem)),
      [],
    );
    assert.deepEqual(await checkPage(page), []);
  });
}
