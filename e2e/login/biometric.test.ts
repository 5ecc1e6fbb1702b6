import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { SignInDoubles } from '@/platform/sign-in-doubles';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import type { Shop } from '../support/shop';
import {
  answerAlert,
  greeting,
  openLogin,
  openSettings,
  openSignIn,
  setDoubles,
  signInByPassword,
  signOut,
  signOutButton,
  submitPassword,
} from './sign-in';

const start = { market: 'my', path: beforeTheApp, hasFailures: true } as const;
const SIGN_IN = 'POST */signinBiometrics';
const again = (page: Page) => button(page, 'Use face or fingerprint');

async function acceptOffer(page: Page, shop: Shop, biometry: SignInDoubles['biometry']): Promise<void> {
  await setDoubles(page, { biometry });
  await page.goto(`${shop.url}/tvymy/ACCOUNT`);
  await openSignIn(page);
  await signInByPassword(page, 'mei@example.com');
  await answerAlert(page, 'Sign in faster', 'Yes');
}

journey('a linked phone signs in automatically, until the backend rejects the link', start, async (page, shop) => {
  await acceptOffer(page, shop, 'recognised');
  await greeting(page, 'Mei Lam').waitFor();
  await signOut(page);
  await openSignIn(page);
  await openLogin(page);
  await greeting(page, 'Mei Lam').waitFor();
  await signOut(page);

  // An unknown fingerprint sends nothing.
  await setDoubles(page, { biometry: 'failed' });
  await openSignIn(page);
  await openLogin(page);
  await again(page).click();
  assert.equal((await shop.requests()).filter(({ path }) => path.endsWith('/signinBiometrics')).length, 1);

  await setDoubles(page, { biometry: 'recognised' });
  await shop.fail({ match: SIGN_IN, drop: true });
  await again(page).click();
  await answerAlert(page, 'Something went wrong');
  await shop.fail();
  await shop.fail({ match: SIGN_IN, status: 400, body: {} });
  await again(page).click();
  await answerAlert(page, 'Something went wrong');
  await again(page).waitFor({ state: 'detached' });
});

journey('a phone that two members share signs in the one who linked it last', start, async (page, shop) => {
  const ownSwitch = (checked: boolean) => page.getByRole('switch', { name: /fingerprint/, checked });
  await acceptOffer(page, shop, 'recognised');
  await greeting(page, 'Mei Lam').waitFor();
  await openSettings(page);
  await ownSwitch(true).waitFor();
  await signOutButton(page).click();

  // Arun closes the phone's prompt, which shows Mei's name.
  await setDoubles(page, { biometry: 'failed' });
  await openSignIn(page);
  await openLogin(page);
  await page.getByText('Sign in as Mei Lam').waitFor();
  await submitPassword(page, 'arun@example.com');
  await greeting(page, 'Arun').waitFor();
  await setDoubles(page, { biometry: 'recognised' });
  await openSettings(page);
  await ownSwitch(false).click();
  await answerAlert(page, 'signs in Mei Lam', 'Yes');
  await answerAlert(page, 'You can now sign in');
  await ownSwitch(true).waitFor();
  await signOutButton(page).click();

  await openSignIn(page);
  await openLogin(page);
  await greeting(page, 'Arun').waitFor();
});

journey('a fingerprint that is not recognised links nothing, and the sign-in continues', start, async (page, shop) => {
  await acceptOffer(page, shop, 'failed');
  await answerAlert(page, 'was not recognised');
  await greeting(page, 'Mei Lam').waitFor();
  assert.ok(!(await shop.requests()).some(({ path }) => path.includes('linkBiometrics')));
});
