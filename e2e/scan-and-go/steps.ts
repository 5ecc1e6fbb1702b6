import type { Page } from 'playwright-core';
import { button } from '../support/find';

export const [cleanser, otherProduct] = ['4890004000801', '4890004000207'];

export const shopPage = (page: Page) => page.frameLocator('[data-testid="scan-and-go-page"]');
export const gateway = (page: Page) => page.frameLocator('[data-testid="payment-gateway"]');
export const basketHolds = (page: Page, count: number) => button(page, `Basket, items: ${count}`).waitFor();

export async function type(
  page: Page,
  field: 'Store number' | 'Number under the barcode',
  code: string,
): Promise<void> {
  await page.getByRole('textbox', { name: field }).fill(code);
  await page.getByRole('textbox', { name: field }).press('Enter');
}

export const add = (page: Page, barcode: string) => type(page, 'Number under the barcode', barcode);

export async function answerAlert(page: Page, text: string, answer = 'OK'): Promise<void> {
  await page.getByRole('alertdialog', { name: text }).getByRole('button', { name: answer }).click();
}

export async function openSheet(page: Page): Promise<void> {
  await shopPage(page).getByRole('button', { name: /^Pay / }).click();
  await page.getByRole('heading', { name: 'Payment method' }).waitFor();
}

export const agree = (page: Page) => page.getByRole('checkbox', { name: /^I agree/ }).click();

export async function buyByWallet(page: Page): Promise<void> {
  await openSheet(page);
  await page.getByRole('radio', { name: 'Google Pay' }).click();
  await agree(page);
  await button(page, 'Buy with Google Pay').click();
}

export async function slide(page: Page): Promise<void> {
  await page.getByTestId('slide-thumb').hover();
  const { x = 0, y = 0 } = (await page.getByTestId('slide-thumb').boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(x + 340, y + 26, { steps: 6 });
  await page.mouse.up();
}

export async function fillCard(page: Page, number: string): Promise<void> {
  await gateway(page).getByLabel('Card number').fill(number);
  await gateway(page).getByLabel('Expiry').fill('12/39');
  await gateway(page).getByLabel('Security code').fill('123');
  await gateway(page).getByRole('button', { name: /^Pay / }).click();
}

/** The QR code of "tolvary://tvysg/SCANSTORE/3001": a number for each row, with a bit for each dot from the left. */
const poster = [
  0x1fc347f, 0x1052541, 0x175505d, 0x175575d, 0x175025d, 0x104db41, 0x1fd557f, 0xae00, 0xaadbdf, 0x405422, 0x1bb854a,
  0x9b31bd, 0xd696d0, 0x370ad, 0x1f7f549, 0x114303d, 0x1ff9149, 0xb17300, 0x195157f, 0x912441, 0xdfd15d, 0x13e3f5d,
  0x163c15d, 0x10f2941, 0x1d04d7f,
];

/** Shows it to the camera that `holdBeforeCamera` gave. */
export async function holdStorePoster(page: Page): Promise<void> {
  const dots = poster.flatMap((bits, row) =>
    poster.flatMap((_, column) => ((bits >> column) & 1 ? [[column, row]] : [])),
  );
  await page.evaluate(`dotsInView = ${JSON.stringify(dots)}`);
}

export const thanked = (page: Page) => shopPage(page).getByText('Thank you!').waitFor();
