import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { signIn } from '../login/recovery';
import { choseShop, openScreen } from '../support/app-life';
import { paths } from '../support/backend';
import { backArrow, button, heading, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { settled } from '../support/settled';
import type { Shop } from '../support/shop';

const article = (page: Page) => page.frameLocator('iframe').last();
const inApp = (path: string) => (shop: Shop) => `/tvyhk/INAPPURL/?url=${shop.url}${path}`;

/** One screen is above the home page, and no second one below it. */
async function leavesOneScreen(page: Page): Promise<void> {
  await backArrow(page).click();
  await tab(page, 'Home').click();
  assert.equal(await page.getByRole('button', { name: 'Back', exact: true }).count(), 0);
}

for (const path of ['/tvyhk/PDP/BP_400020', '/tvyhk/app/share?type=PDP&refVal=BP_400020', '/p/BP_400020']) {
  journey(`the product link ${path} starts the app and opens once, after the home page`, { path }, async (page) => {
    await leavesOneScreen(page);
  });
}

/** Notes in each drawn frame whether the shop's tabs can be seen. Written as text: it runs in the page. */
const watchForTabs = `
  window.hasShownTabs = false;
  requestAnimationFrame(function look() {
    window.hasShownTabs ||= Boolean(document.getElementById('tab-bar')?.checkVisibility());
    requestAnimationFrame(look);
  });`;

journey(
  'a linked page follows the opening screen, without the home in between',
  { path: beforeTheApp },
  async (page, shop) => {
    await page.addInitScript(watchForTabs);
    await page.route('**/ProductDetailPage-*.js', (route) => setTimeout(300).then(() => route.continue()));
    await page.goto(`${shop.url}/tvyhk/PDP/BP_400020`);
    await backArrow(page).waitFor();
    assert.equal(await page.evaluate('hasShownTabs'), false);
    await leavesOneScreen(page);
    assert.equal(await page.evaluate('hasShownTabs'), true);
  },
);

journey(
  'the address names a link only while its own page is in front',
  // Some mailers double the first slash.
  { path: '//tvyhk/INBOX?utm_source=partner' },
  async (page, shop) => {
    const inbox = `${shop.url}/tvyhk/INBOX?utm_source=partner`;
    // A reload during the sign-in still leads to the page of the link.
    await heading(page, 'Sign in or join').waitFor();
    await page.reload();
    await button(page, 'Sign in').click();
    await signIn(page, 'mei@example.com');
    await heading(page, 'Inbox').waitFor();
    await page.waitForURL(inbox);
    await openScreen(page, 'FollowUs');
    await page.waitForURL(shop.url);
    await backArrow(page).click();
    await page.waitForURL(inbox);
    await backArrow(page).click();
    await page.waitForURL(shop.url);
    // Entries of the browser's history that were left by the app's own arrows still have the link.
    await openScreen(page, 'FollowUs');
    await heading(page, 'Follow us').waitFor();
    await openScreen(page, 'SettingStore');
    await heading(page, 'Shop in').waitFor();
    await page.goBack();
    await heading(page, 'Follow us').waitFor();
    assert.equal(page.url(), `${shop.url}/`);
  },
);

journey(
  'the opening screen does not wait for long for the code of a linked page',
  { path: beforeTheApp },
  async (page, shop) => {
    const opened = page.locator('#tab-bar').waitFor({ state: 'attached' });
    await page.route('**/ProductDetailPage-*.js', (route) => opened.then(() => route.continue()));
    await page.goto(`${shop.url}/tvyhk/PDP/BP_400020`, { waitUntil: 'commit' });
    await opened;
    await leavesOneScreen(page);
  },
);

journey(
  'a copied product link opens once',
  { path: '/faq', permissions: ['clipboard-read', 'clipboard-write'] },
  async (page, shop) => {
    await page.evaluate(() => navigator.clipboard.writeText('tolvary://tvyhk/PDP/BP_400020'));
    await page.goto(shop.url);
    await leavesOneScreen(page);
    assert.equal(await page.evaluate(() => navigator.clipboard.readText()), '');
  },
);

journey(
  'a web page shows in the app, and its products open on the app’s own page',
  { path: inApp('/blog/1') },
  async (page) => {
    await page.getByRole('heading', { name: 'Glow from the first day' }).waitFor();
    await article(page).getByRole('link').first().click();
    // The product is above the article; going back leads to the article, then home.
    await page.locator('iframe').waitFor({ state: 'hidden' });
    await backArrow(page).click();
    await article(page).getByRole('heading', { name: 'Glow from the first day' }).waitFor();
    await article(page).getByRole('link', { name: 'See all offers in the app' }).click();
    await page.locator('iframe').waitFor({ state: 'hidden' });
    await backArrow(page).click();
    await leavesOneScreen(page);
  },
);

journey(
  'going back leads through the visited pages, then out of the web view',
  { path: inApp('/faq') },
  async (page) => {
    await article(page).getByRole('link', { name: 'Glow from the first day' }).click();
    await page.getByRole('heading', { name: 'Glow from the first day' }).waitFor();
    // Continue to a site that the app cannot access.
    await page.route('https://partner.example/', (route) =>
      route.fulfill({ contentType: 'text/html', body: 'Partner' }),
    );
    await article(page)
      .locator('body')
      .evaluate(() => location.assign('https://partner.example/'));
    await article(page).getByText('Partner').waitFor();
    await page.getByText('Another website').waitFor();
    await backArrow(page).click();
    await article(page).getByRole('heading', { name: 'Glow from the first day' }).waitFor();
    await backArrow(page).click();
    await page.getByRole('heading', { name: 'Frequently asked questions' }).waitFor();
    await leavesOneScreen(page);
  },
);

for (const [place, content] of [
  ['CATEGORY', 'Skincare'],
  ['DISCOVER', 'Discover'],
] as const) {
  const { cart } = choseShop('hk', false) as { cart: object };
  const stored = { cart: { ...cart, isExpressMode: true } };
  journey(`the express layout has no tab ${place}, and opens it as a page`, { link: place, stored }, async (page) => {
    await page.getByText(content, { exact: true }).filter({ visible: true }).first().waitFor();
    await backArrow(page).click();
    await tab(page, 'Home').waitFor();
  });
}

journey('a receipt is downloaded', { path: inApp('/receipts/HK-1001') }, async (page) => {
  const download = page.waitForEvent('download');
  await article(page).getByRole('link', { name: 'Download as PDF' }).click();
  assert.equal((await download).suggestedFilename(), 'DigitalReceipt.pdf');
});

journey('a page outside the allow list opens in the browser, not in the app', { path: '/faq' }, async (page, shop) => {
  await page.route('**/buConfig/list*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const allowed = { IS_ENABLE_WEBVIEW_WHITELIST: true, WEBVIEW_WHITELIST: 'https://www.shop.example' };
    Object.assign(json.data.tvyhk.config, allowed);
    await route.fulfill({ response, json });
  });
  const outside = page.context().waitForEvent('page');
  await page.goto(shop.url + inApp('/blog/1')(shop));
  assert.equal(new URL((await outside).url() || shop.url).origin, shop.url);
  await tab(page, 'Home').click();
  assert.equal(await page.locator('iframe').count(), 0);
});

