import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { backendCart, bagTab, bagTotal, goods, mei, memberApi } from '../bag/bag';
import { goToCheckout, openCheckout, pressOrder } from '../checkout/checkout';
import { answerAlert } from '../login/sign-in';
import { backArrow, button, heading } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { payByCard } from './gateway';
import { choosePayment } from './sheet';

const start = { path: beforeTheApp, member: mei, hasFailures: true };
const amount = (page: Page) => page.getByRole('textbox', { name: 'Amount' });
const codeField = (page: Page) => page.locator('[autocomplete=one-time-code]');
const home = (page: Page) => page.getByTestId('viewMainTabCartBtn');
const redeemed = async (shop: Shop) =>
  (await shop.requests())
    .filter(({ path, status }) => /\/redeem$/i.test(path) && status === 200)
    .map(({ body }) => (body as { transactionAmount: number }).transactionAmount);

/** Pays with the card that has points, and accepts the offer. */
async function payAndTakeOffer(page: Page): Promise<void> {
  await choosePayment(page, /4444/);
  await pressOrder(page);
  await payByCard(page);
  await button(page, 'Use card points').click();
}

async function takeOffer(page: Page, shop: Shop): Promise<void> {
  await openCheckout(page, shop, { lines: [[goods.plain[0], 2]] });
  await payAndTakeOffer(page);
}

async function askForCode(page: Page, mobile = '61234500'): Promise<void> {
  await page.getByRole('textbox', { name: 'Mobile number' }).fill(mobile);
  await button(page, 'Get code').click();
}

async function reachAmount(page: Page, shop: Shop): Promise<void> {
  await takeOffer(page, shop);
  await button(page, 'Get started').click();
  await askForCode(page);
  await codeField(page).fill('123456');
  await amount(page).waitFor();
}

describe('card points', () => {
  journey('the first time needs the bank’s code, and the amount shown is redeemed once', start, async (page, shop) => {
    await takeOffer(page, shop);
    await button(page, 'Get started').click();
    await askForCode(page);
    await page.getByRole('timer').waitFor();
    await codeField(page).fill('000000');
    await answerAlert(page, /not right/);
    await codeField(page).fill('123456');

    const slider = page.getByRole('slider');
    const most = Number(await slider.getAttribute('aria-valuemax'));
    // A press only ends the typing, however long it lasts, and so does a double click.
    await amount(page).fill('7');
    await button(page, 'Redeem points').click({ delay: 1200 });
    assert.equal(await amount(page).inputValue(), '7');
    await amount(page).fill('9999');
    await button(page, 'Redeem points').dblclick();
    assert.equal(Number(await amount(page).inputValue()), most);
    assert.deepEqual(await redeemed(shop), []);
    await slider.click();
    await page.locator(`[role=slider]:not([aria-valuenow="${most}"])`).waitFor();
    assert.ok(Math.abs(Number(await amount(page).inputValue()) - (most + 1) / 2) <= 0.1);

    await amount(page).fill('12.345');
    await button(page, 'Redeem points').evaluate((main: HTMLElement) => {
      for (let press = 0; press < 3; press += 1) main.click();
    });
    await page.getByText('3075 points will be deducted and HKD$12.3 credited to your card 555555******4444.').waitFor();
    assert.deepEqual(await redeemed(shop), [12.3]);
    await button(page, 'Finish').click();
    await home(page).waitFor();
  });

  journey('a number that the bank does not know is rejected, and the shopper leaves', start, async (page, shop) => {
    await takeOffer(page, shop);
    await button(page, 'Get started').click();
    await askForCode(page, '60000000');
    await heading(page, 'The bank could not confirm that the card is yours').waitFor();
    await backArrow(page).click();
    await button(page, 'Not now').click();
    await answerAlert(page, 'Leave without', 'Back');
    await button(page, 'Not now').click();
    await answerAlert(page, 'Leave without', 'Leave');
    await home(page).waitFor();
    assert.deepEqual(await redeemed(shop), []);
  });

  journey('a shopper whom the bank knows continues to the amount', start, async (page, shop) => {
    await reachAmount(page, shop);
    await button(page, 'Not now').click();
    await answerAlert(page, 'Leave without', 'Leave');
    await home(page).waitFor();

    // The paid bag is empty, and stays the member's.
    const { code } = await backendCart(shop);
    await (await memberApi(shop, {}))('POST', `/${code}/entries?code=${goods.plain[0]}&qty=2`);
    await page.goto(shop.url);
    await bagTab(page).click();
    await bagTotal(page).waitFor();
    await goToCheckout(page);
    await payAndTakeOffer(page);
    assert.equal(await amount(page).inputValue(), '1');
  });

  journey('a redemption whose response is lost is found, and is not repeated', start, async (page, shop) => {
    await reachAmount(page, shop);
    await page.route(/\/redeem(\?|$)/i, (route) => route.fetch().then(() => route.abort()), { times: 1 });
    await button(page, 'Redeem points').click();
    await heading(page, 'Points redeemed').waitFor();
    assert.deepEqual(await redeemed(shop), [1]);
  });
});
