import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { CartWsDTO } from '@/records/cart';
import { checkout, checkoutIsIdle, checkoutTotal } from '../checkout/checkout';
import { button } from '../support/find';
import type { Shop } from '../support/shop';
import { becomes } from '../support/wait';
import { type Bags, backendCart } from './bag';

export const sheet = (page: Page) => page.getByRole('dialog', { name: 'Use a code or coupon' });
export const codeTags = (page: Page): Locator => button(sheet(page), /^Remove /);

/** From the checkout. */
export async function openSheet(page: Page): Promise<void> {
  await checkoutIsIdle(page);
  await button(checkout(page), /^Codes, coupons and bank offers/).click();
  await sheet(page).waitFor();
}

export async function useCode(page: Page, code: string, kind = 'promotion'): Promise<void> {
  const field = sheet(page).getByLabel(`Type your ${kind} code`);
  await field.fill(code);
  await field.press('Enter');
}

/** Waits until the checkout is visible again and shows the backend's total. */
export async function checkoutAgrees(page: Page, shop: Shop, bags?: Bags, usage?: string): Promise<CartWsDTO> {
  await sheet(page).waitFor({ state: 'detached' });
  await checkoutIsIdle(page);
  const cart = await backendCart(shop, bags, usage);
  assert.ok(cart.amountToPay);
  await becomes(() => checkoutTotal(page).textContent(), cart.amountToPay.formattedValue);
  return cart;
}

export async function confirmSheet(page: Page, shop: Shop, bags?: Bags, usage?: string): Promise<CartWsDTO> {
  await button(sheet(page), 'Confirm').click();
  return checkoutAgrees(page, shop, bags, usage);
}
