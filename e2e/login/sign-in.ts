import type { Page } from 'playwright-core';
import type { SignInDoubles } from '@/platform/sign-in-doubles';
import { openScreen } from '../support/app-life';
import { button } from '../support/find';

// The steps of signing in and out. They use test ids, so they work in every language.

export const PASSWORD = 'Shopping1';

export const accountTab = (page: Page) => page.getByTestId('viewMainTabMyAccBtn');
/** The greeting of this member on the account tab. */
export const greeting = (page: Page, name: string) =>
  page.getByTestId('Account').getByRole('heading').filter({ hasText: name });
export const signOutButton = (page: Page) => page.getByTestId('btnLogout');
export const registers = (page: Page) => page.getByTestId('Registers');
export const alert = (page: Page) => page.getByRole('alertdialog');

/** Waits for an alert with this text, and presses one of its buttons. */
export async function answerAlert(page: Page, text: string | RegExp, choice = 'OK'): Promise<void> {
  await button(alert(page).filter({ hasText: text }), choice).click();
}

/** Opens the page that offers to sign in and up, from the account tab. */
export async function openSignIn(page: Page): Promise<void> {
  await accountTab(page).click();
  await page.getByTestId('Account').getByTestId('buttonLogin').click();
  await registers(page).waitFor();
}

/** From that page on to the market's page for the password. */
export const openLogin = (page: Page) => registers(page).getByTestId('buttonLogin').click();

/** Fills in and sends the page `Login`. */
export async function submitPassword(page: Page, name: string, password = PASSWORD): Promise<void> {
  const login = page.getByTestId('Login');
  await login.locator('[autocomplete=username]').fill(name);
  await login.locator('[autocomplete=current-password]').fill(password);
  await login.getByTestId('buttonLogin').click();
}

/** From the page that a guest is sent to, in every market but Hong Kong. */
export async function signInByPassword(page: Page, name: string, password = PASSWORD): Promise<void> {
  await openLogin(page);
  await submitPassword(page, name, password);
}

/** From any tab. */
export async function openSettings(page: Page): Promise<void> {
  await accountTab(page).click();
  await page.getByTestId('setting').click();
}

/** Ends on a guest's home page. */
export async function signOut(page: Page): Promise<void> {
  await openSettings(page);
  await signOutButton(page).click();
  await page.getByTestId('yellowBarLoginBtn').waitFor({ state: 'attached' });
  // The home below may be a guest's before it shows.
  await page.getByTestId('viewMainTabHomeBtn').waitFor();
}

/**
 * The results of face and fingerprint recognition and of social networks. The app detects a sensor when it starts:
 * reload for that.
 */
export async function setDoubles(page: Page, doubles: SignInDoubles): Promise<void> {
  const script = `window.signInDoubles = ${JSON.stringify(doubles)}`;
  await page.addInitScript(script);
  await page.evaluate(script);
}

/** All that the browser has stored, what was sent to vendors, and the address bar, as one text. */
export const traces = (page: Page): Promise<string> =>
  page.evaluate(`new Promise((resolve) => {
    indexedDB.open('keyval-store').onsuccess = ({ target }) => {
      target.result.transaction('keyval').objectStore('keyval').getAll().onsuccess = ({ target }) =>
        resolve(JSON.stringify([target.result, { ...localStorage }, { ...sessionStorage }, vendorRecord.of(), location.href, history.state]));
    };
  })`);

/** Every entry of the debug view's request log, with its headers and its response. */
export async function requestLog(page: Page): Promise<string> {
  await openScreen(page, 'DebugView');
  const rows = page.getByRole('button', { name: /^(get|post|put|patch|delete)\b/i });
  await rows.first().waitFor();
  let text = '';
  for (const row of await rows.all()) {
    await row.dispatchEvent('click');
    await row.and(page.locator('[aria-current]')).waitFor();
    text += await page.locator('body').innerText();
  }
  return text;
}
