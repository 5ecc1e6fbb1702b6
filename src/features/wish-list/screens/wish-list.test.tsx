import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { changeWish } from '@/flows/member-lists';
import WishList from './WishList';

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));

async function openList() {
  const store = recordingStore({ store: { region: 'tvyhk' } });
  render(
    <Provider store={store}>
      <WishList />
    </Provider>,
  );
  await act(async () => undefined);
  const products = ['Soap', 'Oil', 'Balm'].map((name) => ({ code: name.toLowerCase(), name }));
  await act(async () => store.last('GET_DEFAULT_WISHLIST').getDefaultWishlistSuccess(products));
  return store;
}

test('only the products that are still ticked are deleted', async () => {
  const store = await openList();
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

test('a product whose heart was just pressed is deleted once that is answered', async () => {
  jest.useFakeTimers();
  const store = await openList();
  void changeWish('soap', true);
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name: 'Delete' })[0] as never));
  expect(screen.getByText('Soap')).toBeTruthy();
  await act(async () => store.last('ADD_PRODUCT_TO_DEFAULT_WISHLIST').onSuccess());
  await act(async () => store.last('DELETE_PRODUCT').isSuccess());
  expect(screen.queryByText('Soap')).toBeNull();
});

test('a product whose heart gets no answer stays on the list, and the member is told', async () => {
  jest.useFakeTimers();
  const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => undefined);
  const store = await openList();
  void changeWish('oil', true);
  await act(async () => void fireEvent.press(screen.getAllByRole('button', { name: 'Delete' })[1] as never));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(store.requests('DELETE_PRODUCT')).toEqual([]);
  expect(screen.getByText('Oil')).toBeTruthy();
  expect(tell).toHaveBeenCalledWith(expect.stringContaining('not confirmed yet'));
});
