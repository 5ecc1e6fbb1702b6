import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { mei, openBag } from '../bag/bag';
import { goToCheckout, pressOrder } from '../checkout/checkout';
import { payByCard, thankYou } from '../payment/gateway';
import { holdBeforeCamera } from '../search/steps';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { becomes } from '../support/wait';
import { offerPhoto } from '../support-pages/steps';

async function photograph(page: Page): Promise<void> {
  await page.waitForFunction('document.querySelector("video")?.readyState === 4');
  await button(page, 'Take a photo').click();
}

journey(
  'a prescription is photographed from the bag, and the order is then placed',
  { member: mei, path: beforeTheApp, hasFailures: true, permissions: ['camera'] },
  async (page, shop) => {
    await openBag(page, shop, { lines: [['403600', 1]] });
    await holdBeforeCamera(page, 'prescription');
    await button(page, 'Upload').click();
    await button(page, 'Photograph prescription').click();
    await photograph(page);
    await button(page, 'Retake').click();
    await photograph(page);

    // The photo is uploaded, but the list does not load: a retry must not store it twice.
    await shop.fail({ match: 'GET */prescriptions*', status: 400, times: 1 });
    await button(page, 'Use this photo').click();
    await button(page, 'OK').click();
    await button(page, 'Use this photo').click();
    await button(page, 'Done').waitFor();
    const crosses = button(page, /^Remove photo/);
    assert.equal(await crosses.count(), 1);

    await button(page, /^Add .*photo/).click();
    await offerPhoto(page);
    await button(page, 'Choose a photo').click();
    await button(page, 'Use this photo').click();
    await becomes(() => crosses.count(), 2);
    await crosses.first().click();
    await becomes(() => crosses.count(), 1);
    await button(page, 'Done').click();

    await page.getByText('We have your prescription.').waitFor();
    await goToCheckout(page);
    await pressOrder(page);
    await payByCard(page);
    await thankYou(page).waitFor();
    await button(page, 'My orders').click();
    await page.getByText('Order placed').first().waitFor();
    // The photo now belongs to the order: only the one that the shopper removed was deleted.
    const deleted = (await shop.requests()).filter(
      ({ method, path }) => method === 'DELETE' && /prescription/.test(path),
    );
    assert.equal(deleted.length, 1);
  },
);
