import assert from 'node:assert/strict';
import { openScreen } from '../support/app-life';
import { button, chosenTab } from '../support/find';
import { journey } from '../support/journey';
import { until } from '../support/wait';
import {
  accountTab,
  alert,
  answerAlert,
  greeting,
  openLogin,
  openSettings,
  openSignIn,
  PASSWORD,
  requestLog,
  signInByPassword,
  signOut,
  signOutButton,
  submitPassword,
  traces,
} from './sign-in';

const mei = 'mei@example.com';
const inMalaysia = { market: 'my', link: 'ACCOUNT' } as const;

for (const market of ['tw', 'sg', 'my', 'th', 'ph', 'id', 'vn'] as const) {
  journey(`a member signs in and out in ${market}`, { market, link: 'ACCOUNT' }, async (page) => {
    await openSignIn(page);
    await signInByPassword(page, mei);
    await greeting(page, 'Mei Lam').waitFor();
    await signOut(page);
  });
}

journey(
  'wrong passwords are counted down to a lock, and a lost connection or a busy server does not count as one',
  { market: 'my', link: 'LOGIN', hasFailures: true },
  async (page, shop) => {
    const tries = [
      ['', '', 'Please enter your email address'],
      [mei, '', 'Please enter your password'],
      ['m', PASSWORD, 'it is not complete'],
      ['disabled@example.com', PASSWORD, 'This account is locked'],
      [mei, 'wrong 1', 'This sign-in name or password is not right'],
      [mei, 'wrong 2', 'This sign-in name or password is not right'],
      [mei, 'wrong 3', 'before the account is locked: 2.'],
      [mei, 'wrong 4', 'before the account is locked: 1.'],
      [mei, 'wrong 5', 'try again in 30 minutes'],
      [mei, PASSWORD, 'try again in 30 minutes'],
    ] as const;
    for (const [name, password, message] of tries) {
      await submitPassword(page, name, password);
      await answerAlert(page, message);
    }
    for (const fault of [{ drop: true }, { status: 429 }]) {
      await shop.fail({ match: 'POST */oauth/token', ...fault });
      await submitPassword(page, 'dewi@example.com');
      await answerAlert(page, 'Something went wrong');
    }
    await shop.fail();
    await submitPassword(page, 'dewi@example.com');
    await chosenTab(page, 'Home').waitFor();
    await accountTab(page).click();
    await greeting(page, 'Dewi Putri').waitFor();
  },
);

journey(
  'a lost card, or a member who cannot be loaded, leaves the shopper a guest',
  { ...inMalaysia, hasFailures: true },
  async (page, shop) => {
    await openSignIn(page);
    await signInByPassword(page, 'lost@example.com');
    await answerAlert(page, 'This card was reported lost');
    await shop.fail({ match: 'GET */users/current', status: 400, body: {} });
    await submitPassword(page, mei);
    await answerAlert(page, 'Something went wrong');
    await button(page, 'Back').last().click();
    await button(page.getByTestId('Account'), 'Sign in').waitFor();
  },
);

journey(
  'a password with symbols and spaces works, and neither it nor a token is stored anywhere',
  inMalaysia,
  async (page, shop) => {
    await openSignIn(page);
    await signInByPassword(page, 'symbols@example.com', ' Zebra9 & a+b=%41 ');
    await greeting(page, 'Ines Low').waitFor();
    await until(async () => (await traces(page)).includes('refresh_token_iv'));

    const tokens = (await shop.requests()).flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
    assert.ok(tokens.length > 1);
    const left = (await traces(page)) + (await requestLog(page));
    assert.match(left, /Api : .*users\/current/);
    for (const secret of ['Zebra9', ...tokens]) assert.ok(!left.includes(secret), `${secret} was left behind`);
  },
);

journey('the next member sees no data of the last', { ...inMalaysia, member: mei }, async (page) => {
  await greeting(page, 'Mei Lam').waitFor();
  await until(async () => (await traces(page)).includes('61234500'));
  await signOut(page);
  await openSignIn(page);
  await openLogin(page);
  assert.equal(await page.locator('[autocomplete=username]').inputValue(), '');
  await submitPassword(page, 'dewi@example.com');
  await greeting(page, 'Dewi Putri').waitFor();
  assert.doesNotMatch(await page.content(), /Mei\b/);
  const stored = (): Promise<string> =>
    page.evaluate(`new Promise((resolve) => {
      indexedDB.open('keyval-store').onsuccess = ({ target }) => {
        target.result.transaction('keyval').objectStore('keyval').get('root').onsuccess = ({ target }) => resolve(target.result);
      };
    })`);
  await until(async () => (await stored()).includes('Dewi'));
  assert.doesNotMatch(await stored(), /Mei Lam|"Mei\\?"|61234500/);
});

journey(
  'a failed sign-out shows an error, and a retry works',
  { ...inMalaysia, member: mei, hasFailures: true },
  async (page, shop) => {
    await greeting(page, 'Mei Lam').waitFor();
    await shop.fail({ match: 'POST */oauth/token', status: 400, body: {}, times: 1 });
    await openSettings(page);
    await signOutButton(page).click();
    await answerAlert(page, 'We could not sign you out');
    await signOutButton(page).click();
    await chosenTab(page, 'Home').waitFor();
  },
);

journey(
  'in Singapore a member stays signed in after a reload, and longer only on request',
  { market: 'sg', link: 'ACCOUNT' },
  async (page, shop) => {
    await openSignIn(page);
    await openLogin(page);
    await submitPassword(page, mei);
    await greeting(page, 'Mei Lam').waitFor();
    await until(async () => (await traces(page)).includes('access_token'));
    await page.reload();
    await greeting(page, 'Mei Lam').waitFor();

    // Like in another tab.
    await page.addInitScript('sessionStorage.clear()');
    await page.reload();
    await openSignIn(page);
    await openLogin(page);
    await page.getByRole('checkbox', { name: 'Stay signed in', checked: false }).click();
    await submitPassword(page, mei);
    await greeting(page, 'Mei Lam').waitFor();
    await until(async () => /rememberMe\\*":true/.test(await traces(page)));
    await page.goto(`${shop.url}/tvysg/ACCOUNT`);
    await greeting(page, 'Mei Lam').waitFor();
  },
);

journey(
  'a member without "stay signed in" whose session ends during a visit gets a message, and no page shows their data',
  { ...inMalaysia, hasFailures: true },
  async (page, shop) => {
    await openSignIn(page);
    await openLogin(page);
    await page.getByRole('checkbox', { name: 'Stay signed in', checked: true }).click();
    await submitPassword(page, mei);
    await greeting(page, 'Mei Lam').waitFor();
    await shop.fail({ match: 'GET */users/current/addresses*', status: 401, body: {} });
    await openScreen(page, 'AddressPage');
    await alert(page).getByText('Please sign in again.').waitFor();
    await until(async () => !/Mei Lam|61234500/.test(await page.content()));
    await answerAlert(page, 'Please sign in again.');
    await chosenTab(page, 'Home').waitFor();
  },
);

journey('a member without a mobile number is asked for it, and can decline', inMalaysia, async (page) => {
  await openSignIn(page);
  await signInByPassword(page, 'mobile@example.com');
  await button(page.getByTestId('UpdateMobile'), 'Close').click();
  await greeting(page, 'Rosa Cruz').waitFor();
});