journey(
  'a link to a coupon asks before it adds it to the wallet',
  { member: 'arun@example.com', link: 'REMCOUP/GLOW50' },
  async (page, shop) => {
    await button(page, 'Get the coupon').waitFor();
    const isAdded = async () => (await paths(shop)).some((path) => path.includes('/coupons/direct/'));
    assert.equal(await isAdded(), false);
    await button(page, 'Get the coupon').click();
    await page.getByText('Coupon added to your account').waitFor();
  },
);

journey(
  'a link to another site asks before it leaves the app',
  { link: 'INAPPURL/?url=https://login.partner.example/in?next=shop' },
  async (page) => {
    const question = page.getByRole('alertdialog', { name: 'login.partner.example' });
    await button(page, 'Cancel').click();
    await question.waitFor({ state: 'detached' });
    assert.equal(await page.locator('iframe').count(), 0);
  },
);

/** Test builds offer their links (`features/debug/feature.ts`). */
declare const appLinks: { tokens(): string[]; receive(link: string): void };
declare const appScreens: { closeAll(): void };

/** Where a link leads to one thing of many. */
const ids: Record<string, string> = {
  PDP: 'BP_400020',
  FLASHSALEPD: 'BP_400020',
  SEARCH: 'cream',
  C: '10300',
  MCOUP: '1',
  REMCOUP: 'GLOW50',
  LIVESTREAM: '13105',
  SCANSTORE: '1002',
  RESETPASSWORD: '?token=a',
  RESETTRANSACTIONPASSWORD: '?token=a',
  QX1_FORCE_UPGRADE: '?upgradeToken=a',
  PAYMENTRETURN: 'LinePay?payId=7',
  GOPAYSUCCESS: '?order_id=7',
  WECHATPAYSUCCESS: '?payId=7',
  PAYMESUCCESS: '?payId=7',
  INAPPURL: '?url=https://partner.example',
  EXURL: '?url=https://partner.example',
  TESSACARDLANDING: '?url=https://partner.example',
};

/**
 * Sent like changes, but they only ask or report. The bag also makes the carts that are missing, as it does for a press
 * on its tab.
 */
const harmless = new RegExp(
  `/(${[
    'inbox/(count|list)',
    'video/\\w+',
    'live/byProduct',
    'mCoupon/(list|detail)',
    'ai/v2/.+',
    'users/current/rewards',
    'purchaseHistory',
    'tracking/events',
    'carts(/\\d+/(usage|validate))?',
  ].join('|')})$`,
);

journey(
  'no link changes anything for a member before a press',
  { member: 'mei@example.com', hasFailures: true },
  async (page) => {
    await tab(page, 'Home').waitFor();
    await settled(page);
    let link = '';
    const changes: string[] = [];
    page.on('request', (request) => {
      const { pathname } = new URL(request.url());
      if (request.method() !== 'GET' && !harmless.test(pathname)) changes.push(`${link}: ${pathname}`);
    });
    const tokens = await page.evaluate(() => appLinks.tokens());
    assert.ok(tokens.length > 45);
    for (const token of tokens) {
      link = `tolvary://tvyhk/${token}/${ids[token] ?? ''}`;
      await page.evaluate((one) => appLinks.receive(one), link);
      await settled(page);
      await page.evaluate(() => appScreens.closeAll());
    }
    assert.deepEqual(changes, []);
  },
);
