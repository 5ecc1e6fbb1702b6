import { accountNameOf, mobileNumberOf, withLeadingZero } from './mobile-number';
import { Validators } from './validators';

test.each([
  ['6123 4500', '852', '61234500'],
  ['+852 6123-4500', '852', '61234500'],
  ['0085261234500', '+852', '61234500'],
  ['85261234500', '852', '61234500'],
  ['+886 912-345-678', '886', '0912345678'],
  ['+886 (0)912 345 678', '886', '0912345678'],
  ['912345678', '886', '912345678'],
  // Another country's number, one that is still being typed, and a country without a pattern
  ['+853 6612 3456', '852', '85366123456'],
  ['8526', '852', '8526'],
  ['+44 7700 900123', '44', '447700900123'],
  ['', '', ''],
])('%s with the code %s is %s', (typed, code, number) => {
  expect(mobileNumberOf(typed, code)).toBe(number);
});

test.each([
  ['+60', '123456789', true],
  ['+60', '0123456789', true],
  ['+60', '012345678', false],
  ['+886', '912345678', true],
  ['+886', '0912345678', true],
  ['+886', '091234567', false],
  ['+852', '1', true],
  ['', '61234500', false],
  ['+852', '', false],
])('with the code %s, %s is a mobile number: %s', (code, number, isValid) => {
  expect(Validators.phoneNumberValidate(code, withLeadingZero(number, code))).toBe(isValid);
});

test.each([
  ['+852 6123-4500', '61234500'],
  ['9932 0000 1001', '993200001001'],
  ['mei+852@example.com', 'mei+852@example.com'],
])('%s names the account %s', (typed, name) => {
  expect(accountNameOf(typed, '852')).toBe(name);
});
