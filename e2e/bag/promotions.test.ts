import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { CartWsDTO } from '@/records/cart';
import { checkoutRow, goToCheckout, openCheckout } from '../checkout/checkout';
import { choosePayment } from '../payment/sheet';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { type Bags, backendCart, bagTab, fillBags, goods, mei } from './bag';
import { checkoutAgrees, codeTags, confirmSheet, openSheet, sheet, useCode } from './promotions';

const start = { member: mei, path: beforeTheApp };
const lines: Bags['lines'] = [[goods.plain[0], 2]];
const toPay = ({ amountToPay }: CartWsDTO) => Number(amountToPay?.value);
const offersOn = (cart: CartWsDTO) => cart.appliedBankDayPromotions?.map(({ uid }) => uid) ?? [];
const coupons = (page: Page) => page.getByTestId('checkout-choice');

journey(
  "a referral code and a bank's offer lower the total, and a rejected code shows an error",
  { ...start, market: 'sg', hasFailures: true },
  async (page, shop) => {
    const bags: Bags = { market: 'sg', lines };
    await openCheckout(page, shop, bags);
    const full = toPay(await backendCart(shop, bags));
    await openSheet(page);
    await useCode(page, 'SUMMER22');
    await sheet(page).getByText('This code has expired.').waitFor();
    await useCode(page, 'FRIEND20', 'referral');
    await codeTags(page).waitFor();
    const referred = toPay(await confirmSheet(page, shop, bags));
    assert.ok(referred < full);

    await openSheet(page);
    await button(sheet(page), /^Apply, 5% off/).click();
    await button(sheet(page), /^Applied, 5% off/).waitFor();
    const withOffer = await confirmSheet(page, shop, bags);
    assert.deepEqual(offersOn(withOffer), ['harbourDay']);
    assert.ok(toPay(withOffer) < referred);

    await openSheet(page);
    await button(sheet(page), /^Applied, 5% off/).click();
    await button(sheet(page), /^Apply, 5% off/).waitFor();
    await codeTags(page).click();
    await codeTags(page).waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    assert.equal(toPay(await checkoutAgrees(page, shop, bags)), full);
  },
);

journey('a coupon that was removed in the sheet can be selected again', start, async (page, shop) => {
  const chooseCoupon = async () => {
    await button(sheet(page), 'Coupons').click();
    await coupons(page).getByRole('checkbox', { checked: false }).click();
    await button(coupons(page), 'Apply (1)').click();
    await coupons(page).waitFor({ state: 'detached' });
    return toPay(await checkoutAgrees(page, shop));
  };
  await openCheckout(page, shop, { lines });
  const full = toPay(await backendCart(shop));
  await openSheet(page);
  const reduced = await chooseCoupon();
  assert.ok(reduced < full);

  await openSheet(page);
  await codeTags(page).waitFor();
  assert.equal(await sheet(page).getByRole('textbox').count(), 0);
  await codeTags(page).click();
  await sheet(page).getByRole('textbox').waitFor();
  assert.equal(toPay(await backendCart(shop)), full);
  assert.equal(await chooseCoupon(), reduced);
});

journey(
  "an offer in use can be removed on the next visit; the programme's need a linked card",
  { ...start, provokes: /400/ },
  async (page, shop) => {
    await openCheckout(page, shop, { lines });
    await openSheet(page);
    await button(sheet(page), /^Apply, 5% off/).click();
    await button(sheet(page), /^Applied, 5% off/).waitFor();
    assert.deepEqual(offersOn(await confirmSheet(page, shop)), ['harbourDay']);
    await openSheet(page);
    await button(sheet(page), /^Applied, 5% off/).click();
    await button(sheet(page), /^Apply, 5% off/).waitFor();
    assert.deepEqual(offersOn(await backendCart(shop)), []);
    assert.equal(await sheet(page).getByRole('switch').count(), 0);
    await sheet(page)
      .getByRole('checkbox', { name: /^8% off/ })
      .click();
    await button(page, 'OK').click();
    await button(sheet(page), 'Enrol now').click();
    await page.getByTestId('link-card-page').waitFor();
  },
);

const arun = 'arun@example.com';
journey(
  "the programme's offer replaces another payment by its card, and is removed with the switch",
  { ...start, member: arun },
  async (page, shop) => {
    const bags: Bags = { member: arun, lines };
    await fillBags(shop, bags);
    await page.goto(shop.url);
    await button(page.getByRole('dialog'), /^Close/).click();
    await bagTab(page).click();
    await goToCheckout(page);
    await choosePayment(page, 'PayMe');
    await openSheet(page);
    await sheet(page)
      .getByRole('checkbox', { name: /^8% off/ })
      .click();
    const cart = await checkoutAgrees(page, shop, bags);
    assert.deepEqual(offersOn(cart), ['hsbc']);
    await checkoutRow(page, 'paymentMethod')
      .getByText(cart.paymentInfo?.cardNumber?.slice(-4) ?? 'no card')
      .waitFor();

    await openSheet(page);
    await sheet(page).getByRole('switch').uncheck();
    assert.deepEqual(offersOn(await confirmSheet(page, shop, bags)), []);
  },
);
