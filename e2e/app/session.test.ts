import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { accountTab, greeting } from '../login/sign-in';
import { price } from '../product-detail/product-page';
import { storedState } from '../support/app-life';
import { paths, setClock } from '../support/backend';
import { button, link, tab, tiles } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';
import { openWaitingRoom, waitingRoomVisits } from '../support/waiting-room';

const member = 'mei@example.com';

const storedToken = async (page: Page): Promise<string | undefined> =>
  JSON.parse(await storedState(page)).user.user.tvyhk?.access_token;

const refreshes = async (shop: Shop) =>
  (await shop.requests()).filter(({ body }) => (body as { grant_type?: string }).grant_type === 'refresh_token');

journey(
  'an access token that the backend no longer accepts is refreshed once, kept for the next visit, and never stored unencrypted',
  { member, hasFailures: true },
  async (page, shop) => {
    await tab(page, 'Home').waitFor();
    const first = await storedToken(page);

    // Only the server's time moves on: the app still considers its token valid and gets an error.
    await page.goto(shop.url + beforeTheApp);
    await setClock(shop, Date.now() + 2 * 3_600_000);
    await page.goto(shop.url);
    await tab(page, 'Home').waitFor();
    await until(async () => (await storedToken(page)) !== first);
    assert.ok(await storedToken(page));

    const seen = (await shop.requests()).length;
    await page.reload();
    await tab(page, 'Home').waitFor();
    const signed = (await shop.requests()).slice(seen).filter(({ headers }) => headers.authorization);
    assert.deepEqual([...new Set(signed.map(({ status }) => status))], [200]);
    const [refresh, ...others] = await refreshes(shop);
    assert.ok(refresh);
    assert.deepEqual([refresh.status, others], [200, []]);

    const secrets = (await shop.requests()).flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
    const stored = (await storedState(page)) + (await page.evaluate('JSON.stringify(localStorage)'));
    for (const secret of [...secrets, (refresh.body as { refresh_token: string }).refresh_token]) {
      assert.ok(!stored.includes(secret));
    }
  },
);

journey(
  'a reload in the middle of a token refresh loses its answer, but not the sign-in',
  { member, hasFailures: true },
  async (page, shop) => {
    await tab(page, 'Home').waitFor();
    await setClock(shop, Date.now() + 2 * 3_600_000);
    await shop.fail({ match: 'POST *oauth/token', lose: 'held', times: 1 });
    await page.reload({ waitUntil: 'commit' });
    await until(async () => (await refreshes(shop)).length === 1);
    await page.reload();
    await accountTab(page).click();
    await greeting(page, 'Mei Lam').waitFor();
    await until(async () => (await refreshes(shop)).length === 2);
  },
);

journey(
  'a backend that responds with 310 sends the shopper through the waiting room once',
  { path: '/faq' },
  async (page, shop) => {
    await openWaitingRoom(page);
    await shop.fail({ match: 'GET /terms', status: 310, times: 1 });
    await page.goto(shop.url);
    await tab(page, 'Home').waitFor();
    const [refused, repeated] = (await shop.requests()).filter(({ path }) => path === '/terms');
    assert.deepEqual([refused?.status, repeated?.status], [310, 200]);
    assert.ok(repeated?.headers.queueittoken);
    assert.notEqual(repeated.headers.queueittoken, refused?.headers.queueittoken);
    // Every start goes through the waiting room as well.
    assert.equal(await waitingRoomVisits(page), 2);
  },
);

journey(
  'a waiting room that opens while people shop lets them go on where they are',
  { link: 'SEARCH/:newest', hasFailures: true },
  async (page) => {
    await tiles(page).first().waitFor();
    await openWaitingRoom(page);
    await page.route('**/api/v2/**', (route) =>
      route.request().headers().queueittoken ? route.continue() : route.fulfill({ status: 310 }),
    );
    // The product page loads several things at once, and all of them are refused.
    await tiles(page).first().click();
    await price(page).waitFor();
    assert.equal(await waitingRoomVisits(page), 1);
  },
);

const storedBag = async (page: Page) => JSON.parse(await storedState(page)).cart?.cart?.tvyhk?.standard;

async function addToBag(page: Page): Promise<void> {
  await button(page, /^Add to bag/)
    .first()
    .click();
  await until(async () => (await storedBag(page))?.totalUnitCount === 1);
}

/** The home page shows the sign-in button, the bag is empty, and the device stores no member data. */
async function assertGuest(page: Page): Promise<void> {
  await page.getByTestId('yellowBarLoginBtn').filter({ visible: true }).waitFor();
  await tab(page, 'My bag').waitFor();
  await until(async () => !/"Mei|access_token/.test(await storedState(page)));
  await until(async () => (await storedBag(page)).userId === 'anonymous');
  assert.equal((await storedBag(page)).totalUnitCount, 0);
}

// The logout checks whether the bag was a guest's, and the backend rejects the member's.
const shopping = { member, link: 'SEARCH/:newest', hasFailures: true };

journey('a member who did not ask to be remembered is a guest at the next start', shopping, async (page, shop) => {
  await addToBag(page);
  await page.goto(shop.url + beforeTheApp);
  await page.evaluate(`new Promise((resolve) => {
    indexedDB.open('keyval-store').onsuccess = ({ target }) => {
      const stored = target.result.transaction('keyval', 'readwrite').objectStore('keyval');
      stored.get('root').onsuccess = (read) => {
        stored.put(read.target.result.replace('"rememberMe":true', '"rememberMe":false'), 'root');
        stored.transaction.oncomplete = resolve;
      };
    };
  })`);
  await page.goto(shop.url);
  await assertGuest(page);
  assert.equal((await paths(shop)).filter((path) => path === '/customer/logout').length, 1);

  await link(page, 'New in').click();
  await addToBag(page);
  assert.equal((await storedBag(page)).userId, 'anonymous');
});

journey(
  'a member whose session cannot be refreshed gets a message, and is a guest from then on',
  shopping,
  async (page, shop) => {
    await addToBag(page);
    await page.goto(shop.url + beforeTheApp);
    // By then the refresh token has expired as well.
    await setClock(shop, Date.now() + 31 * 86_400_000);
    await page.goto(shop.url);
    await page.getByText('Please sign in again.').waitFor();
    await button(page, 'OK').click();
    await assertGuest(page);
    assert.deepEqual(
      (await refreshes(shop)).map(({ status }) => status),
      [400],
    );
  },
);
