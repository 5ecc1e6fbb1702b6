import type { Page } from 'playwright-core';
import { button } from '../support/find';
import { longWait } from '../support/wait';

export const expressPage = (page: Page) => page.getByTestId('select-address');
export const storeRadio = (page: Page, name: string) => expressPage(page).getByRole('radio', { name });
export const expressPageCloses = (page: Page) => expressPage(page).waitFor({ state: 'detached' });

/** From the standard home of a shopper without a destination. */
export async function openExpress(page: Page, tab: 'home' | 'pickup' = 'pickup'): Promise<void> {
  await page.getByTestId('homePageExpressDelivery').click();
  await expressPage(page)
    .getByRole('tab')
    .nth(tab === 'home' ? 0 : 1)
    .click();
}

/** On the open pickup tab. Selects the first store if no name is given; returns the name. */
export async function pickUpAt(page: Page, name?: string): Promise<string> {
  const radio = name ? storeRadio(page, name) : expressPage(page).getByRole('radio').first();
  await radio.click();
  const chosen = await page.getByTestId('chosen-store').innerText();
  await page.getByTestId('express-pick-up').click();
  await expressPageCloses(page);
  return chosen;
}

/** Presses the button, and closes the alert that it must open. */
export async function refusedWith(page: Page, testId: string, text: string | RegExp): Promise<void> {
  await page.getByTestId(testId).click();
  const alert = page.getByRole('alertdialog');
  await alert.getByText(text).waitFor(longWait);
  await alert.getByRole('button').click();
}

export async function deliver(page: Page): Promise<void> {
  await page.getByTestId('express-deliver').click();
  await expressPageCloses(page);
}

export async function choosePlace(page: Page, search: string): Promise<void> {
  await page.getByTestId('express-address-line').click();
  await page.getByTestId('address-search').fill(search);
  const [word = ''] = search.split(' ').slice(-1);
  await page.getByTestId('address-suggestion').filter({ hasText: word }).first().getByRole('button').click();
  await page.getByTestId('address-search').waitFor({ state: 'detached' });
}

/** On the open home tab, where addresses come from suggestions: to the lists for those that are not among them. */
export async function openAreaLists(page: Page): Promise<void> {
  await page.getByTestId('express-address-line').click();
  await page.getByTestId('address-search').fill('no such street');
  await button(page, /find|manually/i).click();
}
