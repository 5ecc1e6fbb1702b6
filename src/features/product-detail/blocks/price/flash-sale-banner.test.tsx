import { recordingStore } from '@test/recording-store';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import type { BlockProps } from '../../page/types';
import { FlashSaleCountDownModule } from './FlashSaleCountDownModule';

const NOON = Date.parse('2031-05-01T12:00:00Z');
const at = (minutes: number) => new Date(NOON + minutes * 60_000).toISOString();

test('the page is loaded once when its sale ends, some seconds later, and not again for the next sale', async () => {
  jest.useFakeTimers({ now: NOON });
  jest.spyOn(I18n, 'translate').mockImplementation(String);
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const store = recordingStore({ app: { serverTime: { date: at(0), receivedAt: NOON } } });
  const refresh = jest.fn();
  const banner = (from: number, to: number) => {
    const variant = { flashSalePrice: { startDate: at(from), endDate: at(to) } };
    const page = { variant, setting: {}, actions: { refresh } } as unknown as BlockProps['page'];
    return (
      <Provider store={store}>
        <FlashSaleCountDownModule page={page} />
      </Provider>
    );
  };
  const { rerender } = render(banner(-30, 1));
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  expect(refresh).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(refresh).toHaveBeenCalledTimes(1);

  rerender(banner(5, 60));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(refresh).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
