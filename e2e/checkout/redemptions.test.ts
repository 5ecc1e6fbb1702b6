import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Page } from 'playwright-core';
import { type Bags, backendCart, goods, mei, memberApi } from '../bag/bag';
import { openSheet, sheet } from '../bag/promotions';
import { answerAlert } from '../login/sign-in';
import { payByCard, thankYou } from '../payment/gateway';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import {
  backendOrder,
  checkout,
  checkoutIsIdle,
  checkoutRow,
  checkoutTotal,
  openCheckout,
  pressOrder,
} from './checkout';

const lines: Bags['lines'] = [[goods.plain[0], 3]];
/** For HK$14.90. */
const cheap = '400860';
const inHongKong = { path: beforeTheApp, member: mei };
const inTaiwan = { ...inHongKong, market: 'tw', language: 'zh_TW-TW' } as const;
const choices = (page: Page) => page.getByTestId('checkout-choice');
const chips = (page: Page, row: string) => checkoutRow(page, row).getByRole('button', { name: /^(Remove|移除) / });
const toPay = async (shop: Shop, bags: Bags = {}) => (await backendCart(shop, bags)).amountToPay?.value ?? Number.NaN;

/** Checks that the backend's total is this amount, and that the page shows it. */
async function costs(page: Page, shop: Shop, amount: number, bags: Bags = {}): Promise<void> {
  await checkoutIsIdle(page);
  const { amountToPay } = await backendCart(shop, bags);
  assert.equal(amountToPay?.value?.toFixed(2), amount.toFixed(2));
  await checkoutTotal(page)
    .getByText(amountToPay?.formattedValue ?? '', { exact: true })
    .waitFor();
}

async function paidOrder(page: Page, shop: Shop, bags: Bags = {}) {
  await pressOrder(page);
  await payByCard(page);
  await thankYou(page).waitFor();
  return backendOrder(shop, bags, /\d+/.exec(await page.getByTestId('order-number').innerText())?.[0] ?? '');
}

