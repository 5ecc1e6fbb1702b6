import { after, before, type TestContext } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import type { Fault } from '../backend/bench';
import { launchChromium, openPage } from './chromium';
import { openShop } from './shop';

type Options = NonNullable<Parameters<typeof openPage>[2]> & { faults?: Fault[]; path?: string };

/** For journeys that break the start: each gets a shop of its own, so that its faults meet no other. */
export function ownShops() {
  let browser: Browser;
  before(async () => {
    browser = await launchChromium();
  });
  after(() => browser.close());

  return async (context: TestContext, { faults = [], path = '', ...options }: Options = {}) => {
    const shop = await openShop();
    context.after(() => shop.close());
    await shop.fail(...faults);
    const { page, problems, close } = await openPage(browser, shop.url + path, options);
    context.after(close);
    const paths = async () => (await shop.requests()).map((request) => request.path);
    return { shop, page, problems, paths };
  };
}

/** A path without the app: a journey can prepare the page there before it starts the app itself. */
export const beforeTheApp = '/nothing.txt';

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** The middleware answers a call with other data. */
export const answer = (match: string, data: unknown, code = 1000): Fault => ({
  match,
  body: { status: { code, sysMessage: '' }, data },
});

/** The app-config list asks for a version that is newer than the app's. */
export const newVersion = (kind: 'HARD' | 'SOFT', address = 'https://example.com/app'): Fault =>
  answer('GET /appConfig/list_v2', [
    { key: 'AOS_DOWNLOAD_URL', value: address },
    { key: `AOS_${kind}_VERSION`, value: '999.0.0' },
  ]);

async function show(page: Page, state: 'hidden' | 'visible'): Promise<void> {
  await page.evaluate(`Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));`);
  // The app has taken note once it has drawn again.
  await page.evaluate('new Promise(requestAnimationFrame)');
}

/** The shopper turns to another app and comes back. */
export async function leaveAndReturn(page: Page): Promise<void> {
  await show(page, 'hidden');
  await show(page, 'visible');
}

/** Whether a condition holds for what the app has stored, which it knows as `state`. */
const holds = (page: Page, condition: string): Promise<boolean> =>
  page.evaluate(`new Promise((resolve) => {
    indexedDB.open('keyval-store').onsuccess = ({ target }) => {
      target.result.transaction('keyval').objectStore('keyval').get('root').onsuccess = (read) => {
        const state = JSON.parse(read.target.result ?? '{}');
        resolve(${condition});
      };
    };
  })`);

/** Ends the app as a phone does, after it has gone to the background, and starts it again once `isStored` holds. */
export async function restart(page: Page, isStored: string): Promise<void> {
  await show(page, 'hidden');
  for (let look = 1; !(await holds(page, isStored)); look += 1) {
    if (look === 200) throw new Error(`Never stored: ${isStored}`);
    await page.waitForTimeout(100);
  }
  await page.goto(new URL(page.url()).origin);
}
