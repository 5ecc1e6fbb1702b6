import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { launchChromium, openPage } from './chromium';
import { openShop, type Shop } from './shop';

let browser: Browser;
let shop: Shop;
before(async () => {
  [browser, shop] = await Promise.all([launchChromium(), openShop()]);
});
after(async () => {
  await browser.close();
  shop.close();
});

const home = (page: Page) => page.getByRole('tab', { name: 'Home', exact: true });
const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).last();
const article = (page: Page) => page.frameLocator('iframe').last();
const inApp = (path: string) => `${shop.url}/tvyhk/INAPPURL/?url=${shop.url}${path}`;

/** One screen lies over the home page, and no second one under it. */
async function leavesOneScreen(page: Page): Promise<void> {
  await back(page).click();
  await home(page).click();
  assert.equal(await page.getByRole('button', { name: 'Back', exact: true }).count(), 0);
}

for (const path of ['/tvyhk/PDP/BP_100101', '/tvyhk/app/share?type=PDP&refVal=BP_100101', '/p/BP_100101']) {
  test(`the product link ${path} starts the app and opens once, after the home page`, async () => {
    const { page, problems, close } = await openPage(browser, shop.url + path);
    await leavesOneScreen(page);
    assert.deepEqual(problems, []);
    await close();
  });
}

test('a copied product link opens once', async () => {
  const permissions = ['clipboard-read', 'clipboard-write'];
  const { page, close } = await openPage(browser, `${shop.url}/faq`, { permissions });
  await page.evaluate(() => navigator.clipboard.writeText('tolvary://tvyhk/PDP/BP_100101'));
  await page.goto(shop.url);
  await leavesOneScreen(page);
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), '');
  await close();
});

test('a web page shows in the app, and its products open on the app’s own page', async () => {
  const { page, problems, close } = await openPage(browser, inApp('/blog/1'));
  await page.getByRole('heading', { name: 'Glow from the first day' }).waitFor();
  await article(page).getByRole('link').first().click();
  // The product lies over the article; the way back leads to the article, then home.
  await page.locator('iframe').waitFor({ state: 'hidden' });
  await back(page).click();
  await article(page).getByRole('heading', { name: 'Glow from the first day' }).waitFor();
  await article(page).getByRole('link', { name: 'See all offers in the app' }).click();
  await page.locator('iframe').waitFor({ state: 'hidden' });
  await back(page).click();
  await leavesOneScreen(page);
  assert.deepEqual(problems, []);
  await close();
});

test('the way back leads through the pages that were seen, then out of the web view', async () => {
  const { page, problems, close } = await openPage(browser, inApp('/faq'));
  await article(page).getByRole('link', { name: 'Glow from the first day' }).click();
  await page.getByRole('heading', { name: 'Glow from the first day' }).waitFor();
  // On to a site that the app cannot look into.
  await page.route('https://partner.example/', (route) => route.fulfill({ contentType: 'text/html', body: 'Partner' }));
  await article(page)
    .locator('body')
    .evaluate(() => location.assign('https://partner.example/'));
  await article(page).getByText('Partner').waitFor();
  await back(page).click();
  await article(page).getByRole('heading', { name: 'Glow from the first day' }).waitFor();
  await back(page).click();
  await page.getByRole('heading', { name: 'Frequently asked questions' }).waitFor();
  await leavesOneScreen(page);
  assert.deepEqual(problems, []);
  await close();
});

test('a receipt is downloaded', async () => {
  const { page, close } = await openPage(browser, inApp('/receipts/HK-1001'));
  const download = page.waitForEvent('download');
  await article(page).getByRole('link', { name: 'Download as PDF' }).click();
  assert.equal((await download).suggestedFilename(), 'DigitalReceipt.pdf');
  await close();
});

test('a page outside the white list opens in the browser, not in the app', async () => {
  const { page, close } = await openPage(browser, `${shop.url}/faq`);
  await page.route('**/buConfig/list*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const allowed = { IS_ENABLE_WEBVIEW_WHITELIST: true, WEBVIEW_WHITELIST: 'https://www.shop.example' };
    Object.assign(json.data.tvyhk.config, allowed);
    await route.fulfill({ response, json });
  });
  const outside = page.context().waitForEvent('page');
  await page.goto(inApp('/blog/1'));
  assert.equal(new URL((await outside).url() || shop.url).origin, shop.url);
  await home(page).click();
  assert.equal(await page.locator('iframe').count(), 0);
  await close();
});
