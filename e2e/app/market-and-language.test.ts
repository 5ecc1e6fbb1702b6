import assert from 'node:assert/strict';
import { openSettings } from '../login/sign-in';
import { restart, storedState } from '../support/app-life';
import { paths } from '../support/backend';
import { backArrow, button, link, tab, toast } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';

journey(
  'another language changes the whole shop, and can be changed back',
  { path: '/LANGUAGE' },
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
  },
);

journey(
  'another market sets its language and its prices, after a question and a failed attempt',
  { path: '/MARKET', language: 'zh_HK-HK', hasFailures: true },
  async (page, shop) => {
    await page.getByRole('radio', { name: /^香港/, checked: true }).waitFor();
    await page.getByRole('radio', { name: /^泰國/ }).click();
    await shop.fail({ match: 'GET /buConfig/list', drop: true });
    await button(page, '完成').click();
    await page.getByText('應用程式將使用以下語言：ไทย。').waitFor();
    await button(page, '前往').click();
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
    await page.getByText('You will be signed out, and can sign in again there.', { exact: true }).waitFor();
    await button(page, 'Change').click();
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
