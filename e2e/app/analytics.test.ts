import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { VendorCall } from '@/platform/vendor-record';
import { journey } from '../support/journey';
import { openCategory } from '../support/wait';

/** The events sent to external services since the app started. */
const calls = (page: Page) => page.evaluate<VendorCall[]>('vendorRecord.of()');

async function events(page: Page, service = 'analytics') {
  return (await calls(page))
    .filter((call) => call.service === service && /event$/i.test(call.operation))
    .map(({ values }) => ({ name: String(values[0]), parameters: values.at(-1) as Record<string, unknown> }));
}

const names = async (page: Page, service?: string) => (await events(page, service)).map(({ name }) => name);

/** Waits until the event was sent from that screen. */
const heard = (page: Page, name: string, screen?: string) =>
  page.waitForFunction(
    `vendorRecord.of('analytics').some(({ values: [name, parameters] }) =>
      name === '${name}' && (${!screen} || parameters.destination === '${screen}'))`,
  );

async function goToCleansers(page: Page): Promise<void> {
  await heard(page, 'screen_view', 'Home');
  await page.getByRole('tab', { name: 'Category', exact: true }).click();
  await openCategory(page, 'Skincare');
  await page.getByText('Gel Cleanser', { exact: true }).first().click();
  await heard(page, 'view_item_list', 'CategoryDetailPage');
}

const addToBag = (page: Page) => page.getByRole('button', { name: /^Add to bag, .*Gel Cleanser/ }).first();

journey(
  'a guest’s visit to a product sends its events in order, once each, with the common parameters',
  {},
  async (page) => {
    await goToCleansers(page);
    await addToBag(page).click();
    await heard(page, 'add_to_cart');
    // By keyboard: a tile is not a button, so the browser does not press it by itself.
    await page
      .getByRole('link', { name: /Gel Cleanser/ })
      .filter({ hasText: 'HK$' })
      .first()
      .press('Enter');
    await heard(page, 'select_item');

    const all = await events(page);
    // Screens and lists are reported under their own names.
    const steps = all.map(({ name, parameters: { page: screen, item_list_name } }) =>
      String({ screen_view: screen, view_item_list: item_list_name }[name] ?? name),
    );
    const way = [
      'member_type',
      'app_open',
      'screen_splash_language',
      'screen_splash_region',
      'Home',
      'mainmenu_homepage',
      'Category',
      'menu_category',
      'big_data_online_search',
      'CategoryDetailPage',
      'category_Skincare|Cleansers|Gel Cleanser',
      'add_to_cart',
      'select_item',
    ];
    assert.deepEqual(
      steps.filter((step) => way.includes(step)),
      way,
    );

    const shopper: Record<string, unknown> = {
      gaLoginStatus: 'guest',
      customer_id: '',
      user_id: '',
      region: 'tvyhk',
      sessionId: all[0]?.parameters.sessionId,
    };
    for (const { name, parameters } of all.slice(steps.indexOf('Home'))) {
      for (const key in shopper) assert.equal(parameters[key], shopper[key], `${key} of ${name}`);
      for (const key of [
        'sessionId',
        'day_of_week',
        'character',
        'page_language',
        'page_type',
        'destination',
        'origin',
      ]) {
        assert.ok(parameters[key], `${name} has no ${key}`);
      }
    }
    const added = all.find(({ name }) => name === 'add_to_cart')?.parameters ?? {};
    assert.deepEqual(
      [added.origin, added.destination, added.currency, Number(added.item_quantity)],
      ['Category', 'CategoryDetailPage', 'HKD', 1],
    );
    // The product's page may have been reported by now.
    const untilProduct = async (service: 'socialEvents' | 'attribution') =>
      (await names(page, service)).filter((name) => !name.endsWith('_content_view'));
    assert.deepEqual(await untilProduct('socialEvents'), ['fb_mobile_add_to_cart']);
    assert.deepEqual(await untilProduct('attribution'), ['af_add_to_cart']);
    assert.deepEqual((await names(page, 'crm')).slice(0, 2), ['home_page', 'menu_bar_category_explore']);

    await heard(page, 'view_item');
    const viewed = (await events(page)).find(({ name }) => name === 'view_item');
    assert.equal(viewed?.parameters.previous_page, 'CategoryDetailPage');
  },
);

journey(
  'a rejected change is reported as a failure only, and no service gets a member’s secrets',
  { member: 'mei@example.com', hasFailures: true },
  async (page, shop) => {
    await goToCleansers(page);
    await shop.fail({ match: 'POST */carts/*/entries*', status: 400, body: { errors: [{ msgCode: 'E120001' }] } });
    await addToBag(page).click();
    await heard(page, 'api_failure');

    const all = await events(page);
    const failures = all.filter(({ name }) => name === 'api_failure').map(({ parameters }) => parameters);
    assert.deepEqual(
      failures.map(({ errorCode, status }) => [errorCode, status]),
      [['E120001', 400]],
    );
    assert.ok(!all.some(({ name }) => name === 'add_to_cart'));
    assert.equal(all.findLast(({ name }) => name === 'view_item_list')?.parameters.gaLoginStatus, 'login');

    const tokens = (await shop.requests())
      .flatMap(({ headers }) => [headers.authorization?.split(' ')[1], headers['x-session-token']])
      .filter((token): token is string => !!token);
    assert.ok(new Set(tokens).size >= 2, 'the member’s token and the device’s were in use');
    const told = JSON.stringify(await calls(page));
    const secrets = new Set([...tokens, 'Shopping1', 'mei@example.com', 'mei%40example.com']);
    assert.deepEqual(
      [...secrets].filter((secret) => told.includes(secret)),
      [],
    );
  },
);
