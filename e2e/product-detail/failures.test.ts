import assert from 'node:assert/strict';
import { openScreen } from '../support/app-life';
import { backArrow, button, heading, tiles, toast } from '../support/find';
import { journey } from '../support/journey';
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

const hasFailures = true;
const link = productLink(kinds.plain);
const refusal = (msgCode: string) => ({ status: 400, body: { errors: [{ msgCode }] } });
const wentWrong = 'Something went wrong. Please try again.';

for (const [how, fault] of [
  ['without a connection', { drop: true }],
  ['empty', { body: {} }],
] as const) {
  const faults = [{ match: `GET */products/${kinds.plain}`, ...fault }];
  journey(`a product that loads ${how} can be left or reloaded`, { link, faults, hasFailures }, async (page, shop) => {
    await button(page, 'Try again').waitFor();
    await backArrow(page).waitFor();
    await shop.fail();
    await button(page, 'Try again').click();
    await showsPriceOf(page, shop, kinds.plain);
  });
}

for (const [what, matches] of [
  ['the base product', [`GET */products/BP_${kinds.sizes}`]],
  ['stock and flash sale', ['GET */products/*/stock', 'GET */products/*/flashSale']],
  ['everything beside the product', ['GET */products/*/*', 'GET /ai/*']],
] as const) {
  const faults = matches.map((match) => ({ match, ...refusal('E404') }));
  journey(
    `without ${what} the product can still be bought`,
    { link: productLink(kinds.sizes), faults, hasFailures },
    async (page, shop) => {
      await addButton(page).click();
      await sheet(page).getByRole('radio', { name: '150ml' }).click();
      await showsPriceOf(page, shop, '400021');
      await sheet(page).getByRole('button').last().click();
      await bagHolds(page, 1);
    },
  );
}

journey(
  'a description whose code arrives broken offers a retry, and the next product has one',
  { link, provokes: /Unexpected token/ },
  async (page) => {
    const description = heading(productPage(page), 'Details');
    await page.route('**/ProductDescription-*.js', (route) => route.fulfill({ body: '<!DOCTYPE html>' }));
    await page.reload();
    await button(page, 'Try again').waitFor();
    await page.unroute('**/ProductDescription-*.js');
    await button(page, 'Try again').click();
    await description.waitFor();
    await openScreen(page, 'ProductDetailPage', { productCode: `BP_${kinds.sizes}` }, 'push');
    await description.waitFor();
  },
);

journey(
  'a product that does not exist leads to the search',
  { link: productLink('999999'), hasFailures },
  async (page) => {
    await heading(page, 'We can’t find this product').waitFor();
    await button(page, 'Search products').click();
    await page.getByRole('searchbox').and(page.locator(':focus')).waitFor();
    await productPage(page).waitFor({ state: 'detached' });
  },
);

journey(
  'a product that is no longer sold shows one message, and its page closes',
  { link, hasFailures, faults: [{ match: `GET */products/*${kinds.plain}`, ...refusal('E610001') }] },
  async (page) => {
    await page.getByText('This product is no longer available.').waitFor();
    await button(page, 'OK').click();
    await productPage(page).waitFor({ state: 'hidden' });
    assert.equal(await button(page, 'OK').count(), 0);
  },
);

journey(
  'a size that does not load keeps the previous one selected',
  { link: productLink(kinds.sizes), hasFailures },
  async (page, shop) => {
    await addButton(page).click();
    await shop.fail({ match: 'GET */products/400021', drop: true });
    await sheet(page).getByRole('radio', { name: '150ml' }).click();
    await toast(page, 'That option could not be loaded.').waitFor();
    await sheet(page).getByRole('radio', { name: '100ml', checked: true }).waitFor();
    await showsPriceOf(page, shop, kinds.sizes);
    await shop.fail();
    await sheet(page).getByRole('radio', { name: '150ml' }).click();
    await showsPriceOf(page, shop, '400021');
  },
);

journey('a bag that rejects the product shows why, and a retry works', { link, hasFailures }, async (page, shop) => {
  const match = 'POST */entries';
  for (const [fault, text] of [
    [refusal('E117002'), 'This product cannot go into the same bag as the others.'],
    [{ drop: true }, /we check first, and nothing is done twice/],
    [{ body: { statusCode: 'fail', quantityAdded: 0 } }, wentWrong],
  ] as const) {
    await shop.fail({ match, ...fault });
    await addButton(page).click();
    await page.getByText(text).waitFor();
    await button(page, 'OK').click();
    await shop.fail();
  }
  await shop.fail({ match, body: { statusCode: 'noStock', quantityAdded: 0 }, times: 1 });
  await addButton(page).click();
  await toast(page, 'This product is sold out.').waitFor();
  await addButton(page).click();
  await bagHolds(page, 1);
  assert.equal((await added(shop)).at(-1), '400080 x 1');
});

journey(
  'a heart and a notify-me that fail show an error, and can be pressed again',
  { link: productLink(kinds.soldOut), member: 'mei@example.com', hasFailures },
  async (page, shop) => {
    for (const [control, match, done] of [
      ['Notify me', 'POST */productInterests/*', 'We will tell you when it is back'],
      ['Add to wish list', 'POST */wishlists/*/products/*', 'Added to your wish list'],
    ] as const) {
      await shop.fail({ match, ...refusal('E1'), times: 1 });
      await button(footer(page), control).click();
      await toast(page, 'Your list is full').waitFor();
      await button(footer(page), control).click();
      await toast(page, done).waitFor();
    }
  },
);

journey(
  'whichever request of the page fails, it shows the price or offers a retry, and can be left',
  { link: 'SEARCH/cleanser', member: 'mei@example.com', hasFailures },
  async (page, shop) => {
    const code = kinds.colours;
    const open = () => openScreen(page, 'ProductDetailPage', { productCode: `BP_${code}`, variantCode: code }, 'push');
    const leave = async () => {
      await backArrow(page).click();
      await page.getByTestId('ProductDetailPage').waitFor({ state: 'detached' });
    };
    const ownPaths = async () =>
      (await shop.requests())
        .map(({ path }) => path)
        .filter((path) => (path.includes(`${code}/`) && !path.startsWith('/medias')) || path.endsWith(code));
    await tiles(page).first().waitFor();
    await open();
    await heading(productPage(page), 'Why not try').waitFor();
    await leave();

    for (const path of new Set(await ownPaths())) {
      await shop.fail({ match: `GET ${path}`, ...refusal('E404') });
      const refused = page.waitForResponse((answer) => new URL(answer.url()).pathname === path && !answer.ok());
      await open();
      await refused;
      if (path.endsWith(`/products/${code}`)) await button(page, 'Try again').waitFor();
      else await showsPriceOf(page, shop, code);
      await leave();
      await shop.fail();
    }
  },
);
