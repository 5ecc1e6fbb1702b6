import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { declinedCard, everydayCard } from '../../backend/shop/cards';
import { backendCart, goods, mei } from '../bag/bag';
import { checkout, checkoutIsIdle, checkoutTotal, openCheckout, pressOrder } from '../checkout/checkout';
import { answerAlert, registers } from '../login/sign-in';
import { kinds, productLink } from '../product-detail/product-page';
import { backArrow, button, heading } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { payByCard, thankYou } from './gateway';
import { confirmPayment, openPaymentSheet, wayToPay } from './sheet';

const bank = (page: Page) => page.getByTestId('link-card-page').contentFrame();
const staff = 'staff@example.com';
const onProduct = { link: productLink(kinds.sizes), hasFailures: true };

async function enterCard(page: Page, number = everydayCard): Promise<void> {
  await bank(page).locator('[name=card]').fill(number);
  await bank(page).locator('[name=expiry]').fill('12/39');
  await bank(page).locator('[name=cvc]').fill('123');
  await bank(page).getByRole('button', { name: 'Link this card' }).click();
}

async function enrolFromProduct(page: Page): Promise<void> {
  await page.getByText('Link your Harbour Bank card').click();
  await page.getByTestId('bank-features').contentFrame().getByText('Up to six times the points').waitFor();
  await button(page, 'Enrol now').click();
}

describe('the partner bank’s programme', () => {
  journey(
    'a card that is linked at the checkout earns its offer',
    { path: beforeTheApp, member: mei },
    async (page, shop) => {
      const sheet = page.getByRole('dialog');
      const openOffers = async () => {
        await checkoutIsIdle(page);
        await checkout(page).getByText('Codes, coupons and bank offers').click();
      };
      await openCheckout(page, shop, { lines: [[goods.plain[0], 2]] });
      const before = await backendCart(shop);
      await openOffers();
      await button(sheet, 'Enrol now').click();
      await enterCard(page);
      await button(page, 'Done').click();

      await openOffers();
      await button(sheet, 'Link a card').waitFor();
      await sheet.getByRole('switch', { name: 'Pay with my linked card' }).check();
      await sheet.getByRole('checkbox', { name: '8% off with your linked card' }).click();
      await sheet.getByRole('checkbox', { name: '8% off with your linked card', checked: true }).waitFor();
      await sheet.getByTestId('viewBottomBtn').click();
      await sheet.waitFor({ state: 'detached' });
      const saved = (before.amountToPay?.value ?? 0) - ((await backendCart(shop)).amountToPay?.value ?? 0);
      assert.ok(Math.abs(saved - (before.entries?.[0]?.totalPrice?.value ?? 0) * 0.08) < 0.1);

      await pressOrder(page);
      await payByCard(page);
      await thankYou(page).waitFor();
    },
  );

  journey(
    'staff are told that another card loses their discount, and get it back with the linked one',
    { path: beforeTheApp, member: staff, hasFailures: true },
    async (page, shop) => {
      await openCheckout(page, shop, { member: staff, lines: [[goods.plain[0], 2]] });
      const withDiscount = await checkoutTotal(page).innerText();
      await openPaymentSheet(page);
      await wayToPay(page, /4444/).click();
      await answerAlert(page, 'You will lose your staff discount.', 'Change');
      await wayToPay(page, /4444/, true).waitFor();
      await confirmPayment(page);
      assert.notEqual(await checkoutTotal(page).innerText(), withDiscount);

      await checkout(page).getByText('Codes, coupons and bank offers').click();
      const sheet = page.getByRole('dialog');
      await sheet.getByText('Staff discount left: HK$3,000.00').waitFor();
      await sheet.getByRole('switch', { name: 'Pay with my linked card' }).check();
      await sheet.getByTestId('viewBottomBtn').click();
      await checkoutTotal(page).getByText(withDiscount, { exact: true }).waitFor();
      const { amountToPay, entries } = await backendCart(shop, { member: staff });
      assert.equal(amountToPay?.formattedValue, withDiscount);

      await pressOrder(page);
      await payByCard(page);
      await thankYou(page)
        .getByText(`HK$${((entries?.[0]?.totalPrice?.value ?? 0) / 5).toFixed(2)}`, { exact: true })
        .waitFor();
    },
  );

  journey(
    'a rejected card and a failed linking can both be corrected',
    { ...onProduct, member: mei },
    async (page, shop) => {
      await enrolFromProduct(page);
      await enterCard(page, declinedCard);
      await bank(page).getByText('This card cannot join the programme.').waitFor();
      await bank(page).getByRole('link', { name: 'Privacy policy' }).click();
      await heading(page, 'Privacy policy').waitFor();
      await backArrow(page).click();
      assert.equal(await bank(page).locator('[name=card]').inputValue(), declinedCard);

      await shop.fail({ match: 'POST *QX_HSBVP*', status: 400, times: 1 });
      await enterCard(page);
      await answerAlert(page, 'Something went wrong');
      await enterCard(page);
      await button(page, 'Done').click();
      await page.getByText('Enrolled', { exact: true }).waitFor();
    },
  );

  journey('a member without a card sees the reason', { ...onProduct, member: 'dewi@example.com' }, async (page) => {
    await enrolFromProduct(page);
    await page.getByText('This programme is for holders of a member card.').waitFor();
  });

  journey('a guest is asked to sign in', onProduct, async (page) => {
    await enrolFromProduct(page);
    await registers(page).waitFor();
  });
});
