import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { MarketCode } from '@/config/markets';
import type { CartWsDTO } from '@/records/cart';
import { type Bags, backendCart, goods, mei, memberApi, openBag } from '../bag/bag';
import { goToCheckout, placedOrders, pressOrder } from '../checkout/checkout';
import { choose } from '../forms/widgets';
import { listShows, locator, press, setFilter } from '../store-locator/locator';
import { chooseLastPlace, fillAddressForm, saveAddress } from '../support/address-form';
import { chosenTab } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { settled } from '../support/settled';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';

const lines: Bags['lines'] = [[goods.plain[0], 1]];
const start = { path: beforeTheApp, member: mei };

const bag = (page: Page) => page.getByTestId('bag');
const destination = (page: Page) => bag(page).getByTestId('myBagDeliveryMethod');
const pressCard = (page: Page, name: RegExp) => bag(page).getByRole('radio', { name }).click();
const choice = (page: Page) => page.getByTestId('delivery-choice');

async function confirmStore(page: Page, name: string): Promise<void> {
  await locator(page).getByRole('radio', { name }).click();
  await press(page, 'Confirm');
  await locator(page).waitFor({ state: 'detached' });
  await destination(page).getByText(name).waitFor();
}

/** Places the order of the open checkout, and checks that it has the cart's delivery. */
async function ordersTo(page: Page, shop: Shop, market: MarketCode, cart: CartWsDTO, member = mei): Promise<void> {
  await pressOrder(page);
  await until(async () => (await placedOrders(shop)).length === 1);
  const api = await memberApi(shop, { market, member }, 'orders');
  const order = await api('GET', `/${(await api('GET', '')).orders[0].code}?fields=FULL`);
  const destinationOf = ({ deliveryMode, pickupStore, deliveryAddress }: CartWsDTO) => [
    deliveryMode?.code,
    pickupStore?.ovraStoreNumber ?? deliveryAddress?.displayAddress1,
  ];
  assert.deepEqual(destinationOf(order), destinationOf(cart));
}

journey(
  'a store is chosen from the bag and changed in the checkout',
  { ...start, market: 'sg', hasFailures: true },
  async (page, shop) => {
    const bags: Bags = { market: 'sg', lines };
    await openBag(page, shop, bags);
    await pressCard(page, /Click & collect/);
    await press(page, 'Confirm');
    await page.getByRole('alertdialog').waitFor();
    await press(page, 'OK');

    await shop.fail({ match: 'PUT */deliverymode', status: 400, times: 1 });
    await locator(page).getByRole('radio', { name: 'Tolvary Bishan' }).click();
    await press(page, 'Confirm');
    await press(page, 'OK');
    await confirmStore(page, 'Tolvary Tampines');
    const cart = await backendCart(shop, bags);
    assert.deepEqual([cart.deliveryMode?.type, cart.pickupStore?.name], ['PICKUP_IN_STORE', 'Tolvary Tampines']);

    await destination(page).click();
    await choice(page)
      .getByRole('button', { name: /Click & collect.*Selected/ })
      .click();
    await locator(page).getByRole('radio', { name: 'Tolvary Tampines', checked: true }).waitFor();
    await press(page, 'Confirm');
    await locator(page).waitFor({ state: 'detached' });
    await goToCheckout(page);
    await page.getByTestId('delivery-store').click();
    await locator(page).getByRole('radio', { name: 'Tolvary Orchard' }).click();
    await press(page, 'Confirm');
    await locator(page).waitFor({ state: 'detached' });
    await page.getByTestId('delivery-store').getByText('Tolvary Orchard').waitFor();
    await ordersTo(page, shop, 'sg', await backendCart(shop, bags));
  },
);

journey('a locker is found by its region', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await pressCard(page, /Locker/);
  await setFilter(page, 'Region', 'Kowloon');
  await press(page, 'Show results');
  await listShows(page, ['Locker Mong Kok']);
  await confirmStore(page, 'Tolvary Locker Mong Kok');
  const cart = await backendCart(shop);
  assert.deepEqual([cart.deliveryZone?.code, cart.pickupStore?.name], ['sf', 'Tolvary Locker Mong Kok']);

  await goToCheckout(page);
  await page.getByTestId('delivery-store').click();
  await press(page, 'OK');
  await locator(page).getByRole('radio', { name: 'Locker Wan Chai' }).click();
  await press(page, 'Confirm');
  await locator(page).waitFor({ state: 'detached' });
  await page.getByTestId('delivery-store').getByText('Tolvary Locker Wan Chai').waitFor();
  await ordersTo(page, shop, 'hk', await backendCart(shop));
});

journey("a store in Macau uses Macau's pickup mode", start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await pressCard(page, /Click & collect/);
  await press(page, 'Filter stores');
  await setFilter(page, 'Region', 'Macau');
  await press(page, 'Show results');
  await confirmStore(page, 'Tolvary Taipa');
  const cart = await backendCart(shop);
  assert.equal(cart.deliveryMode?.code, 'MacauPickupExpressDelivery-tvyhk');

  // The express option must not turn it into the express pickup of Hong Kong.
  await goToCheckout(page);
  await page.getByTestId('checkout-delivery-options').getByRole('radio', { checked: true }).click();
  await ordersTo(page, shop, 'hk', cart);
});

