import assert from 'node:assert/strict';
import { button, chosenTab } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo, linkSentTo } from '../support/outbox';
import {
  choosePassword,
  chooseWay,
  codeField,
  dismiss,
  enterMobile,
  field,
  mei,
  press,
  pressTwice,
  sentTo,
  signIn,
  signInAnew,
} from './recovery';

const start = { link: 'LOGIN', hasFailures: true };

journey('a mailed code leads to a new password, after a wrong code and the old password', start, async (page, shop) => {
  await chooseWay(page, 'By email');
  await field(page, /^Email/).fill(mei.email);
  await pressTwice(page, 'Continue');
  const code = await codeSentTo(shop, mei.email);
  await page.getByRole('dialog').getByText(mei.email).waitFor();
  assert.equal((await sentTo(shop, '/otp')).length, 1);

  await codeField(page).fill(code === '000000' ? '111111' : '000000');
  await page.getByRole('alert').getByText('This code is not right').waitFor();
  // Pasted, without deleting the wrong one first.
  await page.keyboard.insertText(code);
  await choosePassword(page, 'Shopping1');
  await dismiss(page, 'other than your current one');
  await choosePassword(page);
  await signInAnew(page, shop);
  assert.equal((await sentTo(shop, 'forgetPwdByEmailForm_m/submit')).length, 2);
});

journey(
  'a code by text message leads to a new password after a lost connection and a second code',
  start,
  async (page, shop) => {
    await page.clock.install();
    await chooseWay(page, 'By text message');
    await enterMobile(page, true);
    await shop.fail({ match: 'POST */otp*', drop: true });
    await press(page, 'Continue');
    await dismiss(page, /went wrong/);
    await shop.fail();
    await press(page, 'Continue');
    await page.getByRole('dialog').getByRole('timer').waitFor();

    const now = new Date(Date.now() + 61_000).toISOString();
    await fetch(`${shop.url}/__control/clock`, { method: 'POST', body: JSON.stringify({ now }) });
    await page.clock.fastForward(61_000);
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /again|resend|new code/i })
      .click();
    const code = await codeSentTo(shop, mei.mobile, 2);
    await page.getByRole('dialog').getByRole('timer').waitFor();

    await shop.fail({ match: 'POST */steps/otp/validate*', drop: true });
    await codeField(page).fill(code);
    await dismiss(page, /went wrong/);
    await shop.fail();
    await press(page, 'Check the code again');
    await choosePassword(page);
    await signInAnew(page, shop);
  },
);

journey(
  'member details lead to a new password and then to the bag, and a sheet that was closed opens again',
  { ...start, link: 'LOGIN/Cart' },
  async (page, shop) => {
    await chooseWay(page, 'With my member details');
    await field(page, 'Member number').fill(mei.memberNumber);
    await field(page, 'Last name').fill('Lam');
    await enterMobile(page, true);
    await press(page, 'Continue');
    await button(page.getByRole('dialog'), 'Close').click();
    await press(page, 'Continue');
    await codeField(page).fill(await codeSentTo(shop, mei.mobile));
    await choosePassword(page);
    await signInAnew(page, shop, chosenTab(page, 'My bag'));
  },
);

journey('a reset link ends on the loyalty login', start, async (page, shop) => {
  const request = { method: 'POST', body: JSON.stringify({ data: mei.email }) };
  const headers = { 'Content-Type': 'application/json' };
  await fetch(`${shop.url}/api/v2/tvyhk/forgottenpasswordtokens/email`, { ...request, headers });
  await page.goto(await linkSentTo(shop, mei.email));
  await choosePassword(page);
  await page.getByTestId('Login_HK').waitFor();
  await signInAnew(page, shop);
});

journey('an account that must be upgraded is sent there, and gets no code', start, async (page, shop) => {
  // Somebody else has begun a form here.
  await signIn(page, 'verify@example.com');
  await page.getByTestId('QX1_BIND_CARD_PWD_VERIFY').waitFor();
  await page.goBack();
  await chooseWay(page, 'By email');
  await field(page, /^Email/).fill('upgrade@example.com');
  await press(page, 'Continue');
  await page.getByTestId('QX1_FORCE_UPGRADE').waitFor();
  assert.deepEqual(await sentTo(shop, '/otp'), []);
  assert.equal(await page.getByRole('alertdialog').count(), 0);
  assert.equal(await page.getByTestId('QX1_FORCE_UPGRADE').getByText('@example.com').count(), 0);
});
