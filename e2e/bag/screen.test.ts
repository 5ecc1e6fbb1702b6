import assert from 'node:assert/strict';
import { productPage } from '../product-detail/product-page';
import { storedState } from '../support/app-life';
import { paths } from '../support/backend';
import { backArrow, button, chosenTab, heading, tab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { until } from '../support/wait';
import {
  agreesWithBackend,
  type Bags,
  backendCart,
  bagLines,
  bagTab,
  bagTotal,
  fillBags,
  goods,
  mei,
  memberApi,
  openBag,
  setStock,
} from './bag';
import { bagHolds, plus, pressQuickly } from './lines';

const [first, second, third] = goods.plain;
const member = { member: mei, path: beforeTheApp };
const two: Bags['lines'] = [
  [first, 1],
  [second, 2],
];

journey(
  'a guest is asked to sign in, and their bag is kept after a restart',
  { link: 'SEARCH/:newest' },
  async (page, shop) => {
    await button(page, /^Add to bag/)
      .first()
      .click();
    await button(page, 'Shopping bag, items: 1').click();
    await heading(page, 'Items in your bag: 1').waitFor();
    await backArrow(page).click();

    await until(async () => /"totalUnitCount":1/.test(await storedState(page)));
    await page.goto(`${shop.url}/tvyhk/CART`);
    await heading(page, 'Items in your bag: 1').waitFor();
    await button(page, 'Sign in or join').click();
    await button(page, 'Sign in or join').waitFor({ state: 'hidden' });
  },
);

journey('the bag loads alike after every way back to it', member, async (page, shop) => {
  const count = async (call: string) => (await paths(shop)).filter((path) => path.endsWith(call)).length;
  const promotionRuns = () => count('/clpe');
  await openBag(page, shop, { lines: [[first, 1]] });
  const before = await promotionRuns();
  for (const goBack of [() => backArrow(page).click(), () => page.goBack()]) {
    const loads = await count('/validate');
    await bagLines(page).getByRole('link').first().click();
    await productPage(page).waitFor();
    await goBack();
    await until(async () => (await count('/validate')) > loads);
    assert.equal(await promotionRuns(), before);
  }
  await tab(page, 'Home').click();
  await bagTab(page).click();
  await until(async () => (await promotionRuns()) === before + 1);
});

journey(
  'an empty bag restores a saved product, keeps it after a restart and leads to the shop',
  member,
  async (page, shop) => {
    await fillBags(shop, { saved: [[first, 2]] });
    await page.goto(`${shop.url}/tvyhk/CART`);
    await page.getByText('Your bag is empty.').waitFor();
    assert.equal(await button(page, 'Edit').count(), 0);
    await heading(page, 'Recommended for you').waitFor();

    await heading(page, 'Saved for later').waitFor();
    await button(page.getByTestId('bag'), /^Add to bag/)
      .first()
      .click();
    await bagTotal(page).waitFor();
    assert.equal((await agreesWithBackend(page, shop)).totalUnitCount, 2);
    assert.equal((await paths(shop)).filter((path) => path.endsWith('/restore')).length, 1);
    await page.reload();
    await bagTab(page).click();
    await agreesWithBackend(page, shop);

    await button(page, 'Next').click();
    await button(page, 'Next').waitFor({ state: 'hidden' });
  },
);

journey('a gift is chosen, changed and dropped', member, async (page, shop) => {
  await openBag(page, shop, { lines: [[first, 15]] });
  const gifts = page.getByRole('checkbox', { name: /Gift Size/ });
  assert.equal(await gifts.nth(2).isDisabled(), true);
  for (const [press, chosen] of [
    [0, '910001'],
    [1, '910002'],
    [1, undefined],
  ] as const) {
    await gifts.nth(press).click();
    await until(async () => (await gifts.nth(press).isChecked()) === Boolean(chosen));
    const cart = await agreesWithBackend(page, shop);
    assert.equal(cart.entries?.find(({ isGwp }) => isGwp)?.product?.code, chosen);
  }
});

journey(
  'selecting another gift right after a press changes the quantity of the right line',
  member,
  async (page, shop) => {
    await fillBags(shop, { lines: [[first, 15]] });
    const [api, { code }] = [await memberApi(shop, {}), await backendCart(shop)];
    await page.goto(`${shop.url}/tvyhk/CART`);
    const gifts = page.getByRole('checkbox', { name: /Gift Size/ });
    await gifts.first().click();
    await bagLines(page).nth(1).waitFor();
    // This line comes after the gift, and moves up when the gift is removed.
    await api('POST', `/${code}/entries?code=${second}&qty=1`);
    await page.goto(`${shop.url}/tvyhk/CART`);

    await pressQuickly(plus(bagLines(page)).last(), gifts.nth(1));
    await until(() => gifts.nth(1).isChecked());
    await bagHolds(page, shop, [
      [first, 15],
      [second, 2],
      ['910002', 1],
    ]);
  },
);

journey('each tab shows its own bag', { ...member, market: 'ph' }, async (page, shop) => {
  await openBag(page, shop, { market: 'ph', lines: two, express: [[third, 4]] });
  await tab(page, 'Express(4)').click();
  await chosenTab(page, 'Express(4)').waitFor();
  await agreesWithBackend(page, shop, { market: 'ph' }, 'EXPRESS');
  await tab(page, 'Standard(3)').click();
  await agreesWithBackend(page, shop, { market: 'ph' });
});

journey("Hong Kong's express bag has its own layout, and reserves its stock", member, async (page, shop) => {
  // The bank's offer shows for a moment only, perhaps before the bag does.
  await Promise.all([
    page.getByText('5% off with a Harbour Bank Visa').waitFor({ timeout: 60_000 }),
    openBag(page, shop, { lines: two, express: [[third, 4]] }),
  ]);
  await tab(page, 'Home').click();
  await page.getByTestId('homePageExpressDelivery').click();
  await bagTab(page).getByText('4').click();
  await heading(page, 'Express bag').waitFor();
  await agreesWithBackend(page, shop, {}, 'EXPRESS');
  await button(page, 'Check out').click();
  await page.getByTestId('checkout').waitFor();
  assert.ok((await shop.requests()).some(({ body }) => JSON.stringify(body)?.includes('checkoutPage')));
});

const failing = { ...member, hasFailures: true };

journey('a bag that cannot be loaded shows an error, and a retry works', failing, async (page, shop) => {
  await openBag(page, shop, { lines: two });
  await tab(page, 'Home').click();
  await shop.fail({ match: 'GET */carts', status: 404 });
  await bagTab(page).click();
  const retry = button(page.getByTestId('bag'), 'Try again');
  await retry.waitFor();
  assert.equal(await bagLines(page).count(), 0);
  await shop.fail();
  await retry.click();
  await agreesWithBackend(page, shop);
});

journey('a line that has sold out blocks the checkout', failing, async (page, shop) => {
  await openBag(page, shop, { lines: two });
  await tab(page, 'Home').click();
  await setStock(shop, second, 0);
  await bagTab(page).click();
  await page.getByText('Some items cannot be ordered.').waitFor();
  await button(page, 'Next').click();
  await agreesWithBackend(page, shop);
  assert.equal(await button(page, 'Next').isVisible(), true);
});

const dewi = { market: 'ph', member: 'dewi@example.com' } as const;
journey(
  "an online shopper in the Philippines sees a member card's price, and earns points on a partner card",
  { ...member, ...dewi },
  async (page, shop) => {
    await openBag(page, shop, { ...dewi, lines: two });
    await heading(page, 'Redemption offers [5]').waitFor();
    await page.getByText('Add a member card at a special price.').locator('..').getByText('₱219.00').waitFor();
    const field = page.getByRole('textbox', { name: 'Enter card number' });
    await field.fill('123456789012345');
    await page.getByText('Enter the 16 digits of your card.').waitFor();
    await field.fill('');
    assert.equal(await button(page, 'Use').isDisabled(), true);
    await field.fill('1234567890123456');
    // The number stays in sight while the bag reloads.
    await shop.fail({ match: 'GET */carts', delayMs: 1000, times: 1 });
    const reload = page.waitForRequest(/\/carts\?/);
    await button(page, 'Use').click();
    await reload;
    assert.equal(await field.inputValue(), '1234567890123456');
    const saved = button(page, '1234 5678 9012 3456');
    await saved.waitFor();
    // It is still there after a restart, and can be taken off.
    await page.goto(`${shop.url}/tvyph/CART`);
    await saved.click();
    await field.waitFor();
    assert.equal((await backendCart(shop, dewi)).externalMemberNumber, undefined);
    assert.ok((await paths(shop)).some((path) => path.includes('1234567890123456')));
  },
);

journey(
  'the top bar collapses while the bag scrolls down, and the bag stands at its top after a visit to a product',
  { ...member, reducedMotion: 'no-preference' },
  async (page, shop) => {
    await openBag(page, shop, { lines: goods.plain.slice(0, 10).map((code) => [code, 1]) });
    await agreesWithBackend(page, shop);
    await page.mouse.move(180, 400);
    for (const [step, editButtons] of [
      [80, 0],
      [-30, 1],
    ] as const) {
      await until(async () => {
        await page.mouse.wheel(0, step);
        return (await button(page, 'Edit').count()) === editButtons;
      });
    }
    await bagLines(page).last().getByRole('link').first().click();
    await page.getByTestId('pdp-name').waitFor();
    await backArrow(page).click();
    const isInView = () =>
      bagLines(page)
        .first()
        .evaluate((line) => line.getBoundingClientRect().top > 0);
    await until(isInView);
    await button(page, 'Edit').waitFor();
  },
);

/** The changes of any element's look within two seconds. Written as text: it runs in the page. */
const countRestyles = `new Promise((resolve) => {
  let count = 0;
  const observer = new MutationObserver((changes) => { count += changes.length; });
  observer.observe(document, { subtree: true, attributeFilter: ['style'] });
  setTimeout(() => { observer.disconnect(); resolve(count); }, 2000);
})`;

journey('a bag at rest renders nothing anew', member, async (page, shop) => {
  await openBag(page, shop, { lines: two });
  await until(async () => (await page.evaluate<number>(countRestyles)) <= 5);
});
