import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { button, heading } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { agreesWithBackend, type Bags, bagLines, goods, mei, memberApi, openBag } from './bag';

const start = { member: mei, path: beforeTheApp };
const lines: Bags['lines'] = [[goods.plain[0], 1]];
const options = (page: Page) => page.getByRole('radiogroup', { name: 'Delivery method' }).getByRole('radio');
const method = (page: Page) => page.getByTestId('myBagDeliveryMethod');

journey('the standard bag shows its delivery options, its address and when it arrives', start, async (page, shop) => {
  await openBag(page, shop, { lines });
  await options(page)
    .and(page.getByRole('radio', { name: 'Home delivery', checked: true }))
    .waitFor();
  assert.deepEqual(await options(page).allTextContents(), [
    'Home delivery',
    'Click & collect',
    'Locker pickup',
    'Cross-border delivery',
  ]);
  const { deliveryAddress } = await agreesWithBackend(page, shop);
  await method(page)
    .getByText(deliveryAddress?.displayAddress1 ?? 'no address')
    .waitFor();
  await page.getByText(/^Estimated delivery .*\d\d\/\d\d/).waitFor();
  await button(page, 'About these dates').click();
  await page.getByRole('tooltip').getByText('These dates are an estimate').waitFor();
});

journey(
  'without an estimate the options still show',
  { ...start, market: 'sg', hasFailures: true, faults: [{ match: 'GET *stimated*', status: 400 }] },
  async (page, shop) => {
    await openBag(page, shop, { market: 'sg', lines });
    await page.getByRole('radio', { name: 'Home delivery', checked: true }).waitFor();
    await page.getByText(/^Estimated delivery/).waitFor({ state: 'detached' });
  },
);

journey(
  'a market without the new layout shows the delivery mode on a button',
  { ...start, market: 'ph' },
  async (page, shop) => {
    await openBag(page, shop, { market: 'ph', lines });
    await method(page).getByText('Home delivery').waitFor();
    assert.equal(await options(page).count(), 0);
  },
);

journey(
  'a free sample is chosen from the bag, and changed after another device has removed a line',
  start,
  async (page, shop) => {
    await openBag(page, shop, { lines: [[goods.plain[1], 1], ...lines] });
    for (const [at, code] of ['900001', '900002'].entries()) {
      // Another device removes a line, and the others are numbered anew.
      if (at === 1) await (await memberApi(shop, {}))('DELETE', '/current/entries/0');
      await button(page, /free sample/i).click();
      await page
        .getByRole('radiogroup', { name: /sample/i })
        .getByRole('radio')
        .nth(at)
        .click();
      await button(page, 'Confirm').click();
      await heading(page, /sample/i).waitFor({ state: 'detached' });
      await bagLines(page)
        .nth(at === 0 ? 2 : 1)
        .waitFor();
      const { entries = [] } = await agreesWithBackend(page, shop);
      const samples = entries.filter(({ freeSample }) => freeSample).map(({ product }) => product);
      assert.deepEqual(
        samples.map((product) => product?.code),
        [code],
      );
    }
  },
);
