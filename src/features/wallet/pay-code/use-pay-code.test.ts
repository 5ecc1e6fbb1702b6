import { act, renderHook } from '@testing-library/react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { dispatch } from '@/store/current-store';
import { usePayCode } from './use-pay-code';

jest.mock('@/store/current-store', () => ({ ...jest.requireActual('@/store/current-store'), dispatch: jest.fn() }));

const polls = () => jest.mocked(dispatch).mock.calls.map(([action]) => action as unknown as { onSuccess(): void });

function pass(seconds: number): void {
  for (let tick = 0; tick < seconds; tick += 1) act(() => jest.advanceTimersByTime(1000));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(dispatch).mockClear();
});
afterEach(() => jest.useRealTimers());

test('a code is polled twenty times in its five minutes, and again after a refresh for the configured time', () => {
  jest.spyOn(BuConfigFlags, '_getBuConfigList').mockReturnValue({ EWALLET: { EGIFT_CODE_TIMER: '3' } } as never);
  const { result } = renderHook(() => usePayCode('88', true, jest.fn()));
  pass(330);
  expect([result.current.seconds, polls().length]).toEqual([0, 20]);
  act(() => result.current.refresh());
  expect([result.current.seconds, polls().length]).toEqual([180, 21]);
});

test('a used code is reported once and no longer polled, and a closed page gets no events', () => {
  const onUsed = jest.fn();
  renderHook(() => usePayCode('88', false, onUsed));
  pass(15);
  for (const poll of polls()) poll.onSuccess();
  pass(60);
  expect([onUsed.mock.calls.length, polls().length]).toEqual([1, 2]);

  renderHook(() => usePayCode('89', false, onUsed)).unmount();
  polls()[2]?.onSuccess();
  expect(onUsed).toHaveBeenCalledTimes(1);
});
