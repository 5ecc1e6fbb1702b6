import type { Page } from 'playwright-core';
import type { PaymentDoubles } from '@/platform/payment-doubles';
import { everydayCard } from '../../backend/shop/cards';

// The providers' pages and the page on which a payment ends, in any language.

export const gateway = (page: Page) => page.getByTestId('payment-gateway').last().contentFrame();
export const thankYou = (page: Page) => page.getByTestId('order-result-paid');
export const notPaid = (page: Page) => page.getByTestId('order-result-failed');

export const answerAtGateway = (page: Page, outcome: 'paid' | 'declined' | 'cancelled') =>
  gateway(page).locator(`button[value=${outcome}]`).click();

/** Enters the card, unless a saved one is used. */
export async function payByCard(page: Page, number = everydayCard): Promise<void> {
  const field = (name: string) => gateway(page).locator(`[name=${name}]`);
  await field('card').or(field('saved')).waitFor();
  if (await field('card').isVisible()) {
    await field('card').fill(number);
    await field('expiry').fill('12/39');
    await field('cvc').fill('123');
  }
  await answerAtGateway(page, 'paid');
}

/** Follows the link at the end of a wallet's page. */
export const returnToShop = (page: Page) => gateway(page).getByRole('link').click();

export const setPaymentDoubles = (page: Page, paymentDoubles: PaymentDoubles): Promise<unknown> =>
  page.evaluate(`void (window.paymentDoubles = ${JSON.stringify(paymentDoubles)})`);
