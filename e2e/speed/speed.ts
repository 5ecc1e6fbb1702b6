// Measures the start beside that of an empty app: `npm run speed`. No part of the tests, since a busy machine falsifies it.
import type { Browser } from 'playwright-core';
import { launchChromium } from '../support/chromium';
import { openShop } from '../support/shop';
import { become } from '../support/shopper';

const VISITS = 7;

/** Notes when the first frame with such a text has been drawn. Written as text: it runs in the page. */
const watchFor = (text: RegExp) => `
  window.shownAt = new Promise((resolve) =>
    new MutationObserver((_, observer) => {
      if (!${text}.test(document.getElementById('root')?.textContent ?? '')) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    }).observe(document, { childList: true, subtree: true }),
  );`;

/** The median time until the text shows, in milliseconds, each visit with an empty cache. */
async function timeUntil(browser: Browser, webFolder: string, text: RegExp): Promise<number> {
  const shop = await openShop(webFolder);
  const times: number[] = [];
  while (times.length < VISITS) {
    const context = await browser.newContext({ viewport: { width: 375, height: 812 }, locale: 'en-HK' });
    await become(context, shop.url, {});
    await context.addInitScript(watchFor(text));
    const page = await context.newPage();
    await page.goto(shop.url);
    times.push(await page.evaluate<number>('window.shownAt'));
    await context.close();
  }
  shop.close();
  return Math.round(times.sort((a, b) => a - b)[Math.floor(VISITS / 2)] ?? 0);
}

async function main(): Promise<void> {
  const browser = await launchChromium();
  const empty = await timeUntil(browser, 'e2e/speed/empty-app/dist', /Hello/);
  const ours = await timeUntil(browser, 'dist/web', /HK\$\d/);
  await browser.close();
  console.log(`First text of an empty app: ${empty} ms`);
  console.log(`First product of the shop: ${ours} ms, ${(ours / empty).toFixed(1)} times as long`);
}

main();
