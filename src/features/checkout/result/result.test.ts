import { recordingStore } from '@test/recording-store';
import { findOutcome } from './find-outcome';
import { piecesOf } from './highlights';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([{}, { isAlipay: true }, { pspCode: 'LinePay' }])('with nothing to load, %j is a failure', async (params) => {
  expect(await findOutcome(params, () => true)).toEqual({ kind: 'failed' });
});

test.each([
  ['onSuccess', { code: '7', status: 'CREATED' }, 'paid'],
  ['onSuccess', { code: '7', status: 'CANCELLED' }, 'failed'],
  ['onSuccess', {}, 'paidUnseen'],
  ['onFailure', { error: { code: 'ERR_NETWORK' } }, 'paidUnseen'],
  ['onFailure', { error: { response: { status: 404 } } }, 'failed'],
])('a confirmed order answered by %s with %j is %s', async (callback, answer, kind) => {
  const store = recordingStore();
  const outcome = findOutcome({ checkoutOrderNumber: '7' }, () => true);
  store.last('GET_ORDER_HISTORY_DETAILS')[callback](answer);
  expect((await outcome).kind).toBe(kind);
});

test.each([
  ['MidTrans', true, 6],
  ['MidTrans', false, 1],
  ['LinePay', true, 1],
])('%s, page open %s: an error address is asked about %i times', async (pspCode, isOpen, times) => {
  const store = recordingStore();
  const outcome = findOutcome({ pspCode, linkData: '?id=7' }, () => isOpen);
  const requests = new Set();
  for (let second = 0; second < 9; second += 1) {
    const request = store.last('POST_NOTIFY_FROM_PAYMENT');
    requests.add(request);
    request.payload.onSuccess({}, { responseURL: 'https://shop.example/fail?errorCode=E1&orderCode=7' });
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(requests.size).toBe(times);
  expect(await outcome).toEqual({ kind: 'failed', orderNumber: '7' });
});

test.each([
  ['You saved **HK$ 12.5** today', 'You|saved|[HK$ 12.5]|today'],
  ['**Staff** price', '[Staff]|price'],
  ['a ** b', 'a|[]|b'],
  ['a **b c', 'a|[b c]'],
])('the highlights of "%s"', (text, expected) => {
  const shown = piecesOf(text).map((piece) => (piece.isHighlighted ? `[${piece.text}]` : piece.text));
  expect(shown.join('|')).toBe(expected);
});
