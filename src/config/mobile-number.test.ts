import { accountNameOf, mobileNumberOf, withLeadingZero } from './mobile-number';

test.each([
  ['6123 4500', '852', '61234500'],
  ['+852 6123-4500', '852', '61234500'],
  ['0085261234500', '+852', '61234500'],
  ['85261234500', '852', '61234500'],
  ['+886 912-345-678', '886', '912345678'],
  ['+886 (0)912 345 678', '886', '0912345678'],
  ['912345678', '886', '912345678'],
  ['０９１２ ３４５ ６７８', '886', '0912345678'],
  // Another country's number, one that is still being typed, and a country without a pattern
  ['+853 6612 3456', '852', '85366123456'],
  ['8526', '852', '8526'],
  ['+44 7700 900123', '44', '447700900123'],
  ['', '', ''],
])('%s with the code %s is %s', (typed, code, number) => {
  expect(mobileNumberOf(typed, code)).toBe(number);
});

// Numbers that no zero makes right stay as they are, and so do all of countries that accept them without one.
test.each([
  ['+60', '123456789', '0123456789'],
  ['+60', '0123456789', '0123456789'],
  ['+60', '012345678', '012345678'],
  ['+886', '912345678', '0912345678'],
  ['+886', '0912345678', '0912345678'],
  ['+886', '091234567', '091234567'],
  ['+84', '987654321', '987654321'],
  ['+852', '1', '1'],
  ['', '61234500', '61234500'],
  ['+852', '', ''],
])('with the code %s, %s is sent as %s', (code, number, sent) => {
  expect(withLeadingZero(number, code)).toBe(sent);
});

test.each([
  ['+852 6123-4500', '61234500'],
  ['9932 0000 1001', '993200001001'],
  ['+853 6123 4500', '+85361234500'],
  ['+852\u00A06123\u20114500', '61234500'],
  ['＋８５２　６１２３　４５００', '61234500'],
  ['88-lucky@example.com', '88-lucky@example.com'],
  ['mei+852@example.com', 'mei+852@example.com'],
])('%s names the account %s', (typed, name) => {
  expect(accountNameOf(typed, '852')).toBe(name);
});
