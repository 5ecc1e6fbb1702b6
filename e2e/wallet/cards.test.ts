import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { mei } from '../bag/bag';
import { alert, traces } from '../login/sign-in';
import { answerAtGateway, gateway, payByCard, returnToShop } from '../payment/gateway';
import { enterPassword, paymentSheet, pick, wayToPay } from '../payment/sheet';
import { loseScriptsAfter } from '../support/app-life';
import { serverTimeIsKnown, setClock } from '../support/backend';
import { button, heading, toast } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import { confirmSheet, mainButton, meisEmptyGift, meisGift, meisPrepaid, scanAtTill, topUp, walletCard } from './cards';

const start = { member: mei, market: 'tw', language: 'zh_TW-TW', link: 'PREPAYGIFT', hasFailures: true } as const;
const dismiss = (page: Page, text: string) => alert(page).filter({ hasText: text }).getByRole('button').click();

describe('prepaid and gift cards', () => {
  journey('a pay code needs the password, expires, is refreshed and is used', start, async (page, shop) => {
    await serverTimeIsKnown(page);
    await page.clock.install();
    // The page of the code asks for the server's time anew. An answer between the two jumps below would count one twice.
    const told = page.waitForResponse(/serverTime/);
    await button(walletCard(page, meisGift), '門市付款').click();
    await enterPassword(page);
    await page.getByRole('timer').waitFor();
    await (await told).finished();
    // Tills take a code for 15 minutes; the refresh after that leads to a new one.
    for (let refresh = 1; refresh <= 3; refresh += 1) {
      // Both clocks: the app may ask for the server's time again.
      await setClock(shop, Date.now() + refresh * 301_000);
      await page.clock.fastForward('05:01');
      await page.getByText('條碼已逾時').waitFor();
      await button(page, '重新整理').click();
    }
    await page.getByTestId('enter-transaction-password').locator('input').fill('135790');
    await page.getByText('條碼已逾時').waitFor({ state: 'detached' });
    await scanAtTill(shop, { amount: 150 });
    await page.clock.fastForward(16_000);
    await page
      .getByTestId('pay-code-used')
      .getByText(/餘額.*250/)
      .waitFor();

    await page.goBack();
    await walletCard(page, meisGift).getByText(/\$250/).waitFor();
    await button(walletCard(page, meisEmptyGift), '門市付款').waitFor();
    assert.equal(await page.getByRole('timer').count(), 0);
    await button(walletCard(page, meisGift), '交易紀錄').click();
    await page
      .getByTestId('card-transaction')
      .first()
      .getByText(/−.*150/)
      .waitFor();
  });

  journey('a declined top-up shows an error, and the next returns to its own page by a link', start, async (page) => {
    await topUp(page, 'LINE Pay');
    await answerAtGateway(page, 'declined');
    const restore = await loseScriptsAfter(page, 'OffineRecharge');
    await returnToShop(page);
    await button(page.getByTestId('wallet-payment-fail'), /再試|重試/).click();
    await restore();
    await walletCard(page, meisPrepaid)
      .getByText(/\$1,200/)
      .waitFor();

    await topUp(page, 'LINE Pay');
    await answerAtGateway(page, 'paid');
    await returnToShop(page);
    await page
      .getByTestId('recharge-paid')
      .getByText(/餘額.*1,600/)
      .waitFor();
  });

  journey('the prepaid card is topped up at a till, and by one click', start, async (page, shop) => {
    await page.clock.install();
    await topUp(page, '門市櫃檯儲值');
    await enterPassword(page);
    await page.getByRole('timer').waitFor();
    await scanAtTill(shop, { amount: 100, isTopUp: true });
    await page.clock.fastForward(16_000);
    await button(page.getByTestId('pay-code-used'), '完成').click();

    await button(walletCard(page, meisPrepaid), '儲值').click();
    await paymentSheet(page)
      .getByRole('radio', { name: /\$400$/ })
      .click();
    await button(paymentSheet(page), 'Tolvary Pay').click();
    await pick(page, '日常');
    await confirmSheet(page);
    await enterPassword(page);
    await button(page.getByTestId('card-kit'), '立即付款').click();
    await page
      .getByTestId('recharge-paid')
      .getByText(/餘額.*1,700/)
      .waitFor();
  });

  journey('a gift is bought, and its card is added by number and password', start, async (page, shop) => {
    const email = page.getByLabel('收禮人電子郵件');
    await button(page, '贈送禮物卡').click();
    await page.getByLabel('祝福留言').fill('生日快樂');
    await mainButton(page).click();
    await page.getByLabel('收禮人姓名').fill('Nina');
    await email.fill('nina@example');
    await mainButton(page).click();
    await dismiss(page, '請檢查收禮人');
    await email.fill('nina@example.com');
    await mainButton(page).click();
    await wayToPay(page, /4242/, true).waitFor();
    await confirmSheet(page);
    await button(page, /^付款 /).click();
    await gateway(page).locator('[name=card], [name=saved]').waitFor();
    const restore = await loseScriptsAfter(page, 'EgiftSendThankyou');
    await payByCard(page);
    await page.getByTestId('gift-sent').getByText('nina@example.com').waitFor();
    await restore();

    const checkCode = await codeSentTo(shop, 'nina@example.com');
    const [cardId = ''] = (await (await fetch(`${shop.url}/outbox`)).text()).match(/6280\d+/) ?? [];
    await page.goto(`${shop.url}/tvytw/PREPAYGIFT`);
    await button(page, '新增禮物卡').click();
    await page.getByLabel('卡號').fill(cardId);
    await mainButton(page).click();
    await dismiss(page, '找不到此卡');
    await page.getByLabel('卡片密碼').first().fill(checkCode);
    await mainButton(page).click();
    await page.getByText('生日快樂').waitFor();
    await button(page, '加入我的錢包').click();
    await shop.fail({ match: 'POST *collect*', status: 400, times: 1 });
    await button(page, '同意條款').click();
    await heading(page, '無法加入禮物卡').waitFor();
    await mainButton(page).click();
    await button(page, '同意條款').click();
    await toast(page, '已加入禮物卡').waitFor();
    await walletCard(page, cardId).getByText(/\$200/).waitFor();
    assert.ok(!(await traces(page)).includes(checkCode));
  });

  const arun = { ...start, member: 'arun@example.com' };
  journey('a member without a password chooses one to activate the prepaid card', arun, async (page) => {
    await button(page, '啟用儲值卡').click();
    await page.getByText('不可兌換現金').waitFor();
    await button(page, '同意條款').click();
    await page.getByLabel('新交易密碼').fill('864209');
    await page.getByLabel('再次輸入').fill('864209');
    await button(page, '儲存密碼').click();
    await page.getByTestId('prepaid-activated').getByText(arun.member).waitFor();
  });

  journey(
    'a one-click card is renamed, made the default and removed',
    { ...start, link: 'TOLVARYPAYCARDS' },
    async (page) => {
      const card = page.getByTestId('one-click-card').filter({ hasText: '0002' });
      await button(card, '重新命名').click();
      await page.getByRole('textbox', { name: '卡片名稱' }).fill('Travel');
      await button(page, '完成').click();
      await card.getByText('Travel').waitFor();
      await button(card, '設為預設').click();
      await button(card, '設為預設').waitFor({ state: 'detached' });
      await button(card, '移除').click();
      await button(alert(page), '移除').click();
      await card.waitFor({ state: 'detached' });
    },
  );
});
