import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { type Bags, backendCart, goods, mei } from '../bag/bag';
import { checkoutIsIdle, openCheckout, placedOrders, pressOrder } from '../checkout/checkout';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { longWait, until } from '../support/wait';
import { setPaymentDoubles, thankYou } from './gateway';
import { choosePayment, enterPassword, openPaymentSheet, paymentSheet, wayToPay } from './sheet';

const start = { path: beforeTheApp, member: mei, market: 'tw', language: 'zh_TW-TW', hasFailures: true } as const;
const small: Bags = { market: 'tw', lines: [[goods.plain[0], 1]] };
const large: Bags = { market: 'tw', lines: goods.plain.slice(0, 5).map((code) => [code, 6]) };

const kit = (page: Page) => page.getByTestId('card-kit');
const payNow = (page: Page) => button(kit(page), '立即付款');
const charges = async (shop: Shop) => (await shop.requests()).filter(({ path }) => path.endsWith('/charge'));
const linesInBag = async (shop: Shop) => (await backendCart(shop, small)).entries?.length ?? 0;

async function orderWith(page: Page, shop: Shop, card: string, bags = small): Promise<void> {
  await openCheckout(page, shop, bags);
  await choosePayment(page, card, 'Tolvary Pay');
  await pressOrder(page);
}

async function type(page: Page, digits: string): Promise<void> {
  await kit(page).locator('input').fill(digits);
  await button(kit(page), '下一步').click();
}

async function dismiss(page: Page, message: string): Promise<void> {
  const alert = page.getByRole('alertdialog');
  await alert.getByText(message).waitFor(longWait);
  await alert.getByRole('button').click();
}

describe('one-click pay', { concurrency: 2 }, () => {
  journey('the card that was shown is charged, once', start, async (page, shop) => {
    await orderWith(page, shop, '日常');
    await enterPassword(page);
    await kit(page).getByText('1881').waitFor();
    await payNow(page).evaluate((main: HTMLElement) => {
      for (let press = 0; press < 5; press += 1) main.click();
    });
    await thankYou(page).waitFor();
    const sent = (await charges(shop)).map(({ body }) => (body as { cardId: string }).cardId);
    assert.deepEqual(sent, ['member-1-one-click-1']);
    assert.equal((await placedOrders(shop)).length, 1);
    assert.equal(await linesInBag(shop), 0);
  });

  journey('after a declined card another one pays', start, async (page, shop) => {
    await orderWith(page, shop, '旅行');
    await enterPassword(page);
    await payNow(page).click();
    await dismiss(page, '銀行拒絕了這筆付款');
    assert.equal(await linesInBag(shop), 1);

    await choosePayment(page, '日常');
    await pressOrder(page);
    await enterPassword(page);
    await payNow(page).click();
    await thankYou(page).waitFor();
  });

  journey('it is cancelled at the password and in the SDK, and nothing is charged', start, async (page, shop) => {
    await orderWith(page, shop, '日常');
    await page.getByRole('dialog').locator('input').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    assert.deepEqual(await placedOrders(shop), []);

    await pressOrder(page);
    await enterPassword(page);
    await payNow(page).waitFor();
    await page.goBack();
    await kit(page).waitFor({ state: 'detached' });
    assert.deepEqual(await charges(shop), []);

    await pressOrder(page);
    await enterPassword(page);
    await payNow(page).click();
    await thankYou(page).waitFor();
  });

  journey('a large amount needs the bank’s code, and a wrong one can be corrected', start, async (page, shop) => {
    await orderWith(page, shop, '日常', large);
    await enterPassword(page);
    await payNow(page).click();
    await type(page, '000000');
    await dismiss(page, '驗證碼不正確');
    await type(page, '123456');
    await thankYou(page).waitFor();
    assert.equal((await charges(shop)).length, 1);
  });

  journey('an interrupted charge shows as unconfirmed, unless the order is paid', start, async (page, shop) => {
    await orderWith(page, shop, '日常');
    await page.route('**/charge*', (route) => route.abort(), { times: 1 });
    await enterPassword(page);
    await payNow(page).click();
    await dismiss(page, '無法確認付款結果');
    assert.equal(await linesInBag(shop), 1);

    // This time only the response is lost.
    await page.route('**/charge*', (route) => route.fetch().then(() => route.abort()));
    await pressOrder(page);
    await enterPassword(page);
    await payNow(page).click();
    await thankYou(page).waitFor();
    assert.equal((await charges(shop)).length, 1);
  });

  journey('no order is placed while the SDK does not start', start, async (page, shop) => {
    await openCheckout(page, shop, small);
    await setPaymentDoubles(page, { cardKit: 'broken' });
    await choosePayment(page, '日常', 'Tolvary Pay');
    await pressOrder(page);
    await dismiss(page, '目前無法使用');
    await checkoutIsIdle(page);
    assert.deepEqual(await placedOrders(shop), []);
  });

  journey('late cards neither block the sheet nor move the rows below them', start, async (page, shop) => {
    await openCheckout(page, shop, small);
    await shop.fail({ match: 'GET */cards', delayMs: 1500 });
    await openPaymentSheet(page);
    await button(paymentSheet(page), 'Tolvary Pay').click({ timeout: 1000 });
    // Takes the press once the cards have their place.
    await wayToPay(page, 'LINE Pay').click();
    assert.ok(await wayToPay(page, '日常').isVisible());
  });

  journey('a card is linked from the sheet', start, async (page, shop) => {
    await openCheckout(page, shop, small);
    await openPaymentSheet(page);
    await button(paymentSheet(page), 'Tolvary Pay').click();
    await button(paymentSheet(page), '新增信用卡').click();
    await type(page, '5105105105105100');
    await button(kit(page), /驗證碼/).waitFor();
    await type(page, '123456');
    await page.getByRole('textbox', { name: '卡片名稱' }).waitFor();

    // The bank has accepted the card: it is listed even if it has no name.
    await page.goBack();
    await until(async () => (await shop.requests()).some(({ path }) => path.endsWith('/cards/update')));
    await button(paymentSheet(page), 'Tolvary Pay').click();
    await wayToPay(page, /5100/).waitFor();
  });
});
