import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Fault } from '../../backend/bench';
import { buConfigList } from '../../backend/calls/bu-config';
import { leaveAndReturn, restart } from '../support/app-life';
import { answer, paths } from '../support/backend';
import { button, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';

journey('a start asks for everything in order, once, and opens the five tabs', {}, async (page, shop) => {
  for (const name of ['Category', 'Discover', 'My bag', 'Account', 'Home']) {
    await tab(page, name).click();
    await page.getByRole('tab', { name, exact: true, selected: true }).waitFor();
  }
  const asked = await paths(shop);
  assert.deepEqual(asked.slice(0, 5), [
    '/maintenance/info',
    '/appConfig/list_v2',
    '/appConfig/list_v2',
    '/buConfig/list',
    '/device/register',
  ]);
  for (const path of ['/message/list', '/translation', '/staticContent/all', '/api/v2/tvyhk/basestore', '/terms']) {
    await becomes(async () => (await paths(shop)).filter((one) => one === path), [path]);
  }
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
    'GET /terms',
    'GET /api/v2/tvyhk/languages',
    'GET /api/v2/tvyhk/basestore',
  ];
  for (const [how, fault] of Object.entries(faults)) {
    journey(
      `without a required response, ${how}: the shopper sees an error, and a retry works`,
      { faults: [{ match: 'GET /maintenance/info', ...fault }], hasFailures: true },
      async (page, shop) => {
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
      },
    );

    journey(
      `without all optional responses, ${how}: the shop opens`,
      {
        faults: dispensable.map((match) => ({ match, ...fault })),
        hasFailures: true,
      },
      async (page) => {
        await tab(page, 'Category').click();
        await page.getByRole('tab', { name: 'Category', selected: true }).waitFor();
      },
    );
  }

  const never = { match: 'GET /buConfig/list', delayMs: 600_000 };
  journey(
    'with a request that never ends does not keep the shopper on the first page',
    { path: beforeTheApp, faults: [never] },
    async (page, shop) => {
      await page.clock.install();
      await Promise.all([page.waitForRequest('**/buConfig/list'), page.goto(shop.url)]);
      await page.clock.fastForward(31_000);
      await button(page, 'Try again').waitFor();
    },
  );

  const slow = { match: 'GET /buConfig/list', delayMs: 600_000, times: 1 };
  journey(
    'continues after the member has shown the card',
    { path: beforeTheApp, member: 'mei@example.com', faults: [slow] },
    async (page, shop) => {
      // A route disables the browser's cache, which would delay the second request until the first has ended.
      await page.route('**/buConfig/list', (route) => route.continue());
      await Promise.all([page.waitForRequest('**/buConfig/list'), page.goto(shop.url)]);
      await button(page, 'Show member card').click();
      await page.getByRole('button', { name: /^(Back|Close)$/ }).click();
      await tab(page, 'Home').waitFor();
    },
  );

  journey(
    'is not interrupted by new terms when the shopper leaves and returns, but asks for them at its end',
    {
      path: beforeTheApp,
      faults: [
        { ...slow, delayMs: 3000 },
        answer('GET /terms', { versionNo: 9, displayFlag: 'on', buttonLabel: 'I agree' }),
      ],
    },
    async (page, shop) => {
      await Promise.all([page.waitForRequest('**/buConfig/list'), page.goto(shop.url)]);
      const config = page.waitForResponse('**/buConfig/list');
      await page.locator('#root > div').first().waitFor();
      await Promise.all([page.waitForResponse('**/maintenance/info'), leaveAndReturn(page)]);
      await config;
      await button(page, 'I agree').click();
      await tab(page, 'Home').waitFor();
    },
  );
});

journey(
  'a restart keeps language, bag and sign-in, also while the settings cannot be loaded',
  { member: 'mei@example.com', language: 'zh_HK-HK', hasFailures: true },
  async (page, shop) => {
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
  },
);

const markets = buConfigList();
Object.assign(markets.tvyhk?.EXPRESS_MODE ?? {}, { NEW_LAYOUT_ENABLE: true });
const cart = { isExpressMode: true, homeDeliveryExpress: 'Central', homeDeliveryExpressId: '1' };

journey(
  'the express layout of Hong Kong has three tabs',
  { stored: { cart }, faults: [answer('GET /buConfig/list', markets)] },
  async (page) => {
    const tabs = page
      .getByRole('tablist')
      .filter({ has: tab(page, 'Account') })
      .getByRole('tab');
    await tabs.last().click();
    await page.getByRole('tab', { name: 'Account', selected: true }).waitFor();
    const names = await Promise.all((await tabs.all()).map((one) => one.getAttribute('aria-label')));
    assert.deepEqual(names, ['Home', 'My bag', 'Account']);
  },
);

const terms = (versionNo: number) =>
  answer('GET /terms', { versionNo, displayFlag: 'on', buttonLabel: `Agree to ${versionNo}` });

journey(
  'new terms are accepted at the start, and again when they change during a visit',
  { faults: [terms(2)] },
  async (page, shop) => {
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
  },
);
