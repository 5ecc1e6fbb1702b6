import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { accountTab, openSignIn, signInByPassword } from '../login/sign-in';
import { openScreen } from '../support/app-life';
import { backArrow, button, heading, tiles } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { until } from '../support/wait';

const start = { member: 'mei@example.com', link: 'SEARCH/cream' };
const emptyHearts = (page: Page) => button(page, /^Add to wish list/);
const fullHearts = (page: Page) => button(page, /^Remove from wish list/);
const rowDeletes = (page: Page) => button(page, /^Delete, /);
const deleteChosen = (page: Page) => page.getByTestId('wishLishtBtnDelete');
const isEmpty = (page: Page) => page.getByText('Your wish list is empty').waitFor();

async function wishFor(page: Page, count: number) {
  for (let wished = 1; wished <= count; wished += 1) {
    const name = (await emptyHearts(page).first().getAttribute('aria-label')) ?? '';
    // An advertised product may be listed twice: both its hearts are filled.
    await button(page, name).first().click();
    await button(page, name.replace('Add to', 'Remove from')).first().waitFor();
  }
}

/** From the search results, or from the account tab. */
async function openWishList(page: Page) {
  if (await backArrow(page).isVisible()) await backArrow(page).click();
  await accountTab(page).click();
  await button(page, /^Wish list/).click();
  await heading(page, 'Wish list').waitFor();
}

async function swipe(page: Page, row: Locator) {
  await row.hover({ position: { x: 200, y: 20 } });
  const { y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(60, y + 20, { steps: 8 });
  await page.mouse.up();
  await until(async () => Number((await row.boundingBox())?.x) < -60);
}

// Hong Kong's backend keeps one list for a member, Singapore's several.
for (const market of ['hk', 'sg'] as const) {
  journey(`products added from tiles are listed and deleted in ${market}`, { ...start, market }, async (page) => {
    await wishFor(page, 4);
    await openWishList(page);
    await swipe(page, tiles(page).nth(3));
    await rowDeletes(page).nth(3).click();
    await rowDeletes(page).nth(3).waitFor({ state: 'detached' });

    for (const goBack of [() => backArrow(page).click(), () => page.goBack()]) {
      await button(page, 'Edit').click();
      await goBack();
    }
    await button(page, 'Edit').click();
    await page.getByRole('checkbox').first().click();
    await deleteChosen(page).click();
    await button(page, 'Edit').waitFor();
    assert.equal(await rowDeletes(page).count(), 2);

    await button(page, 'Edit').click();
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    await deleteChosen(page).click();
    await isEmpty(page);
    assert.equal(await button(page, 'Edit').count(), 0);
    // It is also empty when it loads again.
    await openWishList(page);
    await isEmpty(page);
  });
}

journey(
  'hearts that are pressed while the lists load stay filled',
  { ...start, path: beforeTheApp },
  async (page, shop) => {
    let release = () => {};
    const wished = new Promise<void>((resolve) => {
      release = resolve;
    });
    await page.route(/\/product\/personalized\//, async (route) => {
      const response = await route.fetch();
      await wished;
      await route.fulfill({ response });
    });
    await page.goto(`${shop.url}/tvyhk/${start.link}`);
    await wishFor(page, 2);
    const hearts = await fullHearts(page).count();
    const answered = page.waitForResponse(/\/product\/personalized\//);
    release();
    await answered;
    await page.waitForTimeout(300);
    assert.equal(await fullHearts(page).count(), hearts);
  },
);

journey('a product removed on its product page is no longer in the list', start, async (page, shop) => {
  await wishFor(page, 1);
  await openWishList(page);
  await tiles(page)
    .first()
    .click({ position: { x: 40, y: 40 } });
  await page.getByTestId('pdp-name').waitFor();
  // A shopper who goes back at once is faster than the backend.
  await shop.fail({ match: 'DELETE *wishlist*', delayMs: 1000 });
  await fullHearts(page).first().click();
  await backArrow(page).click();
  await isEmpty(page);
});

journey('a product added on its product page is listed, and its heart is cleared with its row', start, async (page) => {
  await tiles(page)
    .first()
    .click({ position: { x: 40, y: 40 } });
  const name = await page.getByTestId('pdp-name').innerText();
  await wishFor(page, 1);
  await openScreen(page, 'my_account_wishlistdetail');
  await tiles(page).getByText(name).waitFor();
  await rowDeletes(page).click();
  await isEmpty(page);
  await backArrow(page).click();
  await page.getByTestId('pdp-name').waitFor();
  assert.equal(await fullHearts(page).count(), 0);
});

journey('a guest reaches the wish list through the sign-in', { market: 'sg' }, async (page) => {
  await openSignIn(page);
  await signInByPassword(page, start.member);
  await button(page, 'Wish list, 0').click();
  await isEmpty(page);
});

journey(
  'a failed load and a rejected delete show an error, and a retry works',
  { ...start, hasFailures: true },
  async (page, shop) => {
    await wishFor(page, 2);
    // Wait until the page shows the error: the account tab on the way there may load the list too.
    await shop.fail({ match: 'GET *wishlist*', status: 400 });
    await openWishList(page);
    await button(page, /try again/i).waitFor();
    await shop.fail();
    await button(page, /try again/i).click();
    await button(page, 'Edit').click();
    await page.getByRole('checkbox', { name: 'Select all' }).click();
    await shop.fail({ match: '* *wishlist*', status: 400 });
    await deleteChosen(page).click();
    await button(page, 'OK').click();
    await shop.fail();
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 3);
    await deleteChosen(page).click();
    await isEmpty(page);
  },
);
