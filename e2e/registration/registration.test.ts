import assert from 'node:assert/strict';
import {
  accountTab,
  alert,
  answerAlert,
  greeting,
  registers,
  setDoubles,
  submitPassword,
  traces,
} from '../login/sign-in';
import { paths, setClock } from '../support/backend';
import { button, heading, tiles } from '../support/find';
import { journey } from '../support/journey';
import { codeSentTo } from '../support/outbox';
import { becomes } from '../support/wait';
import {
  codeBoxes,
  fillDetails,
  giveCard,
  giveMobile,
  input,
  isCardMember,
  loseAnswer,
  NEW_PASSWORD,
  pressMain,
  verifyMobile,
} from './sign-up';

journey(
  'a guest registers after a wrong code, an address in use and an expired code, and keeps bag and page',
  { market: 'ph', link: 'SEARCH/::code:400080', hasFailures: true },
  async (page, shop) => {
    const [mobile, tile] = ['9171234567', tiles(page).last()];
    const badge = () => page.getByTestId('buttonMyBag').last().innerText();
    await button(tile, /^Add to bag/).click();
    await becomes(badge, '1');
    await button(tile, /^Add to wish list/).click();
    await registers(page).getByTestId('buttonSignUp').click();
    await page.getByTestId('joinnow_no_text').click();
    await giveMobile(page, mobile);
    const code = await codeSentTo(shop, mobile);
    await codeBoxes(page).fill(code === '000000' ? '111111' : '000000');
    await becomes(() => codeBoxes(page).inputValue(), '');
    await codeBoxes(page).fill(code);

    await fillDetails(page, 'mei@example.com');
    await pressMain(page, 'SignUp');
    await page.getByText('There is an account with this email address already.').waitFor();
    await input(page, 'SignUp', 'email').fill('lin+shop@example.com');
    await setClock(shop, Date.now() + 11 * 60_000);
    await pressMain(page, 'SignUp');
    await button(alert(page), 'OK').click();
    await page.getByTestId('SignUp').waitFor({ state: 'detached' });
    await button(page.getByTestId('VerifyOtp'), 'Back').click();
    await pressMain(page, 'VerifyMobile');
    await codeBoxes(page).fill(await codeSentTo(shop, mobile, 2));
    await becomes(() => input(page, 'SignUp', 'email').inputValue(), 'lin+shop@example.com');
    await pressMain(page, 'SignUp');

    await page.getByText('Your online account is ready.').waitFor();
    await pressMain(page, 'ThankYou');
    await page.getByText('Added to your wish list').waitFor();
    await becomes(badge, '1');
    assert.equal((await paths(shop)).filter((path) => path.includes('/users/registration')).length, 2);
    assert.ok(!(await traces(page)).includes(NEW_PASSWORD));
  },
);

journey(
  'a card from a store is activated, and its holder selects their interests, whose tags have not loaded',
  { market: 'id', language: 'en-ID', link: 'REGI', hasFailures: true, faults: [{ match: '*/tags/*', status: 500 }] },
  async (page, shop) => {
    const card = input(page, 'SignUpWithMemberCard', 'memberCardNum');
    async function backToMobile(from: 'SignUp' | 'SignUpWithMemberCard'): Promise<void> {
      await button(page.getByTestId(from), 'Back').click();
      await button(page.getByTestId('VerifyOtp'), 'Back').click();
      await codeBoxes(page).waitFor({ state: 'detached' });
    }
    await page.getByRole('checkbox', { name: 'I have a member card already' }).click();
    // The store knows whose number this is, and so the card.
    await verifyMobile(page, shop, '8125550002');
    await backToMobile('SignUp');
    await verifyMobile(page, shop, '81234567890');
    await becomes(() => card.inputValue(), '');
    await giveCard(page, '993300000001', '000000');
    await page.getByText('The card number or its password is not right.').waitFor();
    await backToMobile('SignUpWithMemberCard');
    await verifyMobile(page, shop, '81234567890');
    await becomes(() => card.inputValue(), '993300000001');
    await giveCard(page, '993300000001', '246810');
    await fillDetails(page);
    await pressMain(page, 'SignUp');
    const sheet = page.getByRole('dialog');
    await button(sheet, 'Next').click();
    await answerAlert(page, 'Please choose one topic.');
    await sheet.getByRole('radio').first().click();
    await button(sheet, 'Next').click();
    await sheet.getByRole('checkbox').first().click();
    await button(sheet, 'Done').click();
    await sheet.waitFor({ state: 'detached' });
    await isCardMember(page);
  },
);

