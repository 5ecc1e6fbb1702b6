import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { backArrow, button, heading, link, toast } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes, until } from '../support/wait';
import { addButton, added, bagHolds, kinds, productLink, productPage, showsPriceOf, told } from './product-page';

const start = { link: productLink(kinds.plain) };
const block = (page: Page, name: string) => productPage(page).getByRole('group', { name, exact: true });
const PAIR = 'Frequently bought together';
const GRID = 'You may also like';

async function recommended(shop: Shop, kind: string): Promise<string[]> {
  const asked = (await shop.requests()).find(({ path }) => path.endsWith(`/${kind}`));
  const { recommends } = await (await fetch(`${shop.url}${asked?.path}`)).json();
  return recommends.map((entry: { base_product_code: string }) => entry.base_product_code.replace('BP_', ''));
}

journey('a strip opens its best product, and going back returns to the same position', start, async (page, shop) => {
  const first = block(page, 'Goes well with').getByRole('link').first();
  await first.click();
  const [code = ''] = await recommended(shop, 'complementary');
  await showsPriceOf(page, shop, code);
  const history = () => page.evaluate(() => localStorage.getItem('HISTORY_PRODUCT_tvyhk'));
  await becomes(history, JSON.stringify([`BP_${code}`, `BP_${kinds.plain}`]));

  await backArrow(page).click();
  await showsPriceOf(page, shop, kinds.plain);
  const { y = -1 } = (await first.boundingBox()) ?? {};
  assert.ok(y > 0 && y < 812, 'the strip is still on the screen');
  await addButton(page).click();
  await bagHolds(page, 1);
  assert.deepEqual(await added(shop), [`${kinds.plain} x 1`]);
});

for (const [market, name, nth] of [
  ['hk', PAIR, 0],
  ['hk', 'Why not try', 1],
  ['hk', GRID, 0],
  ['ph', 'Inspired by your browsing', 0],
  ['my', 'Recommended products', 0],
  ['my', 'Explore by theme', 1],
] as const) {
  journey(`"${name}" leads on to a product, and back again`, { ...start, market }, async (page, shop) => {
    const code = productPage(page).getByTestId('pdpProductCode');
    await block(page, name)
      .getByRole('link')
      .nth(nth)
      .click({ position: { x: 20, y: 20 } });
    await code.filter({ hasNotText: kinds.plain }).waitFor();
    await showsPriceOf(page, shop, /\d+/.exec(await code.innerText())?.[0] ?? '', market);
    await backArrow(page).click();
    await showsPriceOf(page, shop, kinds.plain, market);
    await block(page, name).waitFor();
  });
}

