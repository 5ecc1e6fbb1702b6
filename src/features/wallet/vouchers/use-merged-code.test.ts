/*
 * Runs the merged-code hook on a fake clock, with the server's time answered by hand.
 */
import { recordingStore } from '@test/recording-store';
import { act, renderHook } from '@testing-library/react-native';
import { useMergedCode } from './use-merged-code';

const minute = 60_000;

afterEach(() => jest.useRealTimers());

test('a code has expired if the phone was asleep while the server’s time was loading', () => {
  jest.useFakeTimers({ now: 0 });
  const { last } = recordingStore();
  const code = { code: '123', expireDate: new Date(5 * minute).toISOString() };
  const { result } = renderHook(() => useMergedCode([], code));
  expect(result.current.seconds).toBe(300);

  // The server's 0 is compared with the moment of asking, also 0, so the deadline stays at minute
  // 5 and has passed by minute 6.
  jest.setSystemTime(6 * minute);
  act(() => last('GET_SERVER_TIME').onSuccess({ date: new Date(0).toISOString() }));
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.seconds).toBe(0);
});
