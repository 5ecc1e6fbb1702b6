import assert from 'node:assert/strict';
import { after, afterEach, before, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { launchChromium, openPage } from './chromium';
import { openShop, type Shop } from './shop';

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

const skincare = () => `${shop.url}/tvyhk/SEARCH/:mostRelevant:category:skincare`;
const search = 'GET */products/search*';

const count = (page: Page, products: number) => page.getByText(`${products} products`, { exact: true }).waitFor();
const tiles = (page: Page) => page.getByRole('link');

/** The searches for products since the last reset: the page asked for and the sort. */
async function searches(): Promise<string[]> {
  const requests = (await shop.requests()).filter(({ path }) => path.includes('/products/search'));
  return requests.map(({ query }) => `${query.currentPage} ${query.sort ?? ''}`.trim());
}

async function scrollUntil(page: Page, isThere: () => Promise<boolean>): Promise<void> {
  await page.mouse.move(180, 500);
  for (let turn = 0; turn < 100 && !(await isThere()); turn += 1) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(50);
  }
  assert.ok(await isThere());
}

test('a list loads on while it is scrolled, and stands where it was after a visit elsewhere', async () => {
  const { page, problems, close } = await openPage(browser, skincare());
  await page.getByRole('heading', { name: 'Skincare' }).waitFor();
  await count(page, 54);
  await scrollUntil(page, async () => (await searches()).length === 3);
  assert.deepEqual(await searches(), ['0', '1 mostRelevant', '2 mostRelevant']);

  const product = tiles(page).nth(3);
  await product.scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
  const before = await product.boundingBox();
  const name = (await product.getAttribute('aria-label')) ?? '';
  await product.click();
  await product.waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await page.getByRole('link', { name, exact: true }).waitFor();
  await page.waitForTimeout(300);
  assert.deepEqual(await page.getByRole('link', { name, exact: true }).boundingBox(), before);
  assert.equal((await searches()).length, 3);
  assert.deepEqual(problems, []);
  await close();
});

test('a list is sorted, then filtered, and keeps both', async () => {
  const { page, problems, close } = await openPage(browser, skincare());
  await count(page, 54);
  await page.getByRole('button', { name: /^Sort by/ }).click();
  await page.getByText('Price: low to high').click();
  await page.getByRole('button', { name: 'Sort by: Price: low to high' }).waitFor();

  await page.getByRole('button', { name: 'Filter', exact: true }).click();
  const panel = page.getByRole('dialog', { name: 'Filter' });
  await panel.getByText(/^Dallimi/).click();
  await panel.getByRole('button', { name: /18 products/ }).click();
  await panel.waitFor({ state: 'hidden' });
  await count(page, 18);
  await page.getByRole('button', { name: 'Sort by: Price: low to high' }).waitFor();
  assert.match((await tiles(page).first().getAttribute('aria-label')) ?? '', /^Dallimi/);
  assert.deepEqual(problems, []);
  await close();
});

test('a list that does not load says so, and the next try works', async () => {
  await shop.fail({ match: search, drop: true });
  const { page, close } = await openPage(browser, skincare());
  await page.getByRole('heading', { name: 'The products did not load' }).waitFor();
  await shop.fail();
  await page.getByRole('button', { name: 'Try again' }).click();
  await count(page, 54);
  await close();
});
