import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import type { CartValidationError, OrderEntryWsDTO } from '@/records/cart';
import MyBagEditPage from './MyBagEditPage';

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));

const soap: OrderEntryWsDTO = { product: { code: 'soap', name: 'Soap' } };
const balm: OrderEntryWsDTO = { product: { code: 'balm', name: 'Balm' } };
const oil: OrderEntryWsDTO = {
  product: { code: 'oil', name: 'Oil' },
  selectedSubscriptionOffer: { name: 'Monthly', frequency: 3 },
};
const card: OrderEntryWsDTO = { product: { code: 'card', name: 'Card', isLoyaltyCardProduct: true } };

const soldOut = { msgCode: 'E110001', msgArgs: { entry: [{ key: 'entryNumber', value: '0' }] } };

test.each<[string, OrderEntryWsDTO[], string[] | undefined, CartValidationError | undefined]>([
  ['ordinary lines', [soap], ['soap'], undefined],
  ['a member card and an ordinary line', [card, soap], ['soap'], undefined],
  ['a subscription and an ordinary line', [oil, soap], undefined, undefined],
  ['a sold-out and an ordinary line', [balm, soap], ['soap'], soldOut],
  ['lines that do not go together', [card, soap], ['soap'], { msgCode: 'E191109' }],
])('of %s, the edit page saves for later what loses nothing there', async (_, lines, saved, error) => {
  const totalPrice = { value: 5, formattedValue: '$5' };
  const entries = lines.map((line, entryNumber) => ({ entryNumber, quantity: 1, totalPrice, ...line }));
  const standard = { code: 'bag', cartUsage: 'STANDARD' as const, entries };
  const cartVaildateResponse = error && { errors: [error] };
  const store = recordingStore({
    store: { region: 'tvyhk' },
    cart: { cart: { tvyhk: { standard } }, cartVaildateResponse },
  });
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
