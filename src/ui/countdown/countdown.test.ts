import { AppState } from 'react-native';
import { formatHours, formatMinutes } from '@/basics/countdown';
import { currentStore } from '@/store/current-store';
import { startCountdown } from './start-countdown';

const listen = jest.spyOn(AppState, 'addEventListener');
const remove = jest.fn();

function count(deadline: number) {
  const told: (number | 'end')[] = [];
  const stop = startCountdown(deadline, { onTick: (left) => told.push(left), onEnd: () => told.push('end') });
  return { told, stop };
}

beforeEach(() => {
  // The device's clock is an hour ahead of the server's, which is frozen at 0.
  jest.useFakeTimers({ now: 3_600_000 });
  const serverTime = { date: new Date(0).toISOString(), receivedAt: Date.now() };
  currentStore.keep({ getState: () => ({ app: { serverTime } }) } as never);
  remove.mockClear();
  listen.mockReturnValue({ remove });
});
afterEach(() => jest.useRealTimers());

test("it ticks every second by the server's clock and ends once, at the deadline", () => {
  const { told } = count(2500);
  jest.advanceTimersByTime(2499);
  expect(told).toEqual([3, 2, 1]);
  jest.advanceTimersByTime(5000);
  expect(told).toEqual([3, 2, 1, 0, 'end']);
  expect(remove).toHaveBeenCalled();
});

test('it is up to date after a return from the background', () => {
  const { told } = count(60_000);
  const returnAfter = (span: number) => {
    jest.setSystemTime(Date.now() + span);
    listen.mock.lastCall?.[1]('active');
  };
  returnAfter(45_000);
  returnAfter(45_000);
  jest.advanceTimersByTime(5000);
  expect(told).toEqual([60, 15, 0, 'end']);
});

test('a countdown that is stopped, past its deadline or invalid never ends', () => {
  const [stopped, past, unreadable] = [count(2000), count(-1), count(Number.NaN)];
  stopped.stop();
  jest.advanceTimersByTime(5000);
  expect([stopped.told, past.told, unreadable.told]).toEqual([[2], [0], [0]]);
});

test('the largest unit does not wrap around', () => {
  expect([formatMinutes(6001), formatHours(93_690)]).toEqual(['100:01', '26:01:30']);
});
