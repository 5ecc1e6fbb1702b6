import { completeBody, editFormCountryCode } from './bodies';

const otp = { target: '61234500', token: 't' };
const request = { action: 'A', type: 'SMS' };

test.each([
  ['a reset carries its token over that of a field', 2, 0, false, { token: '' }, { token: 'r' }],
  ['so does the whole form of a link', 3, 0, true, { password: 'p' }, { password: 'p', token: 'r' }],
  ['member details stay as they are', 1, 0, true, { mobile: '6' }, { mobile: '6' }],
  [
    'the number is the target of the code',
    4,
    0,
    false,
    { mobile: '6', otpTokenRequest: request },
    { mobile: '6', otpTokenRequest: { ...request, target: '6' } },
  ],
  [
    'a typed code gets token and target',
    4,
    1,
    false,
    { otpVerify: { passphrase: '1' } },
    { otpVerify: { passphrase: '1', ...otp } },
  ],
  [
    'the whole form names the number as the backend wrote it',
    4,
    1,
    true,
    { mobile: '061234500', otpTokenRequest: request },
    { mobile: otp.target, otpTokenRequest: { ...request, target: otp.target }, otpVerify: otp },
  ],
] as const)('%s', (_, actionCase, step, isWholeForm, body, expected) => {
  expect(completeBody(body, isWholeForm, { actionCase, step, otp, resetToken: 'r' })).toEqual(expected);
});

test('a country code loses its plus, and a missing one is not replaced', () => {
  expect(editFormCountryCode({ mobileNumberCountryCode: '+852' })).toEqual({ mobileNumberCountryCode: '852' });
  expect(editFormCountryCode({ email: 'a' })).toStrictEqual({ email: 'a' });
});
