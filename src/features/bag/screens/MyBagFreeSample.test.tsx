import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import MyBagFreeSample from './MyBagFreeSample';

const sample = (code: string) => ({ code, name: `Sample ${code}` });

function openPage(products = [sample('a'), sample('b')]) {
  const entries = [
    { entryNumber: 0, product: { code: 'x' } },
    { entryNumber: 1, product: sample('a'), freeSample: true },
  ];
  const store = recordingStore({
    store: { region: 'tvyhk', language: 'en-HK' },
    cart: { cart: { tvyhk: { standard: { entries } } } },
    freeSample: { freeSampleList: { products } },
  } as never);
  const props = screenProps('MyBagFreeSample');
  render(
    <Provider store={store}>
      <MyBagFreeSample {...props} />
    </Provider>,
  );
  return {
    leave: () => {
      jest.mocked(props.navigation.isFocused).mockReturnValue(false);
      screen.unmount();
    },
    confirm: () => fireEvent.press(screen.getByTestId('viewBottomBtn')),
    removals: () => store.requests('DELETE_CART_ENTRY').map(({ payload }) => payload),
    additions: () => store.requests('GET_CARTS_ENTRIES').map(({ payload }) => payload),
    isBlocked: () => store.getState().appUi.loading,
  };
}

const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => undefined);
const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => undefined);
beforeEach(() => jest.clearAllMocks());

test('the sample in the bag is replaced by another, once', async () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample b'));
  page.confirm();
  page.confirm();
  expect(page.removals()).toMatchObject([{ entryNumber: 1, product: { code: 'a' } }]);
  expect(page.additions()).toEqual([]);

  await act(async () => page.removals()[0].onSuccess());
  expect(page.additions()).toMatchObject([{ code: 'b', qty: 1 }]);
  expect(page.isBlocked()).toBe(true);
  await act(async () => page.additions()[0].onFail({ getMessage: () => 'Not now' }));
  await act(async () => page.additions()[1].onFail({ getMessage: () => 'Not now either' }));
  expect(tell.mock.calls).toEqual([['Not now']]);
  expect(page.isBlocked()).toBe(false);

  // The next attempt must not remove the line that has moved up.
  page.confirm();
  expect([page.removals().length, page.additions().length]).toEqual([1, 3]);
  await act(async () => page.additions()[2].onSuccess({ statusCode: 'success' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('the bag gets its sample back when the new one is out of stock', async () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample b'));
  page.confirm();
  await act(async () => page.removals()[0].onSuccess());
  await act(async () => page.additions()[0].onSuccess({ statusCode: 'noStock' }));
  expect(page.additions()[1]).toMatchObject({ code: 'a', qty: 1 });
  await act(async () => page.additions()[1].onSuccess({ statusCode: 'success' }));
  expect(tell).toHaveBeenCalledWith(expect.stringContaining('mybag_free_sample_label_gone'));
  expect(goBack).not.toHaveBeenCalled();

  page.confirm();
  expect(page.removals()).toHaveLength(2);
});

test('leaving the page during saving closes no other page', async () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample a'));
  page.confirm();
  page.leave();
  await act(async () => page.removals()[0].onSuccess());
  expect(goBack).not.toHaveBeenCalled();
});

test('nothing is sent for a sample that is already in the bag', () => {
  const page = openPage();
  page.confirm();
  expect(page.removals()).toEqual([]);
  expect(goBack).toHaveBeenCalled();
});

test('without samples there is nothing to confirm', () => {
  openPage([]);
  expect(screen.queryByTestId('viewBottomBtn')).toBeNull();
});
