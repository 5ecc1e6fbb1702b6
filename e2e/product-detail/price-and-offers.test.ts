import assert from 'node:assert/strict';
import { backendCart } from '../bag/bag';
import { backArrow, button, heading, link, toast } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';
import { addButton, added, bagHolds, detailOf, kinds, price, productLink, productPage } from './product-page';

journey(
  'a multi-buy tier shows its unit price and sets the quantity',
  { link: productLink('400540') },
  async (page, shop) => {
    const unitPrice = page.getByTestId('pdp-unit-price');
    await page.getByRole('radio', { name: /^Buy 1,/, checked: true }).waitFor();
    assert.equal(await unitPrice.count(), 0);
    await page.getByRole('radio', { name: /^Buy 3,/ }).click();
    await unitPrice.getByText('33% off').waitFor();
    await addButton(page).click();
    await bagHolds(page, 3);
    assert.deepEqual(await added(shop), ['400540 x 3']);
  },
);

journey(
  'a card holder pays the member price of the page',
  { link: productLink('400640'), member: 'mei@example.com' },
  async (page, shop) => {
    const { ovraMarkDownMemPrice, ovraElitePrice } = await detailOf(shop, '400640');
    await page.getByText(`Members ${ovraMarkDownMemPrice?.formattedValue}`).waitFor();
    await page.getByText(`Elite ${ovraElitePrice?.formattedValue}`).waitFor();
    await addButton(page).click();
    await bagHolds(page, 1);
    assert.equal((await backendCart(shop)).entries?.[0]?.totalPrice?.value, ovraMarkDownMemPrice?.value);
  },
);

journey('a sale hides its price until it starts by the server’s clock', { path: beforeTheApp }, async (page, shop) => {
  const setClock = (now: string) =>
    fetch(`${shop.url}/__control/clock`, { method: 'POST', body: JSON.stringify({ now }) });
  await setClock('2031-05-01T22:57:00Z');
  const { flashSalePrice: sale, ovraPrice } = await detailOf(shop, kinds.flashSaleComing);
  await page.clock.install();
  await page.goto(`${shop.url}/tvyhk/${productLink(kinds.flashSaleComing)}`);
  const banner = page.getByTestId('pdp-flash-sale');
  await banner
    .getByRole('timer')
    .getByText(/^01:0[0-3]:\d\d$/)
    .waitFor();
  await banner.getByText('HK$???').waitFor();
  assert.equal(await price(page).textContent(), ovraPrice?.formattedValue);

  // A browser has no calendar.
  await banner.getByRole('switch').click();
  await toast(page, 'Use our phone app to set a reminder.').waitFor();
  await banner.getByRole('switch', { checked: false }).waitFor();

  await setClock('2031-05-02T00:01:00Z');
  await page.clock.fastForward('01:04:00');
  await banner.getByText('Ends in').waitFor();
  await becomes(() => price(page).textContent(), sale?.formattedValue ?? '');
});

journey(
  'gifts open one promotion at a time, and the list contains every offer',
  { link: productLink('400600'), market: 'sg', member: 'mei@example.com' },
  async (page) => {
    const offers = page.getByTestId('pdp-promotions');
    const gifts = offers.getByText(/^Free: \d ×/);
    await becomes(() => gifts.count(), 1);
    await button(offers, /travel duo/).click();
    await becomes(() => gifts.count(), 2);
    await button(offers, /travel duo/).click();
    await becomes(() => gifts.count(), 0);

    await link(offers, '+4, Offers').click();
    await heading(page, 'Offers for this product').waitFor();
    const rows = await page.getByRole('listitem').allInnerTexts();
    assert.deepEqual(
      rows.map((row) => row.split(' ')[0]),
      ['Enter', 'Spend', 'A'],
    );
    await backArrow(page).click();
    await productPage(page).waitFor();
  },
);

journey(
  'the remaining days of a stamp campaign are shown, and it can be shared',
  { link: productLink('400800'), permissions: ['clipboard-read', 'clipboard-write'] },
  async (page) => {
    const days = page.getByTestId('pdp-stamp-days');
    await days.getByText('9 days left').waitFor();
    assert.doesNotMatch(await days.innerText(), /Earn/);
    await button(days, 'Share this e-stamp offer').click();
    const copied = async () => String(await page.evaluate('navigator.clipboard.readText()')).split('/app/')[1];
    await becomes(copied, 'share?type=PDP&refVal=400800');
  },
);

journey(
  'the page shows what others think and do, and links to the brand',
  { link: productLink(kinds.plain), market: 'my' },
  async (page, shop) => {
    await page
      .getByTestId('social-proof')
      .getByText(/bought this/)
      .waitFor();
    await link(page, /reviews.*sold$/).waitFor();
    await page
      .getByTestId('pdp-rating')
      .getByText(/^From \d+ customer/)
      .waitFor();
    const { masterBrand } = await detailOf(shop, kinds.plain);
    await button(page, `${masterBrand?.name}, More from this brand`).click();
    await productPage(page).waitFor({ state: 'detached' });
    await heading(page, masterBrand?.name ?? '')
      .first()
      .waitFor();
  },
);
