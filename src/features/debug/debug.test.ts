/*
 * Tests how logged requests are paired with responses, ordered and coloured, and how secrets are
 * masked in fields, addresses and JSON texts. The helpers build just the few fields that the
 * tested code reads, hence the cast.
 */
import type { LoggedRequest } from '@/network/log-response-handler';
import { masked, maskedToken } from './masked';
import { pairWithResponses, statusColour, statusOf } from './request-log';

const request = (requestID: string) => ({ requestID }) as LoggedRequest;
/**
 * The rest is spread beside the config, so a case can put its status here directly or inside a
 * nested response.
 */
const response = (requestID: string, rest: object, dateTime = '') => ({
  response: { config: { requestID }, ...rest },
  dateTime,
});

test('the newest 20 requests are listed first, each with its first response', () => {
  const requests = Array.from({ length: 25 }, (_, index) => request(`${index}`));
  // The first answer has no config and must be passed over without an error. The two for request
  // 24 show that the earlier one wins.
  const answers = [
    { response: {}, dateTime: '' },
    response('24', { status: 200 }, 'first'),
    response('24', {}, 'second'),
  ];
  const items = pairWithResponses(requests, answers);
  expect([items.length, items[0]?.requestID, items[0]?.response?.dateTime]).toEqual([20, '24', 'first']);
  // Request 23 has no answer and is listed all the same.
  expect(items[1]?.response).toBeUndefined();
});

// 600 lies just past the red range, and a missing status counts as 0, so both are yellow.
test.each([
  [{ status: 204 }, 204, 'green'],
  [{ response: { status: 404 } }, 404, 'red'],
  [{ status: 302 }, 302, 'yellow'],
  [{ status: 600 }, 600, 'yellow'],
  [{}, undefined, 'yellow'],
])('a response %j is shown as %s in %s', (answer, status, colour) => {
  const [item] = pairWithResponses([request('1')], [response('1', answer)]);
  expect(item && statusOf(item)).toBe(status);
  expect(statusColour(status)).toBe(colour);
});

test('secrets are hidden everywhere', () => {
  const secret = 'TOP-SECRET';
  const record: Record<string, unknown> = {
    header: { Authorization: secret, 'X-Session-Token': secret, lang: 'en' },
    url: `/users?access_token=${secret}&page=1`,
    parameters: JSON.stringify({ newPassword: secret, page: 1 }),
    response: { data: [{ refresh_token: secret, expires_in: 9 }], config: { data: `{"otp":"${secret}"}` } },
  };
  // A record that contains itself: without the check for cycles, masking would never come to an
  // end.
  record.itself = record;
  const text = JSON.stringify(masked(record));
  expect(text).not.toContain(secret);
  for (const kept of ['"lang":"en"', '&page=1', '"expires_in":9']) expect(text).toContain(kept);
  expect(maskedToken('abcdefghijklmnopqrstuvwxyz')).toBe('••••wxyz');
  expect(maskedToken('')).toBe('');
});
