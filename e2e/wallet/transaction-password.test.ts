import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { goods, mei } from '../bag/bag';
import { openCheckout, placedOrders, pressOrder } from '../checkout/checkout';
import { accountTab, alert, traces } from '../login/sign-in';
import { thankYou } from '../payment/gateway';
import { choosePayment, enterPassword, openPaymentSheet, paymentSheet } from '../payment/sheet';
import { loseAnswers } from '../support/backend';
import { button, heading, toast } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { linkSentTo } from '../support/outbox';

const start = { member: mei, market: 'tw', language: 'zh_TW-TW', hasFailures: true } as const;
const form = (page: Page) => page.getByTestId('new-transaction-password');
const hasNone = { match: 'GET */transactionPassword', status: 404 };

async function askToChange(page: Page): Promise<void> {
  await accountTab(page).click();
  await page.getByTestId('viewToolsFunc').filter({ hasText: '交易密碼' }).click();
}

async function choose(page: Page, digits: string, again = digits): Promise<void> {
  await form(page).getByLabel('新交易密碼').fill(digits);
  await form(page).getByLabel('再次輸入').fill(again);
  await button(form(page), '儲存密碼').click();
}

async function isSaved(page: Page): Promise<void> {
  await toast(page, '交易密碼已儲存').waitFor();
  await form(page).waitFor({ state: 'detached' });
}

async function isRefused(page: Page, digits: string, message = '交易密碼不正確'): Promise<void> {
  await enterPassword(page, digits);
  await alert(page).filter({ hasText: message }).getByRole('button').click();
}

describe('the transaction password', () => {
  const arun = { ...start, member: 'arun@example.com' };
  journey('a member who has none sets one, and is then asked for it', arun, async (page) => {
    // The first visit of this member starts with an advertisement.
    await button(page.getByRole('dialog'), '關閉').click();
    await askToChange(page);
    await heading(page, '設定交易密碼').waitFor();
    await choose(page, '864209');
    await isSaved(page);
    await askToChange(page);
    await enterPassword(page, '864209');
    await heading(page, '變更交易密碼').waitFor();
  });

  journey('it is mistyped, entered and changed, and is never stored', start, async (page) => {
    await askToChange(page);
    await isRefused(page, '000000');
    await page.getByRole('dialog').locator('input').pressSequentially('135');
    assert.doesNotMatch(await page.getByRole('dialog').innerText(), /\d/);
    await page.keyboard.type('790');
    await choose(page, '2468');
    await form(page).getByText('請輸入六位數字。').waitFor();
    await choose(page, '246813', '246814');
    await form(page).getByText('兩次輸入的密碼不一致。').waitFor();
    // Others are set before, but nobody hears of it.
    await loseAnswers(page, '**/transactionPassword*');
    await choose(page, '975310');
    await alert(page).filter({ hasText: '連線中斷' }).getByRole('button').click();
    await page.unroute('**/transactionPassword*');
    await choose(page, '246813');
    await isSaved(page);

    await askToChange(page);
    await isRefused(page, '135790');
    await enterPassword(page, '246813');
    await form(page).waitFor();
    assert.doesNotMatch(await traces(page), /135790|975310|246813/);
  });

  journey('five wrong attempts lock it, and the link in the email sets a new one', start, async (page, shop) => {
    await askToChange(page);
    for (let tries = 1; tries < 5; tries += 1) await isRefused(page, '000000');
    await isRefused(page, '000000', '錯誤次數過多');
    await isRefused(page, '135790', '錯誤次數過多');
    await button(page, '忘記密碼？').click();
    await page.getByText(mei).waitFor();

    const link = await linkSentTo(shop, mei);
    await page.goto(link);
    await choose(page, '975310');
    await isSaved(page);
    assert.doesNotMatch(await traces(page), new RegExp(`975310|${new URL(link).searchParams.get('token')}`));
    await askToChange(page);
    await enterPassword(page, '975310');
    await heading(page, '變更交易密碼').waitFor();
  });

  journey('a lost connection does not open the page for a new password', start, async (page) => {
    await accountTab(page).waitFor();
    await page.route('**/transactionPassword*', (route) => route.abort());
    await askToChange(page);
    await alert(page).getByRole('button').click();
    assert.equal(await form(page).count(), 0);
    await page.unrouteAll();
    await askToChange(page);
    await enterPassword(page);
    await form(page).waitFor();
  });

  const paying = { ...start, path: beforeTheApp, faults: [hasNone, { match: 'POST */transactionPassword', body: {} }] };
  journey('a member without one can leave, or sets one and pays with it', paying, async (page, shop) => {
    await openCheckout(page, shop, { market: 'tw', lines: [[goods.plain[0], 1]] });
    await choosePayment(page, '日常', 'Tolvary Pay');
    await pressOrder(page);
    await form(page).waitFor();
    await page.goBack();
    await form(page).waitFor({ state: 'detached' });
    assert.deepEqual(await placedOrders(shop), []);

    await pressOrder(page);
    await choose(page, '135790');
    await button(page.getByTestId('card-kit'), '立即付款').click();
    await thankYou(page).waitFor();
  });

  journey(
    'a new one-click card is confirmed on the full page',
    { ...start, path: beforeTheApp },
    async (page, shop) => {
      const kit = page.getByTestId('card-kit');
      const entry = page.getByTestId('enter-transaction-password').locator('input');
      await openCheckout(page, shop, { market: 'tw', lines: [[goods.plain[0], 1]] });
      await openPaymentSheet(page);
      await button(paymentSheet(page), 'Tolvary Pay').click();
      await button(paymentSheet(page), '新增信用卡').click();
      await kit.locator('input').fill('5105105105105100');
      await button(kit, '下一步').click();
      await button(kit, /驗證碼/).waitFor();
      await kit.locator('input').fill('123456');
      await button(kit, '下一步').click();
      await page.getByRole('textbox', { name: '卡片名稱' }).fill('Work');
      await page.getByTestId('viewBottomBtn').filter({ visible: true }).last().click();
      await entry.fill('000000');
      await alert(page).getByRole('button').click();
      await entry.fill('135790');
      await heading(page, '卡片綁定完成').waitFor();
    },
  );
});
