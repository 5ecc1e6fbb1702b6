/*
 * Checks that one mobile number is recognised however it is written, in every market and wherever
 * a number is taken: sign-in, forms, one-time codes, voucher transfers and addresses. The sample
 * spellings of each market drive the main test, which opens an account with the first spelling and
 * then uses each one in turn. The later tests cover the limits: equal digits under another
 * country's code, a number given up by its holder, and a code sent to a different number.
 */
import { marketSamples } from '@test/market-samples';
import { markets as appMarkets, type MarketCode } from '@/config/markets';
import { accountNameOf, mobileNumberOf, withLeadingZero } from '@/config/mobile-number';
import type { Call } from '../call';
import { addressCalls } from '../calls/addresses';
import { providerVoucherCalls } from '../calls/wallet/provider-vouchers';
import { validateStep } from '../forms/submit';
import type { Refusal } from '../refusal';
import { type MarketId, markets } from '../shop/markets';
import { Shop } from '../state/shop';
import { authenticate, findAccount } from './credentials';
import { checkCode, sendCode } from './one-time-codes';
import { changeProfile } from './profile';
import { openAccount } from './registration';
import { giveCard } from './store-cards';

/**
 * `Object.keys` is typed as plain strings, so the cast restores the market codes.
 */
const codes = Object.keys(appMarkets) as MarketCode[];
test.each(codes)('the sample numbers of %s follow its mobilePattern', (code) => {
  const { callingCode, mobilePattern } = appMarkets[code];
  const { mobileNumbers, address } = marketSamples[code];
  // A market without a `localMobile` repeats the number of the address here, which only checks it
  // twice.
  const ofAddresses = [address.mobileNumber, markets[`tvy${code}`].localMobile || address.mobileNumber];
  for (const typed of [...mobileNumbers, ...ofAddresses])
    expect(mobileNumberOf(typed, callingCode)).toMatch(mobilePattern);
});

/** The account is opened with the first of them. */
const spellingsIn = (id: MarketId) => marketSamples[id.slice(3) as MarketCode].mobileNumbers;
/**
 * One row for each pair of market and spelling, so a failing test names both.
 */
const rows = (Object.keys(markets) as MarketId[]).flatMap((id) => spellingsIn(id).map((typed) => [id, typed] as const));

/** The refusal's code, or the result. */
function outcome(attempt: () => unknown): unknown {
  // Successful results are passed through, because several tests look into the answer itself.
  try {
    return attempt();
  } catch (refusal) {
    return (refusal as Refusal).msgCode;
  }
}

function open(id: MarketId) {
  const market = markets[id];
  // The clock is the real one: nothing here waits, and the steps of a test lie well within a
  // code's minute and lifetime.
  const shop = new Shop(() => new Date());
  const headers = new Headers({ 'content-length': '1' });
  const call = { shop, market, language: 'en', headers, query: {}, text: String } as unknown as Call;
  const [mei] = shop.members;
  // Runs one step of a form as the given member, or as a guest when there is none.
  const step = (formId: string, formStepId: string, body: object, member?: typeof mei) =>
    outcome(() => validateStep({ ...call, member, path: { formId, formStepId }, body }));
  return { shop, market, call, mei, step };
}

const lin = { email: 'lin@example.com', password: 'Shopping1', firstName: 'Lin', lastName: 'Ho' };

