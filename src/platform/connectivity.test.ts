import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';
import { NetworkStatus } from './connectivity';

/** What Android reports before it has read the connection. */
const unread = { type: NetInfoStateType.unknown, isConnected: false, isInternetReachable: false, details: null };
const wifi = { type: NetInfoStateType.wifi, isConnected: true, isInternetReachable: true, details: null };
const none = { type: NetInfoStateType.none, isConnected: false, isInternetReachable: false, details: null };
const satellite = { ...unread, isInternetReachable: true };

let report: (state: unknown) => void;
const unsubscribe = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(NetInfo.fetch).mockResolvedValue(unread as unknown as NetInfoState);
  jest.mocked(NetInfo.addEventListener).mockImplementation((listener) => {
    report = listener as typeof report;
    report(unread);
    return unsubscribe;
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['Wi-Fi', wifi, true],
  ['no connection', none, false],
  ['a kind without a name', satellite, true],
])('the start waits for the first real report: %s', async (_, state, isOnline) => {
  const answer = NetworkStatus.checkConnectivity();
  await jest.advanceTimersByTimeAsync(1000);
  report(state);
  expect(await answer).toBe(isOnline);
  expect(unsubscribe).toHaveBeenCalled();
});

test('a phone that never knows does not hold the start up', async () => {
  const answer = NetworkStatus.checkConnectivity();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await answer).toBeUndefined();
});

test('listeners hear of no state that is not known yet', () => {
  const listener = jest.fn();
  NetworkStatus.onChange(listener);
  for (const state of [wifi, unread, none]) report(state);
  expect(listener.mock.calls).toEqual([[true], [false]]);
});
