import type { Locator, Page } from 'playwright-core';
import { button } from '../support/find';
import { codeSentTo } from '../support/outbox';
import type { Shop } from '../support/shop';

// The steps that the forms of Hong Kong's loyalty programme share.

export const codeSheet = (page: Page) => page.getByRole('dialog');
export const sheetCode = (page: Page) => codeSheet(page).locator('input');

export async function fill(form: Locator, values: Record<string, string>): Promise<void> {
  for (const [name, text] of Object.entries(values)) await form.getByTestId(name).fill(text);
}

export async function enterCode(page: Page, shop: Shop, target: string): Promise<void> {
  await sheetCode(page).fill(await codeSentTo(shop, target));
  await codeSheet(page).waitFor({ state: 'detached' });
}

export async function verify(form: Locator, shop: Shop, target: string): Promise<void> {
  await button(form, 'Get code').click();
  await enterCode(form.page(), shop, target);
}
