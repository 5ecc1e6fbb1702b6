import assert from 'node:assert/strict';
import { openScreen } from '../support/app-life';
import { answer } from '../support/backend';
import { button } from '../support/find';
import { beforeTheApp, journey } from '../support/journey';
import { codeSentTo, linkSentTo } from '../support/outbox';
import { until } from '../support/wait';
import {
  choosePassword,
  chooseWay,
  codeField,
  dismiss,
  enterMobile,
  field,
  mei,
  newPassword,
  press,
  pressTwice,
  sentTo,
  signIn,
  signInAnew,
} from './recovery';
import { accountTab, greeting, traces } from './sign-in';

/** A pop-up would cover the tabs. */
const noAds = answer('GET /advertisement/list', []);
const start = { market: 'sg', link: 'LOGIN', hasFailures: true } as const;

journey('a mailed link sets a new password, once', start, async (page, shop) => {
  await chooseWay(page, 'By email');
  await page.getByText('Enter the email address of your account.').waitFor();
  await press(page, 'Continue');
  await dismiss(page, 'Please fill in all fields.');
  // Phones' keyboards add the blank.
  await field(page, 'Email').fill(`${mei.email} `);
  await pressTwice(page, 'Continue');
  await dismiss(page, 'Check your email');
  await button(page, 'Sign in').waitFor();
  assert.equal((await sentTo(shop, 'ByEmailForm/submit')).length, 1);

  const link = await linkSentTo(shop, mei.email);
  await page.goto(link);
  await field(page, 'Password again').waitFor();
  assert.ok(!page.url().includes('token'));
  await choosePassword(page);
  await signInAnew(page, shop);

  await page.goto(link);
  await choosePassword(page, 'Another123');
  await dismiss(page, 'This link has expired');
  await button(page, 'Back').last().click();
  await page.getByRole('radio', { name: 'By email' }).waitFor();
});

for (const [market, other, name] of [
  ['sg', 'hk', 'Hong Kong'],
  ['hk', 'my', 'Malaysia'],
] as const) {
  journey(
    `a link of another market sets the password there, and says so (${other} in ${market})`,
    { market, path: beforeTheApp, faults: [noAds] },
    async (page, shop) => {
      await fetch(`${shop.url}/api/v2/tvy${other}/forgottenpasswordtokens/email`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ data: mei.email }),
      });
      await page.goto(await linkSentTo(shop, mei.email));
      await choosePassword(page);
      await dismiss(page, `your account in ${name}`);
      const forms = (await shop.requests()).filter(({ path }) => path.includes('/forms/mobileResetPasswordForm'));
      assert.ok(forms.length > 1 && forms.every(({ path }) => path.startsWith(`/api/v2/tvy${other}/`)));
      await accountTab(page).waitFor();
    },
  );
}

journey(
  'who signs in after a mailed link, on a device where somebody else is signed in, gets their own account',
  { market: 'my', path: beforeTheApp, member: 'arun@example.com', faults: [noAds] },
  async (page, shop) => {
    await fetch(`${shop.url}/api/v2/tvymy/forms/mobileForgottenPasswordByEmailForm/submit`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ email: mei.email }),
    });
    await page.goto(await linkSentTo(shop, mei.email));
    await choosePassword(page);
    await dismiss(page, 'Password changed');
    await page.getByTestId(/^Login/).waitFor();
    // Who turns back stays signed in.
    await page.goBack();
    await accountTab(page).click();
    await greeting(page, 'Arun Chai').waitFor();
    await openScreen(page, 'Login');
    await signIn(page, mei.email, newPassword);
    await greeting(page, 'Mei Lam').waitFor();
    assert.equal(await page.getByText('Arun').count(), 0);
  },
);

journey(
  'who sets a new password by their own link while signed in stays on the sign-in page',
  { market: 'hk', path: beforeTheApp, member: mei.email, faults: [noAds], hasFailures: true },
  async (page, shop) => {
    await fetch(`${shop.url}/api/v2/tvyhk/forgottenpasswordtokens/email`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ data: mei.email }),
    });
    await page.goto(await linkSentTo(shop, mei.email));
    await choosePassword(page);
    await dismiss(page, 'Password changed');
    // The home page below has asked for the member's data with the old sign-in.
    await until(async () => !(await traces(page)).includes('refresh_token_iv'));
    await signIn(page, mei.email, newPassword);
    await accountTab(page).click();
    await greeting(page, 'Mei Lam').waitFor();
  },
);

