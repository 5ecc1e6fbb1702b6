import type { Page } from 'playwright-core';
import { button, heading } from '../support/find';
import type { Shop } from '../support/shop';

// The steps of a run, in English. As the browser has no camera, the scan page photographs its sample face.

export const choice = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).or(page.getByRole('checkbox', { name, exact: true }));

/** The bag button of the visible shade. */
export const shade = (page: Page, name: string) => button(page, new RegExp(`, ${name}$`));

/** The bodies of the POST requests whose path ends like this. */
export const posted = async <Body>(shop: Shop, end: string) =>
  (await shop.requests())
    .filter(({ method, path }) => method === 'POST' && path.endsWith(end))
    .map(({ body }) => body as Body);

/** From the page of a foundation to the first question. */
export async function scan(page: Page): Promise<void> {
  await button(page, 'Find your perfect foundation').click();
  await scanFromLanding(page);
}

export async function scanFromLanding(page: Page): Promise<void> {
  await page.getByText('For members', { exact: true }).waitFor();
  await button(page, 'Start').click();
  await button(page, 'Continue').click();
  await heading(page, 'What is your skin like?').waitFor();
}

export async function answer(page: Page, ...questions: string[][]): Promise<void> {
  for (const names of questions) {
    for (const name of names) await choice(page, name).click();
    await button(page, 'Next').click();
  }
}
