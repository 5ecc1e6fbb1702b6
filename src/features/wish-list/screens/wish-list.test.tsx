import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import WishList from './WishList';

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));

test('only the products that are still ticked are deleted', async () => {
  const store = recordingStore({ store: { region: 'tvyhk' } });
  render(
    <Provider store={store}>
      <WishList />
    </Provider>,
  );
  await act(async () => undefined);
  const products = ['Soap', 'Oil', 'Balm'].map((name) => ({ code: name.toLowerCase(), name }));
  await act(async () => store.last('GET_DEFAULT_WISHLIST').getDefaultWishlistSuccess(products));

  fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  const press = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
  press(/Select all/);
  press(/Oil/);
  await act(async () => void fireEvent.press(screen.getByTestId('wishLishtBtnDelete')));
  const request = store.last('DELETE_WISHLIST_PRODUCT');
  expect(request.productCodeArr).toEqual(['soap', 'balm']);
  await act(async () => request.onSuccess());
  expect(['Soap', 'Oil', 'Balm'].filter((name) => screen.queryByText(name))).toEqual(['Oil']);
});