describe('what pays a part of the order', { concurrency: 2 }, () => {
  journey('points: dragged, typed, removed and spent', inHongKong, async (page, shop) => {
    await openCheckout(page, shop, { lines });
    const full = await toPay(shop);
    const row = checkoutRow(page, 'pointRedemption');
    const [amount, slider, apply] = [row.getByRole('textbox'), row.getByRole('slider'), row.getByRole('button')];
    await row.getByText('You have 2,480 points, worth HK$12.40').waitFor();
    assert.equal(await amount.inputValue(), '12');

    await slider.hover();
    const { x, y, width, height } = (await slider.boundingBox()) as {
      x: number;
      y: number;
      width: number;
      height: number;
    };
    await page.mouse.down();
    await page.mouse.move(x + width * 0.05, y + height / 2, { steps: 5 });
    await page.mouse.up();
    assert.equal(await amount.inputValue(), '6');
    await slider.press('ArrowRight');
    await apply.click();
    await chips(page, 'pointRedemption').getByText('HK$7.00').waitFor();
    await costs(page, shop, full - 7);

    await chips(page, 'pointRedemption').click();
    await amount.fill('13');
    await row.getByText('You can use up to HK$12.00.').waitFor();
    assert.ok(await apply.isDisabled());
    await costs(page, shop, full);
    await amount.fill('10');
    await amount.press('Enter');
    await chips(page, 'pointRedemption').waitFor();
    const order = await paidOrder(page, shop);
    assert.equal(order.amountToPay?.value?.toFixed(2), (full - 10).toFixed(2));
  });

  const refusal = { match: 'POST */paywithpoints*', status: 400, body: { errors: [{ msgCode: 'E170003' }] }, times: 1 };
  journey(
    'rejected points show an error, and a retry works',
    { ...inHongKong, faults: [refusal], provokes: /400/ },
    async (page, shop) => {
      await openCheckout(page, shop, { lines });
      const full = await toPay(shop);
      const apply = checkoutRow(page, 'pointRedemption').getByRole('button', { name: 'Apply' });
      await apply.click();
      await page.getByText('Your points cannot pay this amount.').waitFor();
      await page.getByRole('button', { name: 'OK' }).click();
      await costs(page, shop, full);
      await apply.click();
      await chips(page, 'pointRedemption').waitFor();
      await costs(page, shop, full - 12);
    },
  );

  journey('the prepaid card and a gift card in Taiwan', inTaiwan, async (page, shop) => {
    const bags: Bags = { market: 'tw', lines };
    await openCheckout(page, shop, bags);
    const full = await toPay(shop, bags);
    const prepaid = checkoutRow(page, 'prepayCard');
    await prepaid.getByRole('textbox').fill('100');
    await prepaid.getByRole('button').click();
    await chips(page, 'prepayCard').getByText('$100').waitFor();
    await costs(page, shop, full - 100, bags);

    await checkoutRow(page, 'giftCard').getByRole('button').click();
    const card = page.getByTestId('gift-card').first();
    const apply = choices(page).getByRole('button', { name: '套用' });
    await card.getByRole('checkbox').click();
    await card.getByRole('textbox').fill('999999');
    await card.getByText('最多可折抵').waitFor();
    assert.ok(await apply.isDisabled());
    await card.getByRole('textbox').fill('50');
    await apply.click();
    await chips(page, 'giftCard').getByText('$50').waitFor();
    await costs(page, shop, full - 150, bags);

    await chips(page, 'prepayCard').click();
    await prepaid.getByRole('textbox').waitFor();
    await costs(page, shop, full - 50, bags);
    assert.equal((await paidOrder(page, shop, bags)).amountToPay?.value, full - 50);
  });

  journey('an order that the prepaid card pays in full needs no gateway', inTaiwan, async (page, shop) => {
    const bags: Bags = { market: 'tw', lines: [[goods.plain[0], 1]] };
    await openCheckout(page, shop, bags);
    const payment = page.getByRole('button', { name: /^付款方式/ });
    await payment.waitFor();
    const prepaid = checkoutRow(page, 'prepayCard');
    await prepaid.getByRole('textbox').fill(String(await toPay(shop, bags)));
    await prepaid.getByRole('button').click();
    await chips(page, 'prepayCard').waitFor();
    await costs(page, shop, 0, bags);
    await payment.waitFor({ state: 'detached' });
    await pressOrder(page);
    await thankYou(page).waitFor();
    assert.equal(
      await thankYou(page)
        .getByText(/4242|立即綁定/)
        .count(),
      0,
    );
    assert.ok(!(await backendCart(shop, bags))?.entries?.length);
  });

  journey('vouchers of both sources are used and removed', inHongKong, async (page, shop) => {
    await openCheckout(page, shop, { lines });
    const full = await toPay(shop);
    const open = checkoutRow(page, 'eVoucher').getByRole('button', { name: /^Vouchers/ });
    await open.click();
    await choices(page)
      .getByRole('checkbox', { name: /HK\$30/ })
      .click();
    await choices(page)
      .getByRole('checkbox', { name: /HK\$50/ })
      .click();
    await choices(page).getByText('You have chosen HK$80.00 in vouchers.').waitFor();
    await choices(page).getByRole('button', { name: 'Apply (2)' }).click();
    await chips(page, 'eVoucher').nth(1).waitFor();
    await costs(page, shop, full - 80);

    await chips(page, 'eVoucher').filter({ hasText: 'HK$50' }).click();
    await chips(page, 'eVoucher').nth(1).waitFor({ state: 'detached' });
    await costs(page, shop, full - 30);
    await checkoutRow(page, 'eVoucher').getByText('3 available').waitFor();

    await open.click();
    await choices(page).getByRole('button', { name: 'Reset' }).click();
    await choices(page).getByRole('button', { name: 'Apply (0)' }).click();
    await chips(page, 'eVoucher').waitFor({ state: 'detached' });
    await costs(page, shop, full);
  });

  journey('a voucher that is worth more than the goods says what is lost', inHongKong, async (page, shop) => {
    await openCheckout(page, shop, { lines: [[cheap, 1]] });
    const { deliveryCost } = await backendCart(shop);
    await checkoutRow(page, 'eVoucher')
      .getByRole('button', { name: /^Vouchers/ })
      .click();
    const voucher = (value: RegExp) => choices(page).getByRole('checkbox', { name: value });
    await voucher(/HK\$30/).click();
    await page.getByText('Only HK$14.90 of your products is left to pay. The other HK$15.10').waitFor();
    await page.getByRole('button', { name: 'Use it anyway' }).click();
    await voucher(/HK\$50/).click();
    await page.getByText('Your vouchers already pay for all your products.').waitFor();
    await page.getByRole('button', { name: 'OK' }).click();
    await choices(page).getByRole('button', { name: 'Apply (1)' }).click();
    await chips(page, 'eVoucher').waitFor();
    await checkoutRow(page, 'eVoucher').getByText('HK$15.10 will be lost.').waitFor();
    await costs(page, shop, deliveryCost?.value ?? Number.NaN);
  });

  const usedUp = { match: 'POST */ovravouchers*', status: 400, body: { errors: [{ msgCode: 'E120003' }] }, times: 1 };
  journey(
    'a rejected voucher does not block the next',
    { ...inHongKong, faults: [usedUp], provokes: /400/ },
    async (page, shop) => {
      await openCheckout(page, shop, { lines });
      const full = await toPay(shop);
      await checkoutRow(page, 'eVoucher').getByRole('button').click();
      await choices(page)
        .getByRole('checkbox', { name: /HK\$50/ })
        .click();
      await choices(page)
        .getByRole('checkbox', { name: /HK\$30/ })
        .click();
      await choices(page).getByRole('button', { name: 'Apply (2)' }).click();
      await page.getByText('This code has expired.').waitFor();
      await page.getByRole('button', { name: 'OK' }).click();
      await chips(page, 'eVoucher').waitFor();
      await costs(page, shop, full - 30);
    },
  );

  const senior = { ...inHongKong, market: 'ph', member: 'senior@example.com' } as const;
  journey("a senior citizen's discount cannot be combined with others", senior, async (page, shop) => {
    await openCheckout(page, shop, { ...senior, lines });
    await checkout(page).getByText('Senior citizen, 20% off').waitFor();
    assert.equal(await checkoutRow(page, 'pointRedemption').or(checkoutRow(page, 'eVoucher')).count(), 0);
    await checkoutRow(page, 'paymentMethod').waitFor();
  });

  journey(
    'another coupon that is refused keeps the old one',
    { ...inHongKong, hasFailures: true },
    async (page, shop) => {
      const collect = await memberApi(shop, {}, 'grabCoupons');
      for (const coupon of ['PAYDAY30', 'GLOW50']) await collect('POST', `/${coupon}`);
      await openCheckout(page, shop, { lines: [[goods.plain[0], 1]] });
      const full = await toPay(shop);
      const choose = async (name: string) => {
        await openSheet(page);
        await sheet(page).getByRole('button', { name: 'Coupons' }).click();
        await choices(page).getByRole('checkbox', { name }).click();
        await choices(page).getByRole('button', { name: 'Apply (1)' }).click();
      };
      await choose('Payday treat');
      await costs(page, shop, full - 30);
      await choose('Save on larger orders');
      await answerAlert(page, 'Spend a little more to use this code.');
      await costs(page, shop, full - 30);
    },
  );

  journey('a coupon from the promotion sheet', inHongKong, async (page, shop) => {
    await openCheckout(page, shop, { lines: [[goods.plain[0], 1]] });
    const { amountToPay, deliveryCost } = await backendCart(shop);
    await page
      .getByTestId('checkout')
      .getByRole('button', { name: /promotion|offer/i })
      .last()
      .click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /coupon/i })
      .first()
      .click();
    await choices(page).getByRole('checkbox').click();
    await choices(page).getByRole('button', { name: 'Apply (1)' }).click();
    await choices(page).waitFor({ state: 'detached' });
    assert.ok(deliveryCost?.value);
    await costs(page, shop, (amountToPay?.value ?? 0) - deliveryCost.value);

    // The bag shows the new amount before it has loaded.
    const total = (await checkoutTotal(page).textContent()) ?? '';
    await shop.fail({ match: '*/carts*', lose: 'held' });
    await page.goBack();
    await page.getByTestId('bag').getByTestId('footer-total').getByText(total, { exact: true }).waitFor();
  });
});
