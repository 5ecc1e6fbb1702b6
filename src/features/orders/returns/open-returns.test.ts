import { recordingStore } from '@test/recording-store';
import type { OrderRecord } from '@/records/order';
import { OpenReturns } from './open-returns';

const LOAD = 'GET_ORDER_HISTORY_DETAILS';
const orderWith = (code: string, ...returns: string[]): OrderRecord => ({
  code,
  returnRequests: returns.map((trimmedCode) => ({ trimmedCode, status: 'APPROVAL_PENDING' })),
});

afterEach(() => jest.restoreAllMocks());

// The page was left and opened anew in the meantime: nothing but this file knows of the first press.
test.each([
  { case: 'has arrived', shown: [], atBackend: ['R1'], seconds: 5, result: true },
  { case: 'may still arrive', shown: [], atBackend: [], seconds: 60, result: 'unknown' },
  { case: 'has not arrived', shown: [], atBackend: [], seconds: 91, result: false },
  { case: 'is on the order that the page shows', shown: ['R1'], atBackend: ['R1'], seconds: 5, result: false },
])('after a lost answer another return is written: the first one $case', async (row) => {
  const { shown, atBackend, seconds, result } = row;
  const store = recordingStore();
  const code = `O${seconds}${shown}`;
  const send = jest.fn(() => Promise.reject(new Error('No answer')));
  await expect(OpenReturns.send(orderWith(code), 'damaged', send)).rejects.toThrow();
  expect(OpenReturns.repetition(orderWith(code), 'damaged')).toBe(send);
  expect(OpenReturns.repetition(orderWith(code), 'too big')).toBeUndefined();

  const lostAt = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(lostAt + seconds * 1000);
  const wasSent = OpenReturns.wasSent(orderWith(code, ...shown)).catch(() => 'unknown');
  await new Promise(setImmediate);
  if (shown.length === 0) store.last(LOAD).onSuccess(orderWith(code, ...atBackend));
  expect(await wasSent).toBe(result);
});
