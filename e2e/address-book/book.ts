import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openSettings } from '../login/sign-in';
import { addressField } from '../support/address-form';

export const mei = 'mei@example.com';
export const rows = (page: Page) => page.getByTestId('address-row');
export const alert = (page: Page) => page.getByRole('alertdialog');

/** From the home, in any language. */
export async function openBook(page: Page): Promise<void> {
  await openSettings(page);
  await page.getByTestId('setting-AddressPage').click();
  await rows(page).first().waitFor();
}

export async function openNewForm(page: Page): Promise<void> {
  await openBook(page);
  await page.getByTestId('addressBookBtnNewAddress').click();
  await addressField(page, 'firstName').waitFor();
}

/** Checks that the record contains these values. */
export function holds(record: object | undefined, expected: object): void {
  assert.deepEqual(record, { ...record, ...expected });
}
