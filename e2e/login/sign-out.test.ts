import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { bagTab, goods, mei, openBag } from '../bag/bag';
import { checkout, goToCheckout } from '../checkout/checkout';
import { openScreen } from '../support/app-life';
import { chosenTab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';
import { alert, signOut, traces } from './sign-in';

const start = { member: mei, path: beforeTheApp };
const lines: [string, number][] = [[goods.plain[0], 2]];
const ofMei = /Mei Lam|61234500/;

const guestCartRequests = async (shop: Shop) =>
  (await shop.requests())
    .filter(({ path }) => path.includes('/users/anonymous/carts'))
    .map(({ method, status }) => `${method} ${status < 300 ? 'ok' : status}`);

async function leaveHistories(page: Page): Promise<void> {
  await page.evaluate(() => {
    localStorage.setItem('SEARCH_HISTORY_HOTKEYWORD', '{"tvyhk":["pregnancy test"]}');
    localStorage.setItem('HISTORY_PRODUCT_tvyhk', '["BP_viewed"]');
  });
}

journey('a sign-out leaves one empty bag and no history, however slow the shop is', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await leaveHistories(page);
  await shop.fail({ match: 'POST */users/anonymous/carts', delayMs: 500 });
  const created = page.waitForResponse(/users\/anonymous\/carts\?/);
  await signOut(page);
  await created;
  await bagTab(page).click();
  await page.getByRole('button', { name: 'Sign in or join' }).last().waitFor();
  assert.deepEqual(
    (await guestCartRequests(shop)).filter((request) => request !== 'GET ok'),
    ['POST ok'],
  );
  assert.doesNotMatch(await traces(page), /pregnancy|BP_viewed/);
});

journey('a forced sign-out leaves no member data on any page', { ...start, hasFailures: true }, async (page, shop) => {
  await openBag(page, shop, { lines });
  await goToCheckout(page);
  await checkout(page).getByText(ofMei).first().waitFor();
  await leaveHistories(page);
  await shop.fail(
    { match: 'GET */users/current/addresses*', status: 401, body: {} },
    { match: 'POST */oauth/token', status: 400, body: {}, times: 1 },
  );
  await openScreen(page, 'AddressPage');
  await until(async () => (await guestCartRequests(shop)).includes('POST ok'));
  await until(async () => !ofMei.test(await page.content()));
  await until(async () => !/Mei Lam|61234500|pregnancy|BP_viewed/.test(await traces(page)));
  assert.ok(!(await guestCartRequests(shop)).includes('GET 404'));
  await alert(page).getByRole('button').click();
  await chosenTab(page, 'Home').waitFor();
  await checkout(page).waitFor({ state: 'detached' });
});
