import type { Page } from 'playwright-core';
import { button } from '../support/find';

export const [cleanser, otherProduct] = ['4890004000801', '4890004000207'];

export const shopPage = (page: Page) => page.frameLocator('[data-testid="scan-and-go-page"]');
export const gateway = (page: Page) => page.frameLocator('[data-testid="scan-and-go-gateway"]');
export const basketHolds = (page: Page, count: number) => button(page, `Basket, items: ${count}`).waitFor();

export async function type(
  page: Page,
  field: 'Store number' | 'Number under the barcode',
  code: string,
): Promise<void> {
  await page.getByRole('textbox', { name: field }).fill(code);
  await page.getByRole('textbox', { name: field }).press('Enter');
}

/** Types a barcode once the page under the scanner is ready for it. */
export async function add(page: Page, barcode: string): Promise<void> {
  await shopPage(page).getByRole('main').waitFor();
  await type(page, 'Number under the barcode', barcode);
}

export async function answerAlert(page: Page, text: string, answer = 'OK'): Promise<void> {
  await page.getByRole('alertdialog', { name: text }).getByRole('button', { name: answer }).click();
}

export async function openSheet(page: Page): Promise<void> {
  await shopPage(page).getByRole('button', { name: /^Pay / }).click();
  await page.getByRole('heading', { name: 'Payment method' }).waitFor();
  await shopPage(page).getByRole('heading', { name: 'Your basket' }).waitFor();
}

export const agree = (page: Page) => page.getByRole('checkbox', { name: /^I agree/ }).click();

export async function slide(page: Page): Promise<void> {
  await page.getByTestId('slide-thumb').hover();
  const { x = 0, y = 0 } = (await page.getByTestId('slide-thumb').boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + 340, y + 26, { steps: 6 });
  await page.mouse.up();
}

export const thanked = (page: Page) => shopPage(page).getByText('Thank you!').waitFor();
