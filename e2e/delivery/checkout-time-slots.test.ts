import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Fault } from '../../backend/bench';
import { backendCart, fillBags } from '../bag/bag';
import { checkout, checkoutIsIdle, openCheckout, pressOrder } from '../checkout/checkout';
import { paths } from '../support/backend';
import { backArrow, button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes, until } from '../support/wait';
import { asMember, enterCheckout, lines, placedOrder } from './checkout-rows';

const start = { path: beforeTheApp, member: 'mei@example.com' };
const arun = 'arun@example.com';
const row = (page: Page) => page.getByTestId('time-slot');
const slots = (page: Page) => page.getByTestId('time-slots').getByRole('radio');

/** Selects the n-th slot of the list, and returns its day and hours. */
async function chooseSlot(page: Page, nth: number): Promise<string> {
  await row(page).click();
  const name = (await slots(page).nth(nth).getAttribute('aria-label')) ?? '';
  await slots(page).nth(nth).click();
  await button(page, 'Confirm').click();
  await row(page).getByText(name).waitFor();
  return name;
}

/** A slot's id, "2027-01-03-18", in the format in which the page shows its day and first hour. */
function wordsOf(id = ''): RegExp {
  const [, month, day, hour] = id.split('-');
  return new RegExp(`\\(${day}/${Number(month)}\\) ${hour}:00`);
}

for (const market of ['hk', 'sg'] as const) {
  journey(
    `home delivery in ${market}: the order has the address and slot shown`,
    { ...start, market },
    async (page, shop) => {
      await openCheckout(page, shop, { market, lines });
      await page.getByTestId('delivery-address').getByText('12 Garden Road').waitFor();

      await row(page).click();
      await slots(page).first().waitFor();
      assert.deepEqual((await slots(page).allInnerTexts()).slice(0, 3), ['Unavailable', 'Full', '18:00 - 22:00']);
      assert.ok(await slots(page).nth(1).isDisabled());
      await slots(page).nth(2).click();
      await backArrow(page).click();
      await row(page).getByText('Choose a day and time').waitFor();

      const shown = await chooseSlot(page, 4);
      await pressOrder(page);
      const order = await placedOrder(shop, market);
      assert.match(shown, wordsOf(order.deliverySlotId));
      assert.equal(order.deliveryMode?.type, 'HOME');
      assert.equal(order.deliveryAddress?.displayAddress1, '12 Garden Road');
    },
  );
}

journey(
  'a slot that becomes full is rejected, and another works',
  { ...start, hasFailures: true },
  async (page, shop) => {
    await openCheckout(page, shop, { lines });
    await chooseSlot(page, 2);

    await fillBags(shop, { member: arun, lines });
    const { code } = await backendCart(shop, { member: arun });
    const asArun = (method: string, path: string) => asMember(shop, 'hk', method, path, arun);
    const lastPlace = (await asArun('GET', `/carts/${code}/timeslots`)).dateSlots[0].value.slots[2].id;
    await asArun('PUT', `/carts/${code}/paymentMode?paymentModeId=creditcard`);
    assert.ok((await asArun('POST', `/orders?cartId=${code}&deliverySlotId=${lastPlace}`)).code);

    await pressOrder(page);
    await page.getByText('This time slot has just filled up.').waitFor();
    await page.getByRole('alertdialog').getByRole('button').click();
    const shown = await chooseSlot(page, 3);
    await pressOrder(page);
    assert.match(shown, wordsOf((await placedOrder(shop, 'hk', 2)).deliverySlotId));
  },
);

journey('express delivery removes the time slot from the order', start, async (page, shop) => {
  await openCheckout(page, shop, { lines });
  await chooseSlot(page, 4);
  await checkoutIsIdle(page);
  await checkout(page)
    .getByRole('radio', { name: /^Express delivery/ })
    .click();
  await row(page).waitFor({ state: 'detached' });
  await pressOrder(page);
  const order = await placedOrder(shop, 'hk');
  assert.deepEqual([order.deliveryMode?.type, order.deliverySlotId], ['HOME_EXPRESS', undefined]);
});

journey('an elite member has no slots on Sundays', { ...start, member: arun }, async (page, shop) => {
  await fillBags(shop, { member: arun, lines });
  await page.goto(shop.url);
  // The first visit of this member starts with an advertisement.
  await button(page, 'Close').last().click();
  await enterCheckout(page, shop);
  await row(page).click();
  await page.getByText('No deliveries on Sundays').waitFor();
  await becomes(() => slots(page).count(), 18);
});

journey('when the slots cannot be had', { ...start, hasFailures: true }, async (page, shop) => {
  await openCheckout(page, shop, { lines });
  await chooseSlot(page, 4);
  await checkoutIsIdle(page);
  const shown = await row(page).innerText();
  const requests = async () => (await paths(shop)).filter((path) => path.endsWith('/timeslots')).length;
  const lookAndReturn = async (fault: Partial<Fault>) => {
    await shop.fail({ match: 'GET */timeslots', ...fault });
    await row(page).click();
    await button(page, 'Try again').waitFor();
    const before = await requests();
    await backArrow(page).click();
    await until(async () => (await requests()) > before);
    await checkoutIsIdle(page);
  };
  await lookAndReturn({ drop: true });
  await becomes(() => row(page).innerText(), shown);
  await lookAndReturn({ status: 400 });
  await page.getByText('All time slots are full.').waitFor();
  await button(page, 'Change the delivery method').waitFor();

  await shop.fail();
  await page.getByTestId('delivery-address').click();
  await page.getByTestId('checkout-address-list').waitFor();
  await backArrow(page).click();
  await row(page).getByText('Choose a day and time').waitFor();
});
