import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { products } from '../../backend/shop/products';
import { type Bags, bagTab, goods, mei } from '../bag/bag';
import { payByCard, thankYou } from '../payment/gateway';
import { backArrow, button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import { checkout, openCheckout, pressOrder } from './checkout';

const start = { path: beforeTheApp, member: mei };
const lines: Bags['lines'] = [[goods.plain[0], 1]];
const preOrder = products.find(({ traits }) => traits.preOrder)?.variants[0].code ?? '';

async function payOrder(page: Page): Promise<void> {
  await pressOrder(page);
  await payByCard(page);
  await thankYou(page).waitFor();
}

async function order(page: Page, shop: Shop, bags: Bags): Promise<void> {
  await openCheckout(page, shop, bags);
  await payOrder(page);
}

const amountIn = (text: string) => Number(/[\d.]+$/.exec(text)?.[0]);

journey(
  'the paid order is listed among the orders, and going back from there opens the home page',
  start,
  async (page, shop) => {
    await order(page, shop, { lines });
    const code = await page.getByTestId('order-number').innerText();
    await button(page, 'My orders').click();
    await page.getByText(`Order ${code}`).waitFor();
    // The paid checkout is closed.
    await backArrow(page).click();
    await bagTab(page).waitFor();
  },
);

describe('the lines that only some orders have on their result page', { concurrency: 2 }, () => {
  const inSingapore = { ...start, market: 'sg', provokes: /status of 400/ } as const;
  journey('the tax, and the day from which a pre-order is sent', inSingapore, async (page, shop) => {
    await openCheckout(page, shop, { market: 'sg', lines: [[preOrder, 1]] });
    assert.ok(await checkout(page).getByRole('radio', { name: 'Express delivery' }).isDisabled());
    await payOrder(page);
    await thankYou(page)
      .getByText(/pre-order.*\d\d\/\d\d\/\d{4}/i)
      .waitFor();
    const tax = amountIn(await thankYou(page).getByText('9% GST included: S$').innerText());
    const total = amountIn(await page.getByTestId('order-total').innerText());
    assert.equal(tax.toFixed(2), (total - total / 1.09).toFixed(2));
  });

  journey('the mission that the order has finished', { ...start, market: 'my' }, async (page, shop) => {
    await order(page, shop, { market: 'my', lines });
    await thankYou(page)
      .getByRole('heading', { name: /mission/i })
      .waitFor();
    await button(page, 'See your reward').click();
    const reward = page.getByRole('dialog', { name: 'Congratulations' });
    await reward.getByText('Your reward').waitFor();
    // The reward is claimed on the home page and the account tab.
    assert.equal(await button(reward, 'Claim reward').count(), 0);
    await button(reward, 'Close').click();
    await thankYou(page).waitFor();
  });

  journey('the codes for paying at a kiosk, which the page of the order shows too', start, async (page, shop) => {
    // The stand-in has no kiosks.
    await page.route(/\/orders\/\w+\?/, async (route) => {
      const response = await route.fetch();
      const unpaid = { status: 'PENDING_KIOSK_PAYMENT', paidDate: undefined };
      const cvsPaymentInfo = { familyMartCode: 'FM123456' };
      await route.fulfill({ response, json: { ...(await response.json()), ...unpaid, cvsPaymentInfo } });
    });
    await order(page, shop, { lines });
    await thankYou(page).getByText('FM123456').waitFor();
    const code = await page.getByTestId('order-number').innerText();
    await button(page, 'My orders').click();
    await page.getByText(`Order ${code}`).click();
    await page.getByTestId('order-details').getByText('FM123456').waitFor();
  });
});
