import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { button } from '../support/find';
import type { Shop } from '../support/shop';
import { agreesWithBackend, type Bags, bagLines } from './bag';

export const quantityField = (line: Locator) => line.getByRole('textbox');
export const plus = (line: Locator) => button(line, /^One more, /);
export const minus = (line: Locator) => button(line, /^One less, /);
export const alert = (page: Page) => page.getByRole('alertdialog');

/** Uses a line's button without swiping. */
export async function choose(line: Locator, action: string): Promise<void> {
  await button(line, /^More for /).click();
  // By keyboard: a click is cancelled while the row is still sliding.
  await button(line, new RegExp(`^${action}, `)).press('Enter');
}

/** Presses several controls at once, before any response arrives. */
export async function pressQuickly(...controls: Locator[]): Promise<void> {
  const elements = await Promise.all(controls.map((control) => control.elementHandle()));
  await controls[0]?.page().evaluate((all) => {
    for (const element of all) (element as HTMLElement).click();
  }, elements);
}

/** Waits until the bag shows these quantities; then checks that the backend has them, with the same totals. */
export async function bagHolds(page: Page, shop: Shop, lines: [string, number][], bags?: Bags, usage?: string) {
  const units = lines.reduce((sum, [, quantity]) => sum + quantity, 0);
  await page.getByTestId('viewMainTabCartBtn').getByText(String(units), { exact: true }).waitFor();
  const { entries = [] } = await agreesWithBackend(page, shop, bags, usage);
  assert.deepEqual(
    entries.map(({ product, quantity }) => [product?.code, quantity]),
    lines,
  );
  for (const { product, quantity, totalPrice } of entries) {
    const line = bagLines(page).filter({ has: page.getByText(product?.name ?? '', { exact: true }) });
    const total = totalPrice?.value ? (totalPrice.formattedValue ?? '') : 'Free';
    await line.getByTestId('bag-line-total').getByText(total, { exact: true }).waitFor();
    await line
      .locator(`input[value="${quantity}"]`)
      .or(line.getByText(`Quantity: ${quantity}`))
      .waitFor();
  }
}
