import { recordingStore } from '@test/recording-store';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { AppConfigActions } from '@/store/app-config/actions';
import { useSaleReload } from './use-sale-reload';

const noon = Date.parse('2026-03-01T12:00:00Z');
const at = (seconds: number) => `${new Date(noon + seconds * 1000).toISOString().slice(0, 19)}Z`;

test.each([
  ['begins', at(10), at(3600), 1],
  ['ends', at(-3600), at(10), 1],
  ['has ended', at(-3600), at(-10), 0],
  ['begins in a month', at(30 * 86_400), at(31 * 86_400), 0],
])('the bag loads anew, once, while it is open and a flash sale %s', async (_, startDate, endDate, loads) => {
  jest.useFakeTimers({ now: noon });
  const store = recordingStore({ app: { serverTime: { date: at(0), receivedAt: noon } } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const reload = jest.fn();
  const lines = [{ product: { code: 'other' } }, { product: { flashSalePrice: { startDate, endDate } } }];
  const { rerender } = renderHook(() => useSaleReload(lines, reload), { wrapper });
  jest.advanceTimersByTime(11_000);
  expect(reload).not.toHaveBeenCalled();
  // A newer answer may put the server's clock forward.
  act(() => void store.dispatch(AppConfigActions.getServerTimeSuccess({ date: at(13) })));
  jest.advanceTimersByTime(1500);
  rerender({});
  jest.advanceTimersByTime(60_000);
  expect(reload).toHaveBeenCalledTimes(loads);
});
