import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { products } from '../../backend/shop/products';
import { bagLines, bagTab } from '../bag/bag';
import { checkout, goToCheckout } from '../checkout/checkout';
import { footer, kinds, productLink } from '../product-detail/product-page';
import { openScreen } from '../support/app-life';
import { button, tiles, toast } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, until } from '../support/wait';
import { signIn } from './recovery';
import {
  accountTab,
  alert,
  answerAlert,
  greeting,
  openLogin,
  registers,
  signInByPassword,
  submitPassword,
} from './sign-in';

const dewi = 'dewi@example.com';
const link = `SEARCH/::code:${products.find(({ variants }) => variants[0].stock > 20)?.code}`;
const onList = { market: 'my', link } as const;

const tile = (page: Page) => tiles(page).last();
const heart = (page: Page) => button(tile(page), /^Add to wish list/);
const badge = (page: Page) => page.getByTestId('buttonMyBag').last().innerText();
const posts = async (shop: Shop, path: string) =>
  (await shop.requests()).filter((request) => request.method === 'POST' && request.path.includes(path));
const merges = async (shop: Shop) => (await posts(shop, '/users/current/carts')).filter(({ query }) => query.oldCartId);

journey("a guest's heart is applied once, on the list that they came from", onList, async (page, shop) => {
  await heart(page).click();
  await signInByPassword(page, dewi);
  await toast(page, 'Added to your wish list').waitFor();
  await button(tile(page), /^Remove from wish list/).waitFor();
  assert.equal((await posts(shop, '/products/')).length, 1);
  // Going back leads to no page of the sign-in and no copy of the list.
  await button(page, 'Back').last().click();
  await accountTab(page).click();
  await greeting(page, 'Dewi Putri').waitFor();
});

journey('it is not applied when the sign-in was left', onList, async (page, shop) => {
  await heart(page).click();
  await registers(page).waitFor();
  await page.goBack();
  await heart(page).waitFor();
  // By a link: every button that leads to the sign-in would replace the heart by its own action.
  await openScreen(page, 'Login');
  await submitPassword(page, dewi);
  await heart(page).waitFor();
  // Timers end in order: one that resumed the heart would have run before this one.
  await page.evaluate('new Promise((resolve) => setTimeout(resolve, 400))');
  await heart(page).click();
  await toast(page, 'Added to your wish list').waitFor();
  await button(tile(page), /^Remove from wish list/).waitFor();
  assert.equal((await posts(shop, '/products/')).length, 1);
});

async function fillBagAndOpenLogin(page: Page): Promise<void> {
  await button(tile(page), /^Add to bag/).click();
  await becomes(() => badge(page), '1');
  await heart(page).click();
  await openLogin(page);
}

journey(
  "the guest's bag is kept after a lost card and a failed merge, and becomes the member's",
  { ...onList, hasFailures: true },
  async (page, shop) => {
    await fillBagAndOpenLogin(page);
    await submitPassword(page, 'lost@example.com');
    await answerAlert(page, 'reported lost');
    await page.route(/oldCartId=/, (route) => route.fulfill({ status: 400, json: {} }), { times: 1 });
    await submitPassword(page, dewi);
    // A question that the shopper thinks about is not covered by the overlay, which shows its box after a second.
    await page.waitForTimeout(1200);
    await answerAlert(page, 'We could not move your products', 'Try again');
    await toast(page, 'Added to your wish list').waitFor();
    await becomes(() => badge(page), '1');
    assert.deepEqual(
      (await merges(shop)).map(({ status }) => status < 300),
      [true],
    );
  },
);

for (const [choice, units] of [
  ['Keep them', '1'],
  ['Remove them', ''],
] as const) {
  journey(`Thailand asks before it merges: ${choice}`, { market: 'th', link }, async (page, shop) => {
    await fillBagAndOpenLogin(page);
    await submitPassword(page, dewi);
    await answerAlert(page, 'Keep the products', choice);
    await until(async () => (await posts(shop, '/products/')).length === 1);
    await becomes(() => badge(page), units);
    assert.equal((await merges(shop)).length, Number(units));
  });
}

journey(
  "a guest's heart on a product's page is applied once after the sign-in",
  { market: 'my', link: productLink(kinds.plain) },
  async (page, shop) => {
    await button(footer(page), 'Add to wish list').click();
    await signInByPassword(page, dewi);
    await toast(page, 'Added to your wish list').waitFor();
    await button(footer(page), 'Remove from wish list').waitFor();
    assert.equal((await posts(shop, '/wishlists/')).length, 1);
  },
);

for (const market of ['hk', 'my'] as const) {
  journey(
    `in ${market} a guest's bag leads through the sign-in to the checkout`,
    { market, link },
    async (page, shop) => {
      await button(tile(page), /^Add to bag/).click();
      await button(page, 'Shopping bag, items: 1').click();
      await button(page, 'Sign in or join').last().click();
      await openLogin(page);
      await signIn(page, 'mei@example.com');
      await bagLines(page).waitFor();
      await bagTab(page).getByText('1', { exact: true }).waitFor();
      await goToCheckout(page);
      assert.equal(await checkout(page).count(), 1);
      assert.equal((await merges(shop)).length, 1);
    },
  );
}

async function openAndLeaveFirstSignIn(page: Page): Promise<void> {
  await fillBagAndOpenLogin(page);
  await submitPassword(page, 'first@example.com');
  await alert(page).getByRole('button').click();
  await page.getByTestId('FirstSignInFormPage').waitFor();
  await page.goBack();
}

journey(
  "a temporary customer who leaves their form is not taken for the next member, and the guest's bag is kept",
  onList,
  async (page, shop) => {
    await openAndLeaveFirstSignIn(page);
    await submitPassword(page, dewi);
    await toast(page, 'Added to your wish list').waitFor();
    assert.equal((await merges(shop)).length, 1);
    await button(page, 'Back').last().click();
    await accountTab(page).click();
    await greeting(page, 'Dewi Putri').waitFor();
  },
);

journey('a shopper who leaves the sign-in too is a guest', onList, async (page) => {
  await openAndLeaveFirstSignIn(page);
  await button(page.getByTestId('Login'), 'Back').click();
  await button(registers(page), 'Close').click();
  await registers(page).waitFor({ state: 'detached' });
  assert.equal(await badge(page), '1');
  await heart(page).click();
  await registers(page).waitFor();
});

journey('the coupon of the home page is added after the sign-in', { market: 'ph' }, async (page, shop) => {
  await button(page, 'Get the coupon').click();
  await signInByPassword(page, dewi);
  await toast(page, 'Coupon added to your account').waitFor();
  assert.equal((await posts(shop, '/coupons/direct/')).length, 1);
});

journey(
  "a link to a member's page leads through the sign-in",
  { market: 'my', link: 'REDEMPTIONREWARDS' },
  async (page) => {
    await signInByPassword(page, 'mei@example.com');
    await page.getByRole('heading', { name: 'My rewards' }).waitFor();
  },
);

journey(
  'a link to the sign-in contains the page to open afterwards',
  { market: 'my', link: 'SIGNUP/Account' },
  async (page) => {
    await signInByPassword(page, dewi);
    await greeting(page, 'Dewi Putri').waitFor();
  },
);
