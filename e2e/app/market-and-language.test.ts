import assert from 'node:assert/strict';
import type { Fault } from '../../backend/bench';
import { openSettings } from '../login/sign-in';
import { restart, storedState } from '../support/app-life';
import { answer, paths } from '../support/backend';
import { backArrow, button, chosenTab, link, tab, toast } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

journey(
  'another language changes the whole shop, can be changed back, and leaves no page in two languages',
  { path: '/LANGUAGE', hasFailures: true },
  async (page, shop) => {
    await page.getByRole('radio', { name: 'English', checked: true }).waitFor();
    await page.getByRole('radio', { name: '繁體中文' }).click();
    await page.getByRole('button', { name: /^confirm$/i }).click();
    await page.getByRole('tab', { name: /帳戶/, selected: true }).waitFor();
    await tab(page, '分類').click();
    await page.getByText('護膚').filter({ visible: true }).first().waitFor();

    await restart(page, `state.store.language === 'zh-HK'`);
    await tab(page, '主頁').waitFor();
    await page.goto(`${shop.url}/LANGUAGE`);
    await page.getByRole('radio', { name: '繁體中文', checked: true }).waitFor();
    await page.getByRole('radio', { name: 'English' }).click();
    await page.getByRole('button', { name: /^確/ }).click();
    await tab(page, 'Home').click();
    await tab(page, 'For you').waitFor();

    // The change fails after the shopper has gone back.
    await openSettings(page);
    await page.getByTestId('setting-language').click();
    await page.getByRole('radio', { name: '繁體中文' }).click();
    await shop.fail({ match: 'GET /buConfig/list', delayMs: 1500, status: 500 });
    await button(page, 'Confirm').click();
    await page.goBack();
    await button(page, '確定').click();
    await page.getByRole('radio', { name: '繁體中文', checked: true }).waitFor();
    await shop.reset();
    await button(page, '返回').last().click();
    await tab(page, '為你推介').waitFor();
    assert.equal(await tab(page, 'For you').count(), 0);
  },
);

journey(
  'a market for which nobody has set anything opens, in each language that the app has for it',
  { path: '/LANGUAGE', faults: [answer('GET /buConfig/list', {})] },
  async (page) => {
    await page.getByRole('radio', { name: '繁體中文' }).click();
    await button(page, 'Confirm').click();
    await chosenTab(page, '帳戶').waitFor();
    await restart(page, `state.store.language === 'zh-HK'`);
    await tab(page, '主頁').waitFor();
  },
);

journey(
  'another market sets its language and its prices, after a failed attempt',
  { path: '/MARKET', language: 'zh_HK-HK', hasFailures: true },
  async (page, shop) => {
    await page.getByRole('radio', { name: /^香港/, checked: true }).waitFor();
    await page.getByRole('radio', { name: /^泰國/ }).click();
    await shop.fail({ match: 'GET /buConfig/list', drop: true });
    await button(page, '完成').click();
    await button(page, 'ตกลง').click();

    await shop.reset();
    await page.getByTestId('viewBottomBtn').click();
    await tab(page, 'หน้าแรก').waitFor();
    await page.getByText(/^฿/).first().waitFor();
    assert.equal(await page.getByText('HK$').count(), 0);
    assert.deepEqual(
      (await paths(shop)).filter((path) => path.includes('tvyhk')),
      [],
    );

    await restart(page, `state.store.region === 'tvyth'`);
    await tab(page, 'Home').waitFor();
    await page.getByText(/^HK\$/).first().waitFor();
  },
);

journey('the next start is in the language that was chosen before another market', {}, async (page, shop) => {
  for (const [path, wanted, done, home] of [
    ['LANGUAGE', '繁體中文', 'Confirm', '主頁'],
    ['MARKET', /^新加坡/, '完成', 'Home'],
  ] as const) {
    await page.goto(`${shop.url}/${path}`);
    await page.getByRole('radio', { name: wanted }).click();
    await button(page, done).click();
    await tab(page, home).waitFor();
  }
  await restart(page, `state.store.region === 'tvysg'`);
  await tab(page, '主頁').waitFor();
});

journey(
  'no price of the old market is left when the shopper goes back while the market changes',
  { hasFailures: true },
  async (page, shop) => {
    const change = async (market: RegExp, fault: Fault) => {
      await openSettings(page);
      await page.getByTestId('setting-market').click();
      await page.getByRole('radio', { name: market }).click();
      await shop.fail(fault);
      await button(page, 'Done').click();
      await page.goBack();
    };
    await page.getByText(/^HK\$/).first().waitFor();
    await change(/^Singapore/, { match: 'GET /buConfig/list', delayMs: 1500 });
    await chosenTab(page, 'Home').waitFor();
    await page.getByText(/^S\$/).first().waitFor();

    // The market has changed all the same. The shopper can try again, or shop there.
    await change(/^Malaysia/, { match: 'GET /buConfig/list', delayMs: 1500, status: 500 });
    await button(page, 'OK').click();
    await page.getByRole('radio', { name: /^Malaysia/, checked: true }).waitFor();
    await shop.reset();
    await backArrow(page).click();
    await page.getByText(/^RM/).first().waitFor();
    assert.equal(await page.getByText(/^S\$/).count(), 0);

    // Without an answer the markets that are known can still be chosen.
    await shop.fail({ match: 'GET */basesites', drop: true });
    await openSettings(page);
    await page.getByTestId('setting-market').click();
    await button(page, 'OK').click();
    await page.getByRole('radio', { name: /^Malaysia/, checked: true }).waitFor();
  },
);

journey(
  "a member's profile and hearts stay with their market, and are back at the next start",
  { link: 'SEARCH/:newest', member: 'mei@example.com' },
  async (page, shop) => {
    const hearts = button(page, /^Remove from wish list/);
    const wish = button(page, /^Add to wish list/).first();
    await wish.click();
    await toast(page, 'Added to your wish list').waitFor();

    // Not by its link: a new start would have no stored list to clear.
    await backArrow(page).click();
    await openSettings(page);
    await page.getByTestId('setting-market').click();
    await page.getByRole('radio', { name: /^Singapore/ }).click();
    await button(page, 'Done').click();
    await page.getByTestId('yellowBarLoginBtn').waitFor();
    await link(page, 'New in').click();
    await wish.waitFor();
    assert.equal(await hearts.count(), 0);

    await restart(
      page,
      `state.store.region === 'tvysg' && !JSON.stringify([state.user, state.profile]).includes('"Mei')`,
    );
    await until(async () => (await storedState(page)).includes('Mei Lam'));
    await page.goto(`${shop.url}/tvyhk/SEARCH/:newest`);
    await hearts.waitFor();
  },
);
