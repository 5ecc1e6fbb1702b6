import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import {
  accountTab,
  alert,
  answerAlert,
  greeting,
  openSettings,
  openSignIn,
  signInByPassword,
  signOut,
} from '../login/sign-in';
import { askAsMember } from '../support/address-form';
import { restart } from '../support/app-life';
import { loseAnswers, setClock } from '../support/backend';
import { backArrow, button } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';

const member = 'mei@example.com';
const profile = (page: Page) => page.getByTestId('MyAccountDetail');
const field = (page: Page, name: string) => profile(page).getByRole('textbox', { name });
const wantsMail = (page: Page) =>
  profile(page).getByRole('radiogroup', { name: 'Offers by email' }).getByRole('radio', { name: 'Yes' });
const update = (page: Page) => button(profile(page), 'Update').click();
const openProfile = (page: Page) => page.getByTestId('setting-my_account_setting_myaccountdetail').click();
const pixel = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==';

journey(
  'name, email address, offers and photo are changed after rejections, and stay changed',
  { market: 'my', member, hasFailures: true },
  async (page, shop) => {
    await openSettings(page);
    await openProfile(page);
    assert.equal(await field(page, 'Member card number').inputValue(), '993200001001');
    await field(page, 'First name').fill('May');
    await field(page, 'Email').fill('arun@example.com');
    await wantsMail(page).click();
    await update(page);
    await field(page, 'Email').and(page.locator('[aria-invalid=true]')).waitFor();

    await button(page, 'Change photo').click();
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose a photo').click();
    await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.from(pixel, 'base64') });
    await profile(page).locator('img[src^="data:image/png"]').waitFor();

    await field(page, 'Email').fill('may@example.com');
    // On another device. Saving this page must not bring the old name back.
    await askAsMember(shop, member, 'tvymy/users/current', 'PATCH', { lastName: 'Lim' });
    await shop.fail({ match: 'PUT */submit*', lose: 'closed', times: 1 });
    await update(page);
    await answerAlert(page, 'Your details have been saved');
    await backArrow(page).click();
    await greeting(page, 'May Lim').waitFor();

    await signOut(page);
    await openSignIn(page);
    await signInByPassword(page, 'may@example.com');
    await greeting(page, 'May Lim').waitFor();
    await restart(page, 'state.user.userProfile.tvymy');
    await accountTab(page).click();
    await page.getByTestId('Account').locator('img[src^="data:image/png"]').click();
    assert.ok(await wantsMail(page).isChecked());
    assert.equal(await field(page, 'Email').inputValue(), 'may@example.com');
  },
);

journey(
  'a new mobile number is confirmed after a wrong, an expired, a resent and an unanswered code',
  { member, hasFailures: true },
  async (page, shop) => {
    const boxes = profile(page).locator('input');
    const refusal = (text: RegExp) => profile(page).getByText(text).waitFor();
    await page.clock.install();
    await openSettings(page);
    await page.getByTestId('setting-ChangeMobile').click();
    await page.getByTestId('ChangeMobile').getByRole('textbox').fill('+852 9876-5432');
    await button(page, 'Update mobile').click();
    await profile(page).getByText('+852 98765432').waitFor();
    const first = await codeSentTo(shop, '98765432');
    await boxes.fill(first === '000000' ? '111111' : '000000');
    await refusal(/not right/);
    await setClock(shop, Date.now() + 11 * 60_000);
    await boxes.fill(first);
    await refusal(/expired|run out/);

    await backArrow(page).click();
    assert.equal(await field(page, 'Mobile number').inputValue(), '98765432');
    await update(page);
    await profile(page).getByText('+852 98765432').waitFor();
    await setClock(shop, Date.now() + 13 * 60_000);
    await page.clock.fastForward(62_000);
    await button(profile(page), /again|resend|new code/i).click();
    const resent = await codeSentTo(shop, '98765432', 3);
    await shop.fail({ match: 'PUT */submit*', lose: 'closed', times: 1 });
    await boxes.fill(resent);
    await answerAlert(page, 'Your details have been saved');

    await openProfile(page);
    assert.equal(await field(page, 'Mobile number').inputValue(), '98765432');
    // Nothing has changed, so the button only leaves.
    await update(page);
    await profile(page).waitFor({ state: 'detached' });
    assert.equal(await alert(page).count(), 0);
  },
);

journey('a new password opens the account', { market: 'sg', member, hasFailures: true }, async (page) => {
  const inputs = page.getByTestId('ChangePassword').locator('input');
  const password = 'Ab+c %41defg';
  await openSettings(page);
  await page.getByTestId('setting-ChangePassword').click();
  await inputs.nth(0).fill('Wrong1234');
  await inputs.nth(1).fill(password);
  await inputs.nth(2).fill('another');
  await button(page, 'Update password').click();
  await page.getByText('The two passwords are not the same.').waitFor();
  await inputs.nth(2).fill(password);
  await button(page, 'Update password').click();
  await answerAlert(page, 'Your current password is not right');
  await inputs.nth(0).fill('Shopping1');
  const choose = async (next: string) => {
    for (const at of [1, 2]) await inputs.nth(at).fill(next);
  };
  // Another one is set before, but nobody hears of it.
  await choose('Another1234');
  await loseAnswers(page, '**/password/change*');
  await button(page, 'Update password').click();
  await answerAlert(page, 'The connection was lost');
  await page.unroute('**/password/change*');
  await choose(password);
  await inputs.nth(0).fill('Wrong1234');
  await button(page, 'Update password').click();
  await answerAlert(page, 'Your current password is not right');
  await inputs.nth(0).fill('Shopping1');
  await button(page, 'Update password').click();
  await answerAlert(page, 'Password changed');

  await backArrow(page).click();
  await signOut(page);
  await openSignIn(page);
  await signInByPassword(page, member, password);
  await greeting(page, 'Mei Lam').waitFor();
});
