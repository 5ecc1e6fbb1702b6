import { NetworkStatus } from './connectivity';
import { pauseBeforeRetry } from './pause-before-retry';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const second = 1000;

test.each([
  ['the connection is not known', undefined, 2 * second],
  ['the device is online', true, 2 * second],
  ['the device is said to be offline for ever', false, 42 * second],
])('an attempt begins in time when %s', async (_, isConnected, expected) => {
  const stop = jest.fn();
  jest.spyOn(NetworkStatus, 'onChange').mockImplementation((listener) => {
    if (isConnected !== undefined) listener(isConnected);
    return stop;
  });
  const begins = jest.fn();
  pauseBeforeRetry(2 * second).then(begins);
  await jest.advanceTimersByTimeAsync(expected - 1);
  expect(begins).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(begins).toHaveBeenCalled();
  expect(stop).toHaveBeenCalled();
});
