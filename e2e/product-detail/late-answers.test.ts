import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openScreen } from '../support/app-life';
import { backArrow, button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import {
  addButton,
  added,
  bagHolds,
  footer,
  kinds,
  productLink,
  productPage,
  sheet,
  showsPriceOf,
} from './product-page';

/** Delays the responses to matching requests. `letThrough` resolves when the app has received the first of them. */
async function hold(page: Page, address: RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, (route) => released.then(() => route.continue()));
  const asked = page.waitForRequest(address);
  return {
    asked,
    async letThrough() {
      release();
      await (await (await asked).response())?.finished();
      await page.evaluate('new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))');
    },
  };
}

const colour = (page: Page, name: string) => productPage(page).getByRole('radio', { name });
const isChosen = (page: Page, name: string) => productPage(page).getByRole('radio', { name, checked: true }).waitFor();

journey('the colour that was pressed last stays selected', { link: productLink(kinds.colours) }, async (page, shop) => {
  await isChosen(page, '10 Porcelain');
  const slow = await hold(page, /products\/401182\?/);
  await colour(page, '21 Natural').click();
  await slow.asked;
  // Neither the old colour nor the new one can be bought meanwhile.
  await addButton(page).click();
  await colour(page, '23 Sand').click();
  await isChosen(page, '23 Sand');
  assert.equal(await sheet(page).count(), 0);
  await slow.letThrough();
  await addButton(page).click();
  await sheet(page).getByRole('button').last().click();
  await bagHolds(page, 1);
  assert.deepEqual(await added(shop), ['401183 x 1']);
});

journey(
  'the late stock of a sold-out size does not block another',
  { link: productLink(kinds.sizeSoldOut) },
  async (page, shop) => {
    await addButton(page).click();
    const slow = await hold(page, /products\/400041\/stock/);
    await sheet(page).getByRole('radio', { name: '150ml' }).click();
    await button(sheet(page), 'Notify me').waitFor();
    await sheet(page).getByRole('radio', { name: '100ml' }).click();
    await showsPriceOf(page, shop, kinds.sizeSoldOut);
    await slow.letThrough();
    await sheet(page).getByRole('button').last().click();
    await bagHolds(page, 1);
    assert.deepEqual(await added(shop), ['400040 x 1']);
  },
);

journey(
  'each page on the stack keeps its own product, quantity and size',
  { link: productLink(kinds.sizes) },
  async (page, shop) => {
    await button(footer(page), 'One more').click();
    const slow = await hold(page, /products\/400021\?/);
    await productPage(page).getByRole('radio', { name: '150ml' }).click();
    await slow.asked;
    await openScreen(page, 'ProductDetailPage', { productCode: `BP_${kinds.plain}`, variantCode: kinds.plain }, 'push');
    await showsPriceOf(page, shop, kinds.plain);
    await slow.letThrough();
    await showsPriceOf(page, shop, kinds.plain);
    await addButton(page).click();
    await bagHolds(page, 1);

    await backArrow(page).click();
    await showsPriceOf(page, shop, '400021');
    await addButton(page).click();
    await sheet(page).getByRole('button').last().click();
    await bagHolds(page, 3);
    assert.deepEqual(await added(shop), ['400080 x 1', '400021 x 2']);
  },
);

journey(
  'slow reviews and offers delay neither price nor bag',
  { link: productLink(kinds.plain) },
  async (page, shop) => {
    await showsPriceOf(page, shop, kinds.plain);
    const slow = await hold(page, /products\/400020\/(reviews|promotionTags|stock)/);
    await openScreen(page, 'ProductDetailPage', { productCode: `BP_${kinds.sizes}` });
    await showsPriceOf(page, shop, kinds.sizes);
    await addButton(page).click();
    await sheet(page).getByRole('button').last().click();
    await bagHolds(page, 1);
    await slow.letThrough();
  },
);

journey(
  'a member’s own offer that comes too late does not push the rows below it away',
  { market: 'sg', member: 'mei@example.com', path: beforeTheApp },
  async (page, shop) => {
    const own = productPage(page).getByTestId('pdp-promotions').getByText('Just for you');
    await page.clock.install();
    await page.goto(`${shop.url}/tvysg/${productLink(kinds.plain)}`);
    await own.waitFor();

    const slow = await hold(page, /targetPromotions/);
    await page.reload();
    await slow.asked;
    assert.equal(await productPage(page).getByText('Payment tips').count(), 0);
    await page.clock.fastForward('00:11');
    await productPage(page).getByText('Payment tips').waitFor();
    await slow.letThrough();
    assert.equal(await own.count(), 0);
  },
);
