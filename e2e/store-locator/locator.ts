import type { Page } from 'playwright-core';
import { becomes } from '../support/wait';

export const locator = (page: Page) => page.getByTestId('store-locator');
export const storeCards = (page: Page) => locator(page).getByTestId('store-card');
export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
export const openTab = (page: Page, name: 'Map' | 'List') => locator(page).getByRole('tab', { name }).click();

/** The list shows just these stores, in this order. */
export const listShows = (page: Page, districts: string[]) =>
  becomes(
    () => locator(page).getByTestId('storeListTestName').allTextContents(),
    districts.map((district) => `Tolvary ${district}`),
  );

/** On the page of filters. */
export async function setFilter(page: Page, row: 'Region' | 'District' | 'Services', ...values: string[]) {
  await press(page, new RegExp(`^${row}`));
  const role = row === 'Services' ? 'checkbox' : 'radio';
  for (const name of values) await page.getByRole(role, { name, exact: true }).click();
  await press(page, 'Done');
}
