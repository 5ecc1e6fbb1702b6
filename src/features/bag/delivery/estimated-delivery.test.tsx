import { recordingStore } from '@test/recording-store';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { EstimatedDelivery } from './EstimatedDelivery';

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));

test('answers to earlier requests do not replace the latest delivery date', () => {
  const store = recordingStore({ store: { region: 'tvyhk', language: 'en-HK' } });
  const bagBy = (code: string) => (
    <Provider store={store}>
      <EstimatedDelivery cart={{ deliveryMode: { code, type: 'HOME' } }} />
    </Provider>
  );
  // The shopper looks at another method and returns to the first one.
  render(bagBy('home'));
  screen.rerender(bagBy('parcel'));
  screen.rerender(bagBy('home'));
  const [first, second, latest] = store.requests('GET_ESTIMATED_DELIVERY_TIME') as unknown as {
    onSuccess(estimate: { startDate: string; endDate: string }): void;
  }[];
  const answer = (request: typeof first, day: string) =>
    act(() => request?.onSuccess({ startDate: `2031-03-${day}T10:00:00`, endDate: `2031-03-${day}T22:00:00` }));
  answer(latest, '20');
  answer(first, '11');
  answer(second, '12');
  expect(screen.getByText(/20\/03/)).toBeOnTheScreen();
});