journey("a convenience store is chosen on its chain's page", { ...start, market: 'tw' }, async (page, shop) => {
  const bags: Bags = { market: 'tw', lines };
  await openBag(page, shop, bags);
  await pressCard(page, /超商/);
  await press(page, '選擇門市');
  await page.getByText('請先選擇超商。').waitFor();
  await page.getByRole('radio', { name: /Sunny Stop.*預計取貨日/s }).click();
  await press(page, '選擇門市');
  await page
    .frameLocator('iframe')
    .getByRole('link', { name: /Sunny Stop 前金區/ })
    .click();
  await destination(page)
    .getByText(/Sunny Stop/)
    .waitFor();
  const cart = await backendCart(shop, bags);
  assert.deepEqual([cart.deliveryMode?.type, cart.pickupStore?.ovraStoreNumber], ['CVS_PICKUP', '2602']);

  await pressCard(page, /超商/);
  await page.getByRole('radio', { name: /Sunny Stop/, checked: true }).waitFor();
  await page.keyboard.press('Escape');
  await goToCheckout(page);
  await ordersTo(page, shop, 'tw', cart);
});

journey(
  'an address in Macau gets cross-border delivery',
  { ...start, member: 'arun@example.com' },
  async (page, shop) => {
    const bags = { member: 'arun@example.com', lines };
    // The advertisement shown to this member would cover the tabs.
    await page.route('**/advertisement/list*', (route) =>
      route.fulfill({ json: { status: { code: 1000 }, data: [] } }),
    );
    await openBag(page, shop, bags);
    await destination(page).click();
    await choice(page)
      .getByRole('radio', { name: /Senate Square/ })
      .click();
    await choice(page).waitFor({ state: 'detached' });
    await destination(page)
      .getByText(/Senate Square/)
      .waitFor();
    const cart = await backendCart(shop, bags);
    assert.deepEqual([cart.deliveryMode?.type, cart.orderCountry?.isocode], ['HOME_XBORDER', 'MO']);
    await goToCheckout(page);
    await page.getByTestId('delivery-address').click();
    await page
      .getByTestId('address-choice')
      .getByText(/Senate Square/)
      .waitFor();
    assert.equal(await page.getByTestId('address-choice').count(), 1, 'only addresses in Macau are offered');
    await press(page, 'Use this address');
    await page.getByTestId('checkout-address-list').waitFor({ state: 'detached' });
    await page.getByRole('textbox', { name: 'Name as on the identity card' }).fill('Arun Chai');
    await page.getByRole('textbox', { name: 'Identity card number' }).fill('110101199005170013');
    await page.getByRole('textbox', { name: 'Mobile number' }).fill('13800138000');
    await ordersTo(page, shop, 'hk', cart, bags.member);
  },
);

journey('the plain list of delivery modes has a zone picker', { ...start, market: 'ph' }, async (page, shop) => {
  const bags: Bags = { market: 'ph', lines };
  await openBag(page, shop, bags);
  await destination(page).click();
  await choice(page).getByRole('radio', { name: 'Click & collect', checked: false }).waitFor();
  await choose(page, 'Delivery area', 'Visayas and Mindanao');
  await choice(page).getByRole('radio', { name: 'Click & collect' }).waitFor({ state: 'detached' });
  await press(page, 'Apply');
  await choice(page).waitFor({ state: 'detached' });
  assert.equal((await backendCart(shop, bags)).deliveryZone?.code, 'vm');
});

journey('a new address becomes the destination at once', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await destination(page).click();
  await press(page, /^Home delivery to a new address/);
  const { addressLine1 } = (await fillAddressForm(page, 'hk')).typed;
  await saveAddress(page);
  await choice(page).waitFor({ state: 'detached' });
  await destination(page).getByText(addressLine1).waitFor();
});

journey('a new address in Macau uses cross-border delivery', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await destination(page).click();
  await press(page, /^Cross-border delivery/);
  await fillAddressForm(page, 'hk');
  await choose(page, 'Region', 'Macau');
  await chooseLastPlace(page, 'district');
  await saveAddress(page);
  await choice(page).waitFor({ state: 'detached' });
  assert.equal((await backendCart(shop)).deliveryMode?.type, 'HOME_XBORDER');
});

journey('an answer that comes after the browser’s Back leaves the shopper in the bag', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await destination(page).click();
  await shop.fail({ match: 'PUT *addresses/delivery*', delayMs: 4000, times: 1 });
  const answer = page.waitForResponse((response) => /addresses\/delivery/.test(response.url()));
  await choice(page).getByRole('radio').first().click();
  await page.getByTestId('loading').waitFor();
  await page.goBack();
  await choice(page).waitFor({ state: 'detached' });
  await answer;
  await settled(page);
  await chosenTab(page, 'My bag, 1').waitFor();
});