test.each(rows)('in %s one can type %s for the number of an account, wherever one is asked for', (id, typed) => {
  const { shop, market, call, mei, step } = open(id);
  // The account keeps the first spelling, while `typed` may be any of them, so the lookups below
  // have to compare numbers and not texts.
  const member = openAccount(call, { ...lin, mobile: spellingsIn(id)[0] });
  giveCard(member);
  const mobileNumber = mobileNumberOf(typed, market.dialCode);
  const number = { mobileNumber, mobileNumberCountryCode: market.dialCode };

  // Signing in, joining again, and taking it for another account
  expect(authenticate(call, accountNameOf(typed, market.dialCode), 'Shopping1')).toBe(member);
  expect(authenticate(call, typed, 'Shopping1')).toBe(member);
  expect(step('mobileMemberCardRegistrationForm', 'mobile', number)).toBe('E130005');
  const changed = withLeadingZero(mobileNumber, `+${market.dialCode}`);
  const defaultAddress = { firstName: 'Mei', lastName: 'Lam', email: 'new@example.com', ...number };
  const body = { defaultAddress: { ...defaultAddress, mobileNumber: changed } };
  // The first member tries to take the number of the new account, written in yet another way.
  expect(step('mobileProfileForm', 'details', body, mei)).toBe('E130005');
  const buyer = { ...body, personalInformation: { dateOfBirth: '1990-05-17' } };
  // The same clash has a code of its own in this form.
  expect(step('mobileUpdateMemberInfoForm', 'details', buyer, shop.members[2])).toBe('R7D1024');

  // The code of a forgotten password is the same, however its number is written
  const request = { mobile: mobileNumber, mobileNumberCountryCode: market.dialCode };
  step('mobileForgottenPasswordBySMSForm', 'mobile', { ...request, otpTokenRequest: { target: mobileNumber } });
  // A recovery code only reaches the outbox if its number belongs to an account, so a letter here
  // also shows that the holder was found.
  const passphrase = shop.outbox.letters[0]?.code;
  // There is no token, so the code is found by target and purpose alone, with the number as the
  // account stores it.
  expect(checkCode(call, { target: member.mobile, passphrase }, 'FORGOTTEN_PASSWORD_BY_SMS')).toBeTruthy();
  const again = { action: 'FORGOTTEN_PASSWORD_BY_SMS', type: 'SMS', target: member.mobile } as const;
  // A request within a minute of the last code keeps that code and does not raise the count.
  expect(sendCode(call, { ...again, countryCode: market.dialCode }).sendCount).toBe(1);

  const query = { ticketNo: 'EV-1001-7', phoneNo: changed };
  expect(
    outcome(() => providerVoucherCalls.transferCouponOrVoucherToAnotherMember?.({ ...call, member: mei, query })),
  ).toEqual({ ticketNo: 'EV-1001-7', success: true });
});

test('the same digits with another country’s code are another number', () => {
  const { shop, call, mei, step } = open('tvyhk');
  const ofMacau = { mobile: '61234500', mobileNumberCountryCode: '853', otpTokenRequest: { target: '61234500' } };
  step('mobileForgottenPasswordBySMSForm', 'mobile', ofMacau);
  // Nobody holds 853-61234500, as the first member's number is 852-61234500. So no letter is sent,
  // and the name finds no account.
  expect([shop.outbox.letters, findAccount(call, '+853 61234500')]).toEqual([[], undefined]);

  const member = openAccount(call, { ...lin, mobile: '61234500', countryCode: '853' });
  // Digits alone belong to the market, here 852. The last spelling has no plus sign, so 853 is
  // taken as a country's code only because the whole does not fit a local number and the rest fits
  // one of 853.
  const names = ['61234500', '+852-61234500', '+853 6123 4500', '85361234500'];
  expect(names.map((name) => findAccount(call, name))).toEqual([mei, mei, member, member]);
  // Elsewhere the digits alone name neither.
  expect(findAccount({ ...call, market: markets.tvytw }, '61234500')).toBeUndefined();
});

test('a number that its holder gave up can be used to join, also without an email address', () => {
  const { call } = open('tvyvn');
  const person = { ...lin, email: undefined, mobile: '987654321' };
  // Only the number is given, so the account keeps its names and password and the old number
  // becomes free.
  changeProfile({ ...call, member: openAccount(call, person) }, { mobileNumber: '987654322' });
  expect(findAccount(call, openAccount(call, person).mobile)?.mobile).toBe('987654321');
});

test.each([
  ['tvytw', '912345678', { mobileNumber: '0912345678', mobileNumberCountryCode: '886' }, true],
  ['tvyhk', '61234599', { mobileNumber: '61234599', mobileNumberCountryCode: '853' }, false],
] as const)('in %s a code sent to %s proves that number for the buyer of a card', (id, target, number, isSame) => {
  const { shop, call, mei } = open(id);
  // Without a country's code the request gets that of the market. In the first row both spellings
  // become 886-912345678. In the second, 852-61234599 is compared with 853-61234599 and refused.
  const { token } = sendCode(call, { action: 'MEMBER_CARD_PURCHASE_IN_CART', type: 'SMS', target });
  const otpVerify = { token, target, passphrase: shop.outbox.letters[0]?.code };
  const body = { firstName: 'Mei', lastName: 'Lam', ...number, otpVerify };
  const query = { formId: 'mobileExtendedCreateClickAndCollectInfo' };
  const answer = outcome(() => addressCalls.postAddressesAPI({ ...call, member: mei, query, body }));
  expect(answer).toEqual(isSame ? expect.objectContaining(number) : 'E130024');
  // An accepted code also gives the member the number, in the form's spelling. A refused one
  // leaves the old number in place.
  expect(mei?.mobile).toBe(isSame ? number.mobileNumber : '61234500');
});
