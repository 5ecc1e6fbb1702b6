/*
 * Exercises the account functions against an in-memory shop whose clock the tests move by hand, so
 * expiry and lock times need no real waiting. Most tests call the functions directly with a
 * hand-made call and compare refusal codes through `outcome`; the last one goes through the HTTP
 * app. Codes are read back from the shop's outbox, as a person would read them from a message.
 */
import { createApp } from '../app';
import type { Call } from '../call';
import { memberWith } from '../forms/definitions/password-recovery';
import type { Refusal } from '../refusal';
import { markets } from '../shop/markets';
import { type Member, Shop } from '../state/shop';
import { authenticate, confirmPassword } from './credentials';
import { checkCode, redeemCode, sendCode } from './one-time-codes';
import { issueResetToken, resetPassword } from './password-reset';
import { profileOf } from './profile';
import { addAccount, openAccount } from './registration';
import { openSession } from './sessions';
import { giveCard } from './store-cards';

function openShop() {
  // The shop reads `now` through the closure at each call, so `wait` shifts its time at once, and
  // fractions of a minute work too.
  let now = Date.parse('2030-01-01');
  const shop = new Shop(() => new Date(now));
  const wait = (minutes: number) => {
    now += minutes * 60_000;
  };
  return { shop, wait, call: { shop, market: markets.tvyhk } as Call, mei: shop.members[0] as Member };
}

/** The refusal's code, or "ok". */
function outcome(attempt: () => unknown): string {
  try {
    attempt();
    return 'ok';
  } catch (refusal) {
    // An error without a `msgCode` gives undefined here, so an unexpected crash still fails the
    // comparison.
    return (refusal as Refusal).msgCode;
  }
}

describe('a one-time code', () => {
  const request = { action: 'REGISTRATION', type: 'SMS', target: '61110000' } as const;
  function sent() {
    const { shop, call, wait } = openShop();
    const { token } = sendCode(call, request);
    const typed = { token, target: request.target, passphrase: shop.outbox.letters[0]?.code };
    // `more` overrides single fields of the correct input. No action is passed, so this check
    // ignores the purpose.
    return { shop, call, wait, typed, check: (more = {}) => outcome(() => checkCode(call, { ...typed, ...more })) };
  }

  test('is valid for its target and purpose, until it is redeemed', () => {
    const { call, typed, check } = sent();
    expect([check(), check(), check({ target: '61110001' })]).toEqual(['ok', 'ok', 'E130022']);
    expect(outcome(() => checkCode(call, typed, 'MEMBER_UPGRADE'))).toBe('E130022');
    redeemCode(call, typed);
    // The missing passphrase matters: a redeemed code has none either, and `checkCode` must refuse
    // before it compares undefined with undefined.
    expect([check(), check({ passphrase: undefined })]).toEqual(['E130022', 'E130022']);
  });

  test('expires after ten minutes, or five wrong attempts', () => {
    const late = sent();
    // Exactly ten minutes already counts as expired, because the lifetime is compared with `>=`.
    late.wait(10);
    const guessed = sent();
    // The fifth wrong try still answers E130024. Only the next check meets the limit, and then
    // even the right code is refused.
    for (let tries = 0; tries < 5; tries++) expect(guessed.check({ passphrase: 'wrong' })).toBe('E130024');
    expect([late.check(), guessed.check()]).toEqual(['E130022', 'E130023']);
  });

  test('is sent once a minute and five times an hour', () => {
    const { shop, call, wait } = sent();
    wait(0.5);
    expect(sendCode(call, request)).toMatchObject({ sendCount: 1, smsTimespan: 30_000 });
    // Counted from the first code, these requests come at 1.5, 2.5, 3.5, 4.5, 5.5 and 65.5
    // minutes. The first four bring the count to five, the next is refused, and the last starts a
    // new hour. That makes 1 + 4 + 1 = 6 letters.
    const later = [1, 1, 1, 1, 1, 60].map((minutes) => {
      wait(minutes);
      return outcome(() => sendCode(call, request));
    });
    expect([later, shop.outbox.letters.length]).toEqual([['ok', 'ok', 'ok', 'ok', 'E130020', 'ok'], 6]);
  });
});

