import { fullUserId } from './user-id';

test.each([
  ['12345', '852', '12345'],
  ['123456', '852', '+852-123456'],
  ['13812345678', '+86', '+86-13812345678'],
  ['993200001001', '86', '993200001001'],
  ['123456@example.com', '852', '123456@example.com'],
  // The code of Macau
  ['85361234500', '86', '85361234500'],
  ['+85361234500', '852', '+85361234500'],
  // Without the go-green login the form has no country code.
  ['61234500', '', '61234500'],
])('%s with the code "%s" is sent as %s', (typed, countryCode, userId) => {
  expect(fullUserId(typed, countryCode)).toBe(userId);
});
