import type { Page } from 'playwright-core';
import type { ProductSearchResult } from '@/records/product';
import type { Fault } from '../../backend/bench';
import type { Shop } from './shop';

// Helpers that query the stand-in, or configure its answers.

export const SEARCH = 'GET */products/search*';

/** What the app has requested, in order. */
export const paths = async (shop: Shop) => (await shop.requests()).map(({ path }) => path);

/** Sets the server's clock, and no other. */
export async function setClock(shop: Shop, now: number): Promise<void> {
  await fetch(`${shop.url}/__control/clock`, { method: 'POST', body: JSON.stringify({ now: new Date(now) }) });
}

/** The app has the server's time, which it extrapolates from then on. Before, a jump of the page's clock moves both. */
export const serverTimeIsKnown = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => performance.getEntriesByType('resource').some(({ name }) => name.includes('/serverTime')));

/** The backend's own search result, to compare the screen with. */
export async function found(shop: Shop, query: string, market = 'hk'): Promise<ProductSearchResult> {
  const parameters = new URLSearchParams({ query, pageSize: '500' });
  const answer = await fetch(`${shop.url}/api/v2/tvy${market}/products/search?${parameters}`);
  return answer.json();
}

/** The middleware answers a call with other data. */
export const answer = (match: string, data: unknown, code = 1000): Fault => ({
  match,
  body: { status: { code, sysMessage: '' }, data },
});

/**
 * The backend acts, but its answer never arrives; with `isHeld` the page waits for it in vain. Unlike after a fault of
 * the stand-in, the browser does not repeat the request by itself.
 */
export const loseAnswers = (page: Page, address: string, { times = Infinity, isHeld = false } = {}): Promise<unknown> =>
  page.route(address, (route) => route.fetch().then(() => (isHeld ? undefined : route.abort())), { times });

/** The app-config list asks for a version that is newer than the app's. Only shoppers with an app store hear of it. */
export const newVersion = (kind: 'HARD' | 'SOFT', address = 'https://example.com/app', version = '999.0.0'): Fault =>
  answer('GET /appConfig/list_v2', [
    { key: 'AOS_DOWNLOAD_URL', value: address },
    { key: `AOS_${kind}_VERSION`, value: version },
  ]);
