import { writeFileSync } from 'node:fs';
import type { Browser, Page } from 'playwright-core';
import { builtApp } from '../support/shop';
import { againstEmpty, type Bench, median, visit } from './measure';
import { firstPrice, limits, notedFile, startWeight, watchFor } from './start-weight';

/** A weak phone on a slow mobile link: 1.6 Mbit/s, 150 ms, a quarter of the processor. */
async function slowDown(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const link = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };
  await session.send('Network.emulateNetworkConditions', link);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

const timeUntil = (browser: Browser, webFolder: string, text: RegExp, isSlow: boolean) =>
  median(isSlow ? 5 : 7, () =>
    visit(browser, { webFolder }, async (page, shop) => {
      if (isSlow) await slowDown(page);
      await page.addInitScript(watchFor(text));
      await page.goto(shop.url);
      return page.evaluate<number>('window.shownAt');
    }),
  );

export const emptyStartOf = (browser: Browser, isSlow = false) =>
  timeUntil(browser, 'e2e/speed/empty-app/dist', /Hello/, isSlow);

export async function measureStart({ browser, emptyStart }: Bench): Promise<string[]> {
  const { script, fonts, owners } = await visit(browser, {}, async (page, shop) => {
    await page.addInitScript(watchFor(firstPrice));
    await page.goto(shop.url);
    return startWeight(page, builtApp);
  });
  if (process.argv.includes('--note')) {
    const heavy = Object.entries(owners).filter(([, size]) => size >= 2000);
    writeFileSync(notedFile, `${JSON.stringify(Object.fromEntries(heavy.sort()), null, 2)}\n`);
  }
  const quick = await timeUntil(browser, builtApp, firstPrice, false);
  const slow = await timeUntil(browser, builtApp, firstPrice, true);
  const kB = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
  return [
    `Gzipped script before the first price: ${kB(script)} (wanted: at most ${kB(limits.script)})`,
    `Fonts before the first price: ${kB(fonts)} (wanted: at most ${kB(limits.fonts)})`,
    `First price: ${againstEmpty(quick, emptyStart)}`,
    `First price, slow link and processor: ${againstEmpty(slow, await emptyStartOf(browser, true), 5.5)}`,
  ];
}
