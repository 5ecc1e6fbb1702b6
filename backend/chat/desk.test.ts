import { ChatDesk } from './desk';

test.each([
  ['Pharmacy', '2026-01-05T01:00:00Z', 'ONLINE'],
  ['Pharmacy', '2026-01-05T14:59:00Z', 'ONLINE'],
  ['Pharmacy', '2026-01-05T15:00:00Z', 'OFFLINE'],
  ['Orders', '2026-01-05T15:00:00Z', 'ONLINE'],
])('%s at %s is %s', (department, now, account) => {
  expect(new ChatDesk().open(department, 'en', {}, new Date(now))?.account).toBe(account);
});
