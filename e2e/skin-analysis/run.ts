import type { Page } from 'playwright-core';
import { bagHolds, footer, sheet } from '../product-detail/product-page';
import { button } from '../support/find';

// The steps of an analysis, in English. A journey that scans starts with `permissions: ['camera']`; as the browser has
// no camera, the scan page then photographs its sample face.

export const scanPage = (page: Page) => page.frameLocator('iframe[title="TAKE SELFIE"]');
export const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

/** From the landing page to the guidelines. */
export async function agree(page: Page): Promise<void> {
  await button(page, 'START SELFIE ANALYSIS').click();
  await page.getByRole('checkbox', { name: /^I understand/ }).click();
  await button(page, 'I AGREE').click();
}

/** From the guidelines to the questions. */
export async function scan(page: Page): Promise<void> {
  await button(page, 'TAKE SELFIE').click();
  await scanPage(page).getByRole('button', { name: 'Take the photo' }).click();
  await button(page, 'CONTINUE').click();
}

/** With these answers pores and acne are priorities. */
export async function answer(page: Page, { age = '34', skinType = 'Oily' } = {}): Promise<void> {
  await choice(page, 'Female').click();
  await button(page, 'Your age').click();
  await page.getByRole('textbox', { name: 'How old are you?' }).fill(age);
  await button(page, 'Your skin type').click();
  await choice(page, skinType).click();
  await button(page, 'Sensitivity').click();
  await button(page, 'And we are done…').click();
}

/** From the landing page until the analysis is in progress; the result page follows by itself. */
export async function runAnalysis(page: Page, answers?: Parameters<typeof answer>[1]): Promise<void> {
  await agree(page);
  await scan(page);
  await answer(page, answers);
}

/** On the page of a product opened from a result. */
export async function addToBag(page: Page) {
  await button(footer(page), 'Add to bag').click();
  // A product with several sizes asks which one.
  const inSheet = button(sheet(page), 'Add to bag');
  await inSheet.or(button(page, 'Shopping bag, items: 1')).last().waitFor();
  if (await inSheet.isVisible()) await inSheet.click();
  await bagHolds(page, 1);
}
