import assert from 'node:assert/strict';
import { signInByPassword } from '../login/sign-in';
import { backArrow, button, toast } from '../support/find';
import { journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';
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

const member = 'dewi@example.com';
const market = 'sg';

/** The codes that the app has posted to this list. */
const postedTo = async (shop: Shop, list: RegExp) =>
  (await shop.requests())
    .filter(({ method, path }) => method === 'POST' && list.test(path))
    .map(({ path }) => path.split('/').at(-1));

journey(
  "a guest's heart is applied after the sign-in, for the selected size",
  { market, link: productLink(kinds.sizes) },
  async (page, shop) => {
    await productPage(page).getByRole('radio', { name: '150ml' }).click();
    await showsPriceOf(page, shop, '400021', market);
    await button(footer(page), 'One more').click();
    await button(footer(page), 'Add to wish list').click();
    await signInByPassword(page, member);
    await toast(page, 'Added to your wish list').waitFor();
    await button(footer(page), 'Remove from wish list').waitFor();
    assert.deepEqual(await postedTo(shop, /wishlists\/.*products/), ['400021']);

    await addButton(page).click();
    await sheet(page).getByRole('button').last().click();
    await bagHolds(page, 2);
    assert.deepEqual(await added(shop), ['400021 x 2']);
    await backArrow(page).click();
    await page.getByTestId('ProductDetailPage').waitFor({ state: 'detached' });
  },
);

journey(
  "a guest's notify-me is applied after the sign-in, on the same page",
  { market, link: productLink(kinds.sizeSoldOut) },
  async (page, shop) => {
    await addButton(page).click();
    await sheet(page).getByRole('radio', { name: '150ml' }).click();
    await button(sheet(page), 'Notify me').click();
    await signInByPassword(page, member);
    await footer(page).getByRole('button', { name: 'Notify me', disabled: true }).waitFor();
    // The button changes at once, before the request has arrived.
    await becomes(() => postedTo(shop, /productInterests/), ['400041']);
    await backArrow(page).click();
    await page.getByTestId('ProductDetailPage').waitFor({ state: 'detached' });
  },
);