journey(
  'in Vietnam a number is enough, and a lost response opens no second account',
  { market: 'vn', language: 'en-VN', link: 'REGI', hasFailures: true },
  async (page, shop) => {
    await verifyMobile(page, shop, '912345678');
    await fillDetails(page, '');
    await loseAnswer(page, /users\/registration/);
    await pressMain(page, 'SignUp');
    await pressMain(page, 'ThankYou');
    await page.getByTestId('ThankYou').waitFor({ state: 'detached' });
  },
);

journey(
  'a lost connection at every step loses nothing',
  { market: 'my', link: 'REGI', hasFailures: true },
  async (page, shop) => {
    const mobile = '123456789';
    const cut = (path: RegExp) => page.route(path, (route) => route.abort(), { times: 1 });
    const dismiss = () => button(alert(page), 'OK').click();
    await cut(/validate/);
    await giveMobile(page, mobile);
    await dismiss();
    await pressMain(page, 'VerifyMobile');
    await codeBoxes(page).waitFor();
    await cut(/validate/);
    await codeBoxes(page).fill(await codeSentTo(shop, mobile));
    await dismiss();
    await button(page.getByTestId('VerifyOtp'), /again/).click();

    await fillDetails(page);
    await page.context().setOffline(true);
    await heading(page, 'No connection').waitFor();
    await page.context().setOffline(false);
    await cut(/validate/);
    await pressMain(page, 'SignUp');
    await dismiss();
    // The form is sent again by itself. The account opens, and only its sign-in fails.
    await page.route(/submit/, (route) => cut(/oauth\/token/).then(() => route.continue()), { times: 1 });
    await cut(/submit/);
    await pressMain(page, 'SignUp');
    await dismiss();
    await page.getByTestId('Login').waitFor();
    await submitPassword(page, 'lin@example.com', NEW_PASSWORD);
    await accountTab(page).click();
    await greeting(page, 'Lin Ho').waitFor();
  },
);

journey(
  'one code too many leaves a newcomer on the page, where the last one still counts',
  { market: 'my', link: 'REGI', hasFailures: true },
  async (page, shop) => {
    await page.clock.install();
    await giveMobile(page, '123456789');
    const code = await codeSentTo(shop, '123456789');
    await codeBoxes(page).waitFor();
    await page.clock.fastForward(62_000);
    await shop.fail({ match: 'POST */otp*', status: 400, body: { errors: [{ msgCode: 'E130020' }] } });
    await button(page.getByTestId('VerifyOtp'), /resend|new code|again/i).click();
    await answerAlert(page, 'too many codes');
    await shop.fail();
    await codeBoxes(page).fill(code);
    await page.getByTestId('SignUp').waitFor();
  },
);

journey('in Taiwan the card comes before the number', { market: 'tw', link: 'REGI' }, async (page, shop) => {
  await page.getByTestId('joinnow_yes_text').click();
  await giveCard(page, '993300000002', '135791');
  await verifyMobile(page, shop, '912345678');
  await becomes(() => input(page, 'SignUp', 'firstName').inputValue(), 'Hana');
  await fillDetails(page);
  await pressMain(page, 'SignUp');
  await page.getByText('您已成為持卡會員。').waitFor();
});

journey(
  'a Facebook account without an address registers with a typed one',
  { market: 'my', link: 'REGI' },
  async (page) => {
    await setDoubles(page, { facebook: 'facebook-somebody' });
    await button(page, 'Continue with Facebook').click();
    await page.getByTestId('RegisterFB').locator('input').fill('somebody@example.com');
    await button(page, 'Next').click();
    await page.getByTestId('RegisterFB').waitFor({ state: 'detached' });
    await page.getByTestId('viewMainTabMyAccBtn').waitFor();
  },
);

journey(
  'a returning member is asked for their interests on the home page',
  { market: 'id', language: 'en-ID', member: 'away@example.com' },
  async (page, shop) => {
    const sheet = page.getByRole('dialog', { name: 'Welcome back!' });
    await sheet.getByRole('radio', { name: /^skin/i }).click();
    await button(sheet, 'Next').click();
    await sheet.getByRole('checkbox').first().click();
    await button(sheet, 'Done').click();
    await sheet.waitFor({ state: 'detached' });
    assert.ok((await paths(shop)).some((path) => /preference/i.test(path)));
  },
);