test('a lock ends after its time or by a reset, which works once and signs out every session', () => {
  const { shop, call, wait, mei } = openShop();
  const signIn = (password: string) => outcome(() => authenticate(call, mei.email, password));
  const lock = () => [1, 2, 3, 4, 5].map(() => signIn('wrong'));
  const stale = issueResetToken(call, mei);
  lock();
  // 31 minutes outlast both the lock and the older reset token, which last 30 each.
  wait(31);
  expect([signIn('Shopping1'), outcome(() => resetPassword(call, stale, 'Shopping2'))]).toEqual(['ok', 'E130007']);

  openSession(call, mei);
  lock();
  const token = issueResetToken(call, mei);
  // "weak" is refused before anything changes, so the same token still works for the second
  // password.
  const resets = ['weak', 'Shopping2', 'Shopping3'].map((password) =>
    outcome(() => resetPassword(call, token, password)),
  );
  // The new password signs in without a wait, since setting it clears the lock. `authenticate`
  // opens no session, so the size of 0 shows that the earlier one has ended.
  expect([resets, signIn('Shopping2'), shop.tokens.size]).toEqual([['E130002', 'ok', 'E130007'], 'ok', 0]);
});

test.each([
  [{}, 'ok'],
  [{ email: 'MEI@example.com' }, 'E150002'],
  [{ mobile: '61234500' }, 'E130005'],
  [{ email: 'nina' }, 'E130004'],
  [{ password: 'shopping' }, 'E130002'],
])('a new account with %j: %s', (more, expected) => {
  const person = { email: 'nina@example.com', password: 'Shopping1', firstName: 'Nina', lastName: 'Reyes', ...more };
  // Each row opens a shop of its own, so no account from one row can clash with the next.
  expect(outcome(() => openAccount(openShop().call, person))).toBe(expected);
});

test('the holder of a card from a store signs in and recovers with its number and with the account’s', () => {
  const { call, mei } = openShop();
  giveCard(mei, { number: '993300000001', password: '' });
  const details = { lastName: 'Lam', mobileNumber: mei.mobile, mobileNumberCountryCode: '852' };
  for (const memberNumber of ['993300000001', '993200001001']) {
    expect(authenticate(call, memberNumber, 'Shopping1')).toBe(mei);
    expect(memberWith(call, { ...details, memberNumber })).toBe(mei);
  }
});

test('who joined by a social network has no password that could be wrong', () => {
  const member = addAccount(openShop().call, { email: 'nina@example.com', firstName: 'Nina', lastName: 'Reyes' });
  // The missing password is tested before the comparison, hence E130008 and not E130001.
  expect(outcome(() => confirmPassword(member, 'Shopping1'))).toBe('E130008');
});

test.each([
  ['大文', '陳', '陳大文'],
  ['Mei', 'Lam', 'Mei Lam'],
])('%s %s is greeted as %s', (firstName, lastName, name) => {
  const { call, mei } = openShop();
  const member = { ...mei, firstName, lastName };
  // The language is English in both rows: the order of the names follows the script of the family
  // name.
  expect(profileOf({ ...call, language: 'en', text: String, member } as Call).name).toBe(name);
});

test('the outbox page shows a code, and escapes an address', async () => {
  const onLetter = jest.fn();
  const app = createApp({ onLetter });
  const body = JSON.stringify({ action: 'REGISTRATION', type: 'EMAIL', target: '<b>@example.com' });
  await app.request('/otp/request', { method: 'POST', body });
  const page = await (await app.request('/outbox')).text();
  // The code is random, so the page is compared with the letter that the callback received.
  expect(page).toContain(`<code>${onLetter.mock.calls[0][0].code}</code>`);
  expect(page).toContain('&lt;b&gt;@example.com');
});
