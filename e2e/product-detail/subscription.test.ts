import assert from 'node:assert/strict';
import { backendCart } from '../bag/bag';
import { backArrow, button, heading, link, toast } from '../support/find';
import { journey } from '../support/journey';
import { addButton, added, bagHolds, detailOf, frame, productLink, sheet } from './product-page';

const [subscription, subscriptionOnly] = ['403200', '403220'];
const member = 'mei@example.com';

journey(
  'a member subscribes, after reading how it works',
  { link: productLink(subscription), member },
  async (page, shop) => {
    await page.getByRole('radio', { name: 'One-time purchase', checked: true }).waitFor();
    await page.getByText('We remind you before every delivery.').waitFor();
    await page.getByRole('radio', { name: /^Half-year plan/ }).click();
    await page.getByText('HK$50.00 voucher, gift').waitFor();
    await button(page, 'How does a subscription work?').click();
    await frame(page).getByText('Each delivery is paid for when it is ordered.').waitFor();
    await button(sheet(page), 'Close').click();

    // The selection is kept during a visit to another page.
    await link(page, /Product code/).click();
    await heading(page, 'Delivery options').waitFor();
    await backArrow(page).click();
    await addButton(page).click();
    await bagHolds(page, 1);
    assert.match(JSON.stringify((await backendCart(shop)).entries?.[0]), /Half-year plan/);
  },
);

journey(
  'a product without one-time purchase starts with its first plan',
  { link: productLink(subscriptionOnly), member },
  async (page, shop) => {
    await page.getByRole('radio', { name: /^Starter plan/, checked: true }).waitFor();
    assert.equal(await page.getByText('One-time purchase').count(), 0);
    await addButton(page).click();
    await bagHolds(page, 1);
    assert.match(JSON.stringify((await backendCart(shop)).entries?.[0]), /Starter plan/);
  },
);

journey(
  'a subscription that fails or has sold out does not show as added, and a retry works',
  { link: productLink(subscriptionOnly), member, hasFailures: true },
  async (page, shop) => {
    await page.getByRole('radio', { name: /^Starter plan/, checked: true }).waitFor();
    for (const [fault, text] of [
      [{ status: 400, body: { errors: [] } }, 'That did not work.'],
      [{ body: { statusCode: 'noStock', quantityAdded: 0 } }, 'This product is sold out.'],
    ] as const) {
      await shop.fail({ match: 'POST */entries', times: 1, ...fault });
      await addButton(page).click();
      await toast(page, text).waitFor();
    }
    await addButton(page).click();
    await bagHolds(page, 1);
  },
);

journey(
  'the tile of a product without one-time purchase opens its plans',
  { link: 'SEARCH/fish oil' },
  async (page, shop) => {
    const { name = '' } = await detailOf(shop, subscriptionOnly);
    await link(page, new RegExp(name)).first().getByRole('button').last().click();
    await page.getByRole('radio', { name: /^Starter plan/, checked: true }).waitFor();
    assert.deepEqual(await added(shop), []);
  },
);

journey(
  'the example of a subscription loads on a retry',
  { link: productLink(subscription), hasFailures: true },
  async (page, shop) => {
    await page.getByText('We remind you before every delivery.').waitFor();
    await shop.fail({ match: 'GET */cms/pages*', drop: true });
    await button(page, 'How does a subscription work?').click();
    await button(sheet(page), 'Try again').waitFor();
    await shop.fail();
    await button(sheet(page), 'Try again').click();
    await frame(page).getByText('Each delivery is paid for when it is ordered.').waitFor();
  },
);
