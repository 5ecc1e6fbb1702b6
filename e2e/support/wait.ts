import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from 'playwright-core';
import { heading, itemCount, tab } from './find';

/** For what the app only says after several tries, and for steps that lead over several pages. */
export const longWait = { timeout: 60_000 };

/** Polls until the value is as expected. */
export async function becomes<Value>(
  look: () => Promise<Value>,
  expected: Value,
  { timeout } = { timeout: 20_000 },
): Promise<void> {
  const end = Date.now() + timeout;
  let seen = await look();
  while (!isDeepStrictEqual(seen, expected) && Date.now() < end) {
    await setTimeout(50);
    seen = await look();
  }
  assert.deepEqual(seen, expected);
}

export const until = (isTrue: () => Promise<boolean>, limit?: { timeout: number }) => becomes(isTrue, true, limit);

/** The list in front says that it has so many. */
export const count = (page: Page, items: number) => itemCount(page, items).first().waitFor();

/** Chooses a main category, and waits for its panel. */
export async function openCategory(page: Page, name: string): Promise<void> {
  await tab(page, name).click();
  await heading(page, `Most bought · ${name}`).waitFor();
  await heading(page, 'You may like').waitFor();
}

/** Scrolls as a finger does, a part of a screen at a time: the page renders what comes near. */
export async function scrollUntil(page: Page, isThere: () => Promise<boolean>): Promise<void> {
  await page.mouse.move(8, 400);
  await until(async () => {
    if (await isThere()) return true;
    await page.mouse.wheel(0, 300);
    await page.evaluate('new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))');
    return false;
  });
}

/** Scrolls until it is clear of the bars at the foot of the screen. */
export const scrollTo = (page: Page, wanted: Locator) =>
  scrollUntil(page, async () => {
    const first = wanted.first();
    if ((await wanted.count()) === 0) return false;
    // A list may have removed it by now, until it is scrolled on.
    const box = await first.boundingBox({ timeout: 1000 }).catch(() => null);
    return Boolean(box && box.y < 560);
  });

/** The plus of a stepper that has just opened takes no press: it could be the second of a double tap. */
export const plusIsReady = (page: Page) => page.waitForTimeout(500);
