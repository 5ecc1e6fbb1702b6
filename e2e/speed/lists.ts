import type { Page } from 'playwright-core';
import { backendOrders, nora, openOrders, orderRows } from '../orders/orders';
import { found } from '../support/backend';
import type { Shop } from '../support/shop';
import { count } from '../support/wait';
import { type Bench, visit } from './measure';

const ITEMS = 500;
const FRAMES = 600;
/** Points per frame: a fast swipe. */
const STEP = 60;

// Written as text: both run in the page, on the longest visible list.
const findList = `[...document.querySelectorAll('div')]
  .filter((one) => one.clientHeight > 0 && getComputedStyle(one).overflowY === 'auto')
  .sort((a, b) => b.scrollHeight - a.scrollHeight)[0]`;
const scrollAndTime = `(async (list) => {
  const times = [];
  list.scrollTop = 0;
  await new Promise((resolve) => setTimeout(resolve, 1000));
  for (let last = await new Promise(requestAnimationFrame); times.length < ${FRAMES}; ) {
    list.scrollTop += ${STEP};
    const now = await new Promise(requestAnimationFrame);
    times.push(now - last);
    last = now;
  }
  if (list.scrollTop < ${FRAMES * STEP * 0.9}) throw new Error('The list ended before the measure did');
  return times;
})(${findList})`;

/**
 * Loads the list up to its last item, and then measures the frames of one long swipe, at full and at a quarter speed.
 */
async function swipe(page: Page, name: string, last: string): Promise<string[]> {
  while ((await page.getByText(last).count()) === 0) {
    await page.evaluate(`(${findList}).scrollTop += 20000`);
    await page.waitForTimeout(50);
  }
  const tools = await page.context().newCDPSession(page);
  const lines = [];
  for (const rate of [1, 4]) {
    await tools.send('Emulation.setCPUThrottlingRate', { rate });
    const times = (await page.evaluate<number[]>(scrollAndTime)).sort((a, b) => a - b);
    const perSecond = Math.round((1000 * FRAMES) / times.reduce((sum, time) => sum + time));
    const slow = Math.round(times[Math.floor(FRAMES * 0.95)] ?? 0);
    const processor = rate === 1 ? '' : `, processor ${rate} times slower`;
    lines.push(`${name}${processor}: ${perSecond} frames a second, 95 in 100 within ${slow} ms`);
  }
  return lines;
}

/** The catalogue is smaller than that, so its products come again under other names. */
async function openProducts(page: Page, shop: Shop): Promise<void> {
  const { products = [], ...answer } = await found(shop, '');
  const json = {
    ...answer,
    products: Array.from({ length: ITEMS }, (_, at) => ({ ...products[at % products.length], name: `No. ${at + 1}` })),
    pagination: { currentPage: 0, totalPages: 1, totalResults: ITEMS },
  };
  // The packshots as phones get them: PNG, which is drawn faster than the browsers' SVG.
  await page.setExtraHTTPHeaders({ 'X-IM-Format': 'chrome' });
  await page.route(/products\/search.*query=::long/, (route) => route.fulfill({ json }));
  await page.goto(`${shop.url}/tvyhk/SEARCH/::long`);
  await count(page, ITEMS);
}

export async function measureLists({ browser }: Bench): Promise<string[]> {
  const products = await visit(browser, {}, async (page, shop) => {
    await openProducts(page, shop);
    return swipe(page, `Scrolling ${ITEMS} products`, `No. ${ITEMS}`);
  });
  const orders = await visit(browser, { member: nora }, async (page, shop) => {
    const oldest = (await backendOrders(shop, { member: nora })).at(-1);
    await page.goto(shop.url);
    await openOrders(page);
    await orderRows(page).first().waitFor();
    return swipe(page, `Scrolling ${ITEMS} orders`, `${oldest?.displayCode}`);
  });
  return [
    ...products.map((line) => `${line} (wanted: at least 50)`),
    ...orders.map((line) => `${line} (wanted: as the products)`),
  ];
}
