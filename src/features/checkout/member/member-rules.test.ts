/*
 * Pins down the rules for the member's details on plain objects: the summary in two markets, the
 * comparison of mobile numbers, the proof that goes into the saved body, and the search for the
 * card's line. The fixtures are shared, and cases vary them by spreading, so none changes
 * another's input.
 */
import { cardLine, isSameNumber, summaryLines, withVerification } from './member-rules';

const number = { mobileNumber: '91234567', mobileNumberCountryCode: '65' };
const profile = { name: 'Dewi Putri', defaultAddress: number, personalInformation: { dateOfBirth: '1990-05-01' } };

// The first two cases differ only in the market, which decides on the country code and the order
// of month and year. In the others a whole line drops out: a date that does not parse, or a
// country code without a number, leaves no remnant.
test.each([
  ['tvyhk', profile, ['Dewi Putri', '+65 91234567', 'd@example.com', '1990-05']],
  ['tvysg', profile, ['Dewi Putri', '91234567', 'd@example.com', '05/1990']],
  [
    'tvysg',
    { ...profile, personalInformation: { dateOfBirth: 'unknown' } },
    ['Dewi Putri', '91234567', 'd@example.com'],
  ],
  [
    'tvyhk',
    { ...profile, defaultAddress: { mobileNumberCountryCode: '65' } },
    ['Dewi Putri', 'd@example.com', '1990-05'],
  ],
])('the summary in %s, case %#', (region, given, lines) => {
  expect(summaryLines(given, 'd@example.com', region)).toEqual(lines);
});

// A missing country code agrees with any other, whereas two different codes do not. An unknown
// number is never the same.
test.each([
  [number, true],
  [{ mobileNumber: '91234567' }, true],
  [{ ...number, mobileNumberCountryCode: '852' }, false],
  [{ ...number, mobileNumber: '91234568' }, false],
  [undefined, false],
])('whether %j is the number that the form shows', (known, isSame) => {
  expect(isSameNumber(known, number)).toBe(isSame);
});

describe('the proof of a number', () => {
  const otpVerify = { passphrase: '123456', target: number.mobileNumber, token: 't' };
  const details = { defaultAddress: { firstName: 'Dewi', mobileNumber: '80000000' } };
  // The stale token and the old number are there to show which values win.
  const body = { ...details, otpVerify: { token: 'stale' }, otpTokenRequest: { type: 'SMS' } };

  test('is sent with the number that it was issued for', () => {
    expect(withVerification(body, number, { ...number, otpVerify })).toEqual({
      defaultAddress: { firstName: 'Dewi', mobileNumber: '91234567' },
      otpVerify,
      otpTokenRequest: { type: 'SMS', target: '91234567' },
    });
  });

  // Without a proof, or with one for 91234567 while the form shows 80000000, both verification
  // fields are dropped and the details stay as typed.
  test.each([[undefined], [{ ...number, otpVerify }]])('never replaces another number (%#)', (verified) => {
    expect(withVerification(body, details.defaultAddress, verified)).toEqual(details);
  });
});

// Either product flag marks the line. For -1, `entries[-1]` is undefined, which is the result
// expected without a card.
test.each([
  [[{}, { product: { isLoyaltyCardProduct: true } }], 1],
  [[{}, {}, { product: { ovraIsForMembershipApplication: true } }], 2],
  [[{}], -1],
])('the line of the card in %j', (entries, at) => {
  expect(cardLine({ entries })).toBe(entries[at]);
});
