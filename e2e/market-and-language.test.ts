import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, ownShops, restart, tab } from './starts';

const visit = ownShops();

test('another language changes the whole shop, and can be changed back', async (context) => {
  const { page, shop, problems } = await visit(context, { path: '/LANGUAGE' });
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
  assert.deepEqual(problems, []);
});

test('another market brings its language and its prices, after a failed try, until the next start', async (context) => {
  const { page, shop, paths } = await visit(context, { path: '/MARKET' });
  await page.getByRole('radio', { name: /^Hong Kong/, checked: true }).waitFor();
  await page.getByRole('radio', { name: /^Thailand/ }).click();
  await shop.fail({ match: 'GET /buConfig/list', drop: true });
  await button(page, 'Done').click();
  await button(page, 'ตกลง').click();

  await shop.reset();
  await page.getByTestId('viewBottomBtn').click();
  await tab(page, 'หน้าแรก').waitFor();
  await page.getByText(/^฿/).first().waitFor();
  assert.equal(await page.getByText('HK$').count(), 0);
  assert.deepEqual(
    (await paths()).filter((path) => path.includes('tvyhk')),
    [],
  );

  await restart(page, `state.store.region === 'tvyth'`);
  await tab(page, 'Home').waitFor();
  await page.getByText(/^HK\$/).first().waitFor();
});