journey(
  'bought together adds both products, each reported separately, or only the selected one',
  start,
  async (page, shop) => {
    const pair = block(page, PAIR);
    const total = async () => Number((await pair.getByTestId('pair-total').textContent())?.replace(/[^\d.]/g, ''));
    await button(pair, 'Add both').click();
    await bagHolds(page, 2);
    const [paired] = await recommended(shop, 'boughtTogether');
    assert.deepEqual(await added(shop), [`${kinds.plain} x 1`, `${paired} x 1`]);
    const reported = await told(page, 'itemAddedToCart');
    assert.deepEqual(
      reported.map((one) => /"product_id":"(?:BP_)?(\d+)/.exec(one)?.[1]),
      [kinds.plain, paired],
    );

    const ofBoth = await total();
    await pair.getByRole('checkbox').first().click();
    assert.ok((await total()) < ofBoth);
    await button(pair, 'Add selected').click();
    await bagHolds(page, 3);
    assert.equal((await added(shop)).at(-1), `${paired} x 1`);
    await pair.getByRole('checkbox').last().click();
    assert.ok(await button(pair, 'Add selected').isDisabled());
  },
);

journey(
  '"why not try" compares all products, also one whose details fail',
  { ...start, hasFailures: true },
  async (page, shop) => {
    const all = link(block(page, 'Why not try'), /^\+[1-9]/);
    await addButton(page).waitFor();
    await all.waitFor();
    const codes = await recommended(shop, 'whyNotTry');
    await shop.fail({ match: `GET */products/${codes.at(-1)}`, drop: true });
    await all.click();
    const cards = page.getByTestId('PdpWhyNotTryPage').getByRole('link');
    await becomes(() => cards.count(), 1 + codes.length);
    await shop.fail();
    await cards.nth(2).click();
    await addButton(page).waitFor();
  },
);

journey('recommended products are added to the bag in place', { ...start, market: 'my' }, async (page, shop) => {
  const first = block(page, 'Recommended products').getByRole('link').first();
  await first.waitFor();
  await first.getByRole('button').last().click();
  await bagHolds(page, 1);
  assert.deepEqual(await added(shop), [`${(await recommended(shop, 'recommendation'))[0]} x 1`]);
});

journey(
  'recommended products for adults ask for confirmation, and declining leaves the page',
  {
    ...start,
    market: 'my',
    faults: [{ match: 'GET */products/search', status: 200, body: { products: [], ovraIsAdultOnly: true } }],
  },
  async (page) => {
    await button(page, 'No').click();
    await productPage(page).waitFor({ state: 'hidden' });
  },
);

journey(
  'a related tag opens its list, or shows an error, also where the main category has no landing page',
  {
    ...start,
    market: 'my',
    faults: [{ match: 'GET */breadcrumb', status: 200, body: { breadcrumbs: [{ name: 'Face', url: '/c/face' }] } }],
    hasFailures: true,
  },
  async (page, shop) => {
    const tags = block(page, 'Explore by theme');
    await button(tags, 'Show others').click();
    const tag = tags.getByRole('link').first();
    const name = (await tag.textContent()) ?? '';
    await shop.fail({ match: 'GET */tags/*/*/*', drop: true });
    await tag.click();
    await toast(page, 'Something went wrong').waitFor();
    await shop.fail();
    await tag.click();
    await heading(page, name).waitFor();
    await page.getByRole('link', { name }).first().waitFor();
  },
);

journey("a keyword of the tag service opens the tag's page", { ...start, market: 'tw' }, async (page) => {
  await block(page, '相關搜尋').getByRole('button').first().click();
  await productPage(page).waitFor({ state: 'hidden' });
  await page.getByRole('link').first().waitFor();
  assert.match((await told(page, 'click')).join(), /"source":"400080".*"from":"pdp"/);
  assert.match((await told(page, 'view'))[0] ?? '', / \| /);
});

journey(
  'the CRM service fills two strips and the grid, and clicks are reported to it',
  { ...start, market: 'sg' },
  async (page) => {
    await heading(page, 'Others also bought').waitFor();
    await heading(page, 'Similar products').waitFor();
    await block(page, GRID).getByRole('link').first().click();
    await until(async () => (await told(page, 'clickSmartRecommendationProduct')).length === 1);
  },
);

journey(
  'redemption offers have their own page for each product, from which they are added to the bag',
  { link: productLink('401940') },
  async (page) => {
    await link(page, /^View all, Redemption/).click();
    const offers = page.getByTestId('PdpRedemptionPage');
    await offers.getByRole('link').first().getByRole('button').last().click();
    await heading(offers, `Redemption offers (${await offers.getByRole('link').count()})`).waitFor();
    await bagHolds(page, 1);

    // The conditioner has offers of its own, among which it is not.
    const conditioner = link(offers.filter({ visible: true }), /Conditioner/);
    await conditioner.click();
    await link(productPage(page), /^View all, Redemption/).click();
    await heading(offers.last(), /^Redemption offers/).waitFor();
    assert.equal(await conditioner.count(), 0);
  },
);

journey(
  'without the search of the strips the page keeps its grid, and the product can be bought',
  { ...start, faults: [{ match: 'GET */products/search', drop: true }], hasFailures: true },
  async (page) => {
    await block(page, GRID).waitFor();
    await addButton(page).click();
    await bagHolds(page, 1);
    assert.equal(await block(page, 'Goes well with').count(), 0);
  },
);

for (const [market, blocks] of [
  ['hk', { boughtTogether: PAIR, complementary: 'Goes well with', whyNotTry: 'Why not try', crossselling: GRID }],
  [
    'ph',
    { comboSet: 'Complete the set', substitutes: 'Similar choices', realTimeBrowsing: 'Inspired by your browsing' },
  ],
  ['my', { recommendation: 'Recommended products', 'tags/*': 'Explore by theme' }],
] as const) {
  for (const [path, failed] of Object.entries(blocks)) {
    const faults = [{ match: `GET */${path}`, drop: true }];
    journey(
      `without "${failed}" the page is complete`,
      { ...start, market, faults, hasFailures: true },
      async (page) => {
        await addButton(page).waitFor();
        for (const name of Object.values(blocks)) if (name !== failed) await block(page, name).waitFor();
        await addButton(page).click();
        await bagHolds(page, 1);
        assert.equal(await block(page, failed).count(), 0);
      },
    );
  }
}