journey(
  'a code by text message sets a new password after a wrong code and a lost connection',
  start,
  async (page, shop) => {
    await chooseWay(page, 'By text message');
    await enterMobile(page, false);
    await pressTwice(page, 'Continue');
    const code = await codeSentTo(shop, mei.mobile);
    await page.getByText('You can ask for a code up to 5 times.').waitFor();
    await page.getByRole('timer').waitFor();
    assert.equal((await sentTo(shop, 'steps/mobile/validate')).length, 1);

    await codeField(page).fill(code === '000000' ? '111111' : '000000');
    await dismiss(page, 'This code is not right');
    await shop.fail({ match: 'POST */steps/otp/validate*', drop: true });
    await codeField(page).fill(code);
    await dismiss(page, /went wrong/);
    await shop.fail();
    await press(page, 'Check the code again');
    await choosePassword(page);
    await signInAnew(page, shop);
  },
);

journey('going back from the code leads to the number again', start, async (page) => {
  await chooseWay(page, 'By text message');
  await enterMobile(page, false);
  await press(page, 'Continue');
  await page.getByText('You can ask for a code up to 5 times.').waitFor();
  await page.goBack();
  assert.equal(await field(page, /^Mobile number/).inputValue(), mei.mobile);
});

journey('member details and a code set a new password', start, async (page, shop) => {
  await chooseWay(page, 'With my member details');
  await field(page, 'Member number').fill(mei.memberNumber);
  await field(page, 'Last name').fill('Chan');
  await enterMobile(page, false);
  await shop.fail({ match: 'POST */otp*', drop: true });
  await press(page, 'Get code');
  await dismiss(page, 'Something went wrong');
  await shop.fail();
  await press(page, 'Get code');
  await page.getByText(/^[A-Z]{3}-$/).waitFor();
  await codeField(page).fill(await codeSentTo(shop, mei.mobile));
  await press(page, 'Continue');
  await dismiss(page, 'We have no account with these details');
  await field(page, 'Last name').fill('Lam');
  await press(page, 'Continue');
  await choosePassword(page);
  await signInAnew(page, shop);
});

journey('a refused number is not sent another request, and another number gets its code', start, async (page, shop) => {
  await chooseWay(page, 'With my member details');
  await enterMobile(page, false);
  await shop.fail({ match: 'POST */otp*', status: 400, body: { errors: [{ msgCode: 'E130020' }] } });
  for (const _ of [1, 2]) {
    await press(page, 'Get code');
    await dismiss(page, 'too many codes');
  }
  assert.equal((await sentTo(shop, '/otp')).length, 1);
  await shop.fail();
  await field(page, /^Mobile number/).fill('61234501');
  await press(page, 'Get code');
  await codeSentTo(shop, '61234501');
});

for (const [forgetType, values, to] of [
  [1, { 'Email\\*': mei.email }, mei.email],
  [2, { 'Member number': mei.memberNumber, 'Mobile number': mei.mobile }, mei.email],
  [4, { 'Mobile number': mei.mobile }, mei.mobile],
] as const) {
  journey(`the page without a form asks for a link too, by way ${forgetType}`, start, async (page, shop) => {
    await button(page, 'Sign in').waitFor();
    await openScreen(page, 'ResetPasswordMethod', { forgetType });
    for (const [label, value] of Object.entries(values)) await field(page, new RegExp(`^${label}$`)).fill(value);
    if (forgetType === 2) {
      await press(page, 'Date of birth');
      await page.getByRole('option', { name: '1990', exact: true }).click();
      await page.getByRole('option', { name: 'May' }).click();
      await press(page, 'Confirm');
    }
    await shop.fail({ match: 'POST */forgottenpasswordtokens*', drop: true });
    await press(page, 'Submit');
    await dismiss(page, 'Something went wrong');
    await shop.fail();
    await press(page, 'Submit');
    await dismiss(page, 'we have sent it a link');
    assert.match(await linkSentTo(shop, to), /RESETPASSWORD\?token=/);
  });
}
