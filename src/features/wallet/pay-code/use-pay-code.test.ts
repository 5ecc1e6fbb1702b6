import { fakeStore } from '@test/fake-store';
import { act, renderHook } from '@testing-library/react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { currentStore, dispatch } from '@/store/current-store';
import { usePayCode } from './use-pay-code';

jest.mock('@/store/current-store', () => ({ ...jest.requireActual('@/store/current-store'), dispatch: jest.fn() }));

const payCode = { code: '88', isGiftCard: false, onUsed: jest.fn(), onExpired: jest.fn() };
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
  const { result } = renderHook(() => usePayCode({ ...payCode, isGiftCard: true }));
  pass(330);
  expect([result.current.seconds, polls().length]).toEqual([0, 20]);
  act(() => result.current.refresh());
  expect([result.current.seconds, polls().length]).toEqual([180, 21]);
});

test('a code is shown until tills refuse it, and a refresh then asks for a new one', () => {
  const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  currentStore.keep(fakeStore({ app: { serverTime: { date: minutesFromNow(-30), receivedAt: Date.now() } } }));
  const expiredDate = minutesFromNow(7 - 30);
  const { result } = renderHook(() => usePayCode({ ...payCode, expiredDate }));
  pass(300);
  act(() => result.current.refresh());
  expect([result.current.seconds, payCode.onExpired.mock.calls.length]).toEqual([120, 0]);
  pass(120);
  act(() => result.current.refresh());
  expect([result.current.seconds, payCode.onExpired.mock.calls.length]).toEqual([0, 1]);
});

test('a used code is reported once and no longer polled, and a closed page gets no events', () => {
  const onUsed = jest.fn();
  renderHook(() => usePayCode({ ...payCode, onUsed }));
  pass(15);
  for (const poll of polls()) poll.onSuccess();
  pass(60);
  expect([onUsed.mock.calls.length, polls().length]).toEqual([1, 2]);

  renderHook(() => usePayCode({ ...payCode, code: '89', onUsed })).unmount();
  polls()[2]?.onSuccess();
  expect(onUsed).toHaveBeenCalledTimes(1);
});
