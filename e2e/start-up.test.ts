import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import type { Fault } from '../backend/bench';
import { buConfigList } from '../backend/calls/bu-config';
import { answer, beforeTheApp, button, leaveAndReturn, ownShops, restart, tab } from './starts';

const visit = ownShops();

test('a start asks for everything in order, once, and opens the five tabs', async (context) => {
  const { page, problems, paths } = await visit(context);
  for (const name of ['Category', 'Discover', 'My bag', 'Account', 'Home']) {
    await tab(page, name).click();
    await page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
  }
  const asked = await paths();
  assert.deepEqual(asked.slice(0, 5), [
    '/maintenance/info',
    '/appConfig/list_v2',
    '/appConfig/list_v2',
    '/buConfig/list',
    '/device/register',
  ]);
  for (const path of ['/message/list', '/translation', '/staticContent/all', '/api/v2/tvyhk/basestore', '/terms']) {
    assert.equal(asked.filter((one) => one === path).length, 1, path);
  }
  assert.deepEqual(problems, []);
});

describe('a start', { concurrency: 3 }, () => {
  const faults: Record<string, Partial<Fault>> = {
    'with a server error': { status: 500 },
    'with a refused connection': { drop: true },
    'with an answer without data': { body: {} },
  };
  const dispensable = [
    'POST /device/register',
    'GET /message/list',
    'GET /translation',
    'GET /staticContent/all',
    'GET /api/v2/tvyhk/languages',
    'GET /api/v2/tvyhk/basestore',
    'GET /terms',
  ];
  for (const [how, fault] of Object.entries(faults)) {
    test(`without what it needs, ${how}: the shopper is told, and the next try works`, async (context) => {
      const { page, shop } = await visit(context, { faults: [{ match: 'GET /maintenance/info', ...fault }] });
      const retry = button(page, 'Try again');
      for (const path of ['/appConfig/list_v2', '/buConfig/list']) {
        await retry.waitFor();
        await shop.fail({ match: `GET ${path}`, ...fault });
        await Promise.all([page.waitForRequest((request) => request.url().includes(path)), retry.click()]);
      }
      await retry.waitFor();
      await shop.fail();
      await retry.click();
      await tab(page, 'Home').waitFor();
    });

    test(`without all the rest, ${how}: the shop opens`, async (context) => {
      const { page } = await visit(context, { faults: dispensable.map((match) => ({ match, ...fault })) });
      await tab(page, 'Category').click();
      await page.getByRole('tab', { name: 'Category', selected: true }).waitFor();
    });
  }

  test('with a call that never ends does not hold the shopper on the first page', async (context) => {
    const never = { match: 'GET /buConfig/list', delayMs: 600_000 };
    const { page, shop } = await visit(context, { path: beforeTheApp, faults: [never] });
    await page.clock.install();
    await Promise.all([page.waitForRequest('**/buConfig/list'), page.goto(shop.url)]);
    await page.clock.fastForward(31_000);
    await button(page, 'Try again').waitFor();
  });

  test('goes on after the member has shown the card', async (context) => {
    const slow = { match: 'GET /buConfig/list', delayMs: 600_000, times: 1 };
    const { page, shop } = await visit(context, { path: beforeTheApp, member: 'mei@example.com', faults: [slow] });
    await Promise.all([page.waitForRequest('**/buConfig/list'), page.goto(shop.url)]);
    await button(page, 'Show member card').click();
    await page.getByRole('button', { name: /^(Back|Close)$/ }).click();
    await tab(page, 'Home').waitFor();
  });
});

test('a restart keeps language, bag and sign-in, also while the settings cannot be loaded', async (context) => {
  const { page, shop } = await visit(context, { member: 'mei@example.com', language: 'zh_HK-HK' });
  await tab(page, '主頁').waitFor();
  await page.goto(`${shop.url}/SEARCH/:mostRelevant:category:skincare`);
  await page
    .getByRole('button', { name: /^加入購物/ })
    .first()
    .click();

  await shop.fail({ match: 'GET /appConfig/list_v2', status: 500 }, { match: 'GET /buConfig/list', status: 500 });
  await restart(page, 'state.cart?.cart?.tvyhk?.standard?.totalUnitCount === 1');
  await page.getByRole('tab', { name: /^購物.*, 1$/ }).waitFor();
  await page.context().setOffline(true);
  await page.getByRole('img', { name: '會員卡二維碼' }).waitFor();
});

test('the express layout of Hong Kong has three tabs', async (context) => {
  const markets = buConfigList();
  Object.assign(markets.tvyhk?.EXPRESS_MODE ?? {}, { NEW_LAYOUT_ENABLE: true });
  const cart = { isExpressMode: true, homeDeliveryExpress: 'Central', homeDeliveryExpressId: '1' };
  const { page } = await visit(context, { stored: { cart }, faults: [answer('GET /buConfig/list', markets)] });
  const tabs = page
    .getByRole('tablist')
    .filter({ has: tab(page, 'Account') })
    .getByRole('tab');
  await tabs.last().click();
  await page.getByRole('tab', { name: 'Account', selected: true }).waitFor();
  const names = await Promise.all((await tabs.all()).map((one) => one.getAttribute('aria-label')));
  assert.deepEqual(names, ['Home', 'My bag', 'Account']);
});

test('new terms are agreed to at the start, and again when they change during a visit', async (context) => {
  const terms = (versionNo: number) =>
    answer('GET /terms', { versionNo, displayFlag: 'on', buttonLabel: `Agree to ${versionNo}` });
  const { page, shop, problems } = await visit(context, { faults: [terms(2)] });
  await page.frameLocator('iframe').getByRole('link', { name: 'Privacy Policy' }).click();
  await page.frameLocator('iframe:not([srcdoc])').getByRole('heading', { name: 'Privacy Policy' }).waitFor();
  await page
    .getByRole('button', { name: /^(Back|Close)$/ })
    .first()
    .click();
  await button(page, 'Agree to 2').click();
  await tab(page, 'Discover').click();

  await shop.fail(terms(3));
  await leaveAndReturn(page);
  await button(page, 'Agree to 3').click();
  await page.getByRole('tab', { name: 'Discover', selected: true }).waitFor();
  const sent = (await shop.requests()).filter(({ method, path }) => `${method} ${path}` === 'POST /terms');
  assert.deepEqual(
    sent.map(({ body }) => body),
    [{ versionNo: 2 }, { versionNo: 3 }],
  );
  assert.deepEqual(problems, []);
});
