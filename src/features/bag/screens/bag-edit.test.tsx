import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import type { OrderEntryWsDTO } from '@/records/cart';
import MyBagEditPage from './MyBagEditPage';

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));

const soap: OrderEntryWsDTO = { product: { code: 'soap', name: 'Soap' } };
const oil: OrderEntryWsDTO = {
  product: { code: 'oil', name: 'Oil' },
  selectedSubscriptionOffer: { name: 'Monthly', frequency: 3 },
};
const card: OrderEntryWsDTO = { product: { code: 'card', name: 'Card', isLoyaltyCardProduct: true } };

test.each<[string, OrderEntryWsDTO[], string[] | undefined]>([
  ['ordinary lines', [soap], ['soap']],
  ['a subscription and an ordinary line', [oil, soap], ['soap']],
  ['a subscription and a member card', [oil, card], undefined],
])('of %s, the edit page saves for later what loses nothing there', async (_, lines, saved) => {
  const totalPrice = { value: 5, formattedValue: '$5' };
  const entries = lines.map((line, entryNumber) => ({ entryNumber, quantity: 1, totalPrice, ...line }));
  const standard = { code: 'bag', cartUsage: 'STANDARD' as const, entries };
  const store = recordingStore({ store: { region: 'tvyhk' }, cart: { cart: { tvyhk: { standard } } } });
  render(
    <Provider store={store}>
      <MyBagEditPage {...screenProps('MyBagEditPage')} />
    </Provider>,
  );
  const save = screen.queryByRole('button', { name: 'Save for later' });
  if (saved) expect(save).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select all' }));
  if (save) await act(async () => void fireEvent.press(save));
  const request = store.last('MOVE_CART_ENTRIES_TO_NEXT_TIME_PURCHASE');
  expect(request?.payload.productCodes).toEqual(saved);
  // Changes wait for each other.
  await act(async () => request?.payload.onSuccess());
});
