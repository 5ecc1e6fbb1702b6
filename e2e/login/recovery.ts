import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openScreen } from '../support/app-life';
import { button } from '../support/find';
import type { Shop } from '../support/shop';
import { until } from '../support/wait';
import { accountTab, alert, answerAlert, greeting, PASSWORD, traces } from './sign-in';

export const mei = { email: 'mei@example.com', mobile: '61234500', memberNumber: '993200001001' };
export const newPassword = 'New = p+ss%41';

/** Pages below the visible one keep their fields. */
export const field = (page: Page, label: string | RegExp) =>
  page.getByLabel(label).and(page.locator('input:visible')).last();
export const codeField = (page: Page) => field(page, /code/i);
export const press = (page: Page, name: string) => button(page, name).last().click();

/** Both presses happen before the app can render again. */
export const pressTwice = (page: Page, name: string) =>
  button(page, name)
    .last()
    .evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });

export async function dismiss(page: Page, text: string | RegExp): Promise<void> {
  await answerAlert(page, text);
  await alert(page).filter({ hasText: text }).waitFor({ state: 'hidden' });
}

/** From the sign-in page to the first form of a way. */
export async function chooseWay(page: Page, way: string): Promise<void> {
  await page.getByText('Forgot your password?').click();
  await page.getByRole('radio', { name: way }).click();
  await press(page, 'Continue');
}

/** Mei's number is one of Hong Kong. */
export async function enterMobile(page: Page, isInHongKong: boolean): Promise<void> {
  await field(page, /^Mobile number( \*)?$/).fill(mei.mobile);
  if (isInHongKong) return;
  await page.getByRole('button', { name: /Country code/ }).click();
  await page.getByRole('dialog').getByText('+852').click();
}

export async function choosePassword(page: Page, password = newPassword): Promise<void> {
  await field(page, 'Password again').fill(password);
  await field(page, /^Password( \*)?$/).fill(password);
  await pressTwice(page, 'Update password');
}

/** On the password page of any market. */
export async function signIn(page: Page, name: string, password = PASSWORD): Promise<void> {
  await field(page, /email/i).fill(name);
  await field(page, /^Password( \*)?$/).fill(password);
  await page
    .getByTestId(/^Login/)
    .getByTestId('buttonLogin')
    .click();
}

export const sentTo = async (shop: Shop, end: string) =>
  (await shop.requests()).filter(({ method, path }) => method === 'POST' && path.endsWith(end));

/** The request log as the debug view stores it, before anything is masked for display. */
async function requestLog(page: Page): Promise<string> {
  await openScreen(page, 'DebugView');
  const row = page.getByText('/forms/').first();
  const log = await row.evaluate((element) => {
    let part = Object.entries(element).find(([key]) => key.startsWith('__reactFiber'))?.[1];
    while (!part.memoizedProps?.children?.[0]?.props?.item) part = part.return;
    return JSON.stringify(part.memoizedProps.children.map(({ props }: { props: { item: object } }) => props.item));
  });
  await press(page, 'Back');
  return log;
}

/**
 * The end of every recovery: the new password signs in and leads to what the shopper wanted, and neither it nor a code or
 * token is stored anywhere.
 */
export async function signInAnew(page: Page, shop: Shop, wanted = accountTab(page)): Promise<void> {
  await dismiss(page, 'Password changed');
  await page.getByTestId(/^Login/).waitFor();
  const log = await requestLog(page);
  await signIn(page, mei.email, newPassword);
  await wanted.waitFor();
  await accountTab(page).click();
  await greeting(page, 'Mei Lam').waitFor();
  await until(async () => (await traces(page)).includes('refresh_token_iv'));

  const requests = await shop.requests();
  const bodies = JSON.stringify(requests.filter(({ path }) => path.includes('/forms/')).map(({ body }) => body));
  const proofs = [...bodies.matchAll(/"(?:token|passphrase)":"([^"]+)"/g)].map(([, secret = '']) => secret);
  assert.ok(proofs.length > 0);
  const urls = JSON.stringify(requests.map(({ path, query }) => [path, query]));
  for (const [place, text] of Object.entries({ log, urls, traces: await traces(page) })) {
    for (const secret of [newPassword, encodeURIComponent(newPassword), ...proofs]) {
      // Six digits may be part of a longer number.
      const isCode = /^\d+$/.test(secret);
      const isLeft = isCode ? new RegExp(`(?<![\\w.#])${secret}(?!\\w)`).test(text) : text.includes(secret);
      assert.ok(!isLeft, `${secret} is in the ${place}`);
    }
  }
}
