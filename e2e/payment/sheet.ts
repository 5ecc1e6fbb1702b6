import type { Page } from 'playwright-core';
import { checkoutIsIdle, checkoutRow } from '../checkout/checkout';

export const paymentRow = (page: Page) => checkoutRow(page, 'paymentMethod');
export const paymentSheet = (page: Page) => page.getByRole('dialog').filter({ has: page.getByRole('radiogroup') });
export const wayToPay = (page: Page, name: string | RegExp, checked?: boolean) =>
  paymentSheet(page).getByRole('radio', { name, checked });

export async function openPaymentSheet(page: Page): Promise<void> {
  await checkoutIsIdle(page);
  await paymentRow(page).getByRole('button').first().click();
  await paymentSheet(page).waitFor();
}

/** Presses a row, and waits until the backend has accepted it. */
export async function pick(page: Page, name: string | RegExp): Promise<void> {
  await wayToPay(page, name).click();
  await wayToPay(page, name, true).waitFor();
}

export async function confirmPayment(page: Page): Promise<void> {
  await paymentSheet(page).locator('[data-testid=viewBottomBtn][aria-busy=false]').click();
  await paymentSheet(page).waitFor({ state: 'detached' });
  await checkoutIsIdle(page);
}

/** From the checkout and back to it. `below` is the payment mode that has to be expanded first. */
export async function choosePayment(page: Page, name: string | RegExp, below?: string): Promise<void> {
  await openPaymentSheet(page);
  if (below) await paymentSheet(page).getByRole('button', { name: below }).click();
  await pick(page, name);
  await confirmPayment(page);
}

/** Mei's transaction password, unless another is given. */
export const enterPassword = (page: Page, digits = '135790') => page.getByRole('dialog').locator('input').fill(digits);
