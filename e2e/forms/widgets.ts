import type { Page } from 'playwright-core';

/** A field that opens a picker. Its name is its label and, behind a comma, what it holds. */
export const picker = (page: Page, label: string) => page.getByRole('button', { name: new RegExp(`^${label}(, |$)`) });

/** Chooses an option by its label or its place. */
export async function choose(page: Page, label: string, option: string | number): Promise<void> {
  await picker(page, label).click();
  const list = page.getByRole('listbox', { name: label });
  const row =
    typeof option === 'number'
      ? list.getByRole('option').nth(option)
      : list.getByRole('option', { name: option, exact: true });
  await row.click();
  await list.waitFor({ state: 'detached' });
}

export const codeField = (page: Page) => page.locator('input[autocomplete=one-time-code]');
