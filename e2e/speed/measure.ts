import type { Browser, Page } from 'playwright-core';
import { openShop, type Shop } from '../support/shop';
import { become, type Shopper } from '../support/shopper';

/** What a measure of `npm run speed` is given. It returns the lines to print. */
export interface Bench {
  browser: Browser;
  /** Until an empty app's first text, unthrottled, in milliseconds: other times are held against it. */
  emptyStart: number;
}

/** Lends a page with an empty cache and a shop of its own; the app is not yet opened. */
export async function visit<Result>(
  browser: Browser,
  { webFolder, ...shopper }: Shopper & { webFolder?: string },
  work: (page: Page, shop: Shop) => Promise<Result>,
): Promise<Result> {
  const shop = await openShop({ webFolder, isCompressed: true });
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'en-HK' });
  try {
    await become(context, shop.url, shopper);
    return await work(await context.newPage(), shop);
  } finally {
    await context.close();
    shop.close();
  }
}

export async function median(rounds: number, measure: () => Promise<number>): Promise<number> {
  const times: number[] = [];
  while (times.length < rounds) times.push(await measure());
  return Math.round(times.sort((a, b) => a - b)[Math.floor(rounds / 2)] ?? 0);
}

/** "420 ms, 2.9 times an empty app's start (wanted: at most 3)" */
export const againstEmpty = (time: number, emptyStart: number, wanted?: number) =>
  `${time} ms, ${(time / emptyStart).toFixed(1)} times an empty app's start${wanted ? ` (wanted: at most ${wanted})` : ''}`;
