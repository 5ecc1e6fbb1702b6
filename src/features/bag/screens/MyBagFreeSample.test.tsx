import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import type { AppAction } from '@/store/create-actions';
import MyBagFreeSample from './MyBagFreeSample';

const sample = (code: string) => ({ code, name: `Sample ${code}` });

function openPage(products = [sample('a'), sample('b')]) {
  const sent: AppAction[] = [];
  const entries = [
    { entryNumber: 0, product: { code: 'x' } },
    { entryNumber: 1, product: sample('a'), freeSample: true },
  ];
  const state = {
    store: { region: 'tvyhk', language: 'en-HK' },
    cart: { cart: { tvyhk: { standard: { entries } } } },
    freeSample: { freeSampleList: { products } },
  };
  const store = createStore((_, action) => {
    sent.push(action as AppAction);
    return state;
  });
  render(
    <Provider store={store}>
      <MyBagFreeSample />
    </Provider>,
  );
  sent.length = 0;
  return {
    confirm: () => fireEvent.press(screen.getByTestId('viewBottomBtn')),
    /** The requests since the last call, without the loading flag. */
    requests: () => sent.splice(0).filter(({ type }) => /ENTR/.test(type)),
    isLoading: () => sent.findLast(({ type }) => type === 'IS_LOADING')?.isLoading,
  };
}

const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => undefined);
const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => undefined);
beforeEach(() => jest.clearAllMocks());

test('the sample in the bag is replaced by another, once', () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample b'));
  page.confirm();
  page.confirm();
  const [removal, ...others] = page.requests();
  expect(removal?.payload).toMatchObject({ entryNumber: 1 });
  expect(others).toEqual([]);

  act(() => removal?.payload.onSuccess());
  const [failing] = page.requests();
  expect(failing?.payload).toMatchObject({ code: 'b', qty: 1 });
  act(() => failing?.payload.onFail({ getMessage: () => 'Not now' }));
  expect(tell).toHaveBeenCalledWith('Not now');
  expect(page.isLoading()).toBe(false);

  // The next attempt must not remove the line that has moved up.
  page.confirm();
  const [added, ...more] = page.requests();
  expect(added?.type).toBe('GET_CARTS_ENTRIES');
  expect(more).toEqual([]);
  act(() => added?.payload.onSuccess({ statusCode: 'success' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a sample that is out of stock is not a success', () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample b'));
  page.confirm();
  act(() => page.requests()[0]?.payload.onSuccess());
  act(() => page.requests()[0]?.payload.onSuccess({ statusCode: 'noStock' }));
  expect(tell).toHaveBeenCalledWith(expect.stringContaining('mybag_free_sample_label_gone'));
  expect(goBack).not.toHaveBeenCalled();
});

test('leaving the page during saving unblocks the screen, and closes no other page', () => {
  const page = openPage();
  fireEvent.press(screen.getByText('Sample a'));
  page.confirm();
  expect(page.isLoading()).toBe(true);
  screen.unmount();
  expect(page.isLoading()).toBe(false);
  page.requests()[0]?.payload.onSuccess();
  expect(goBack).not.toHaveBeenCalled();
});

test('nothing is sent for a sample that is already in the bag', () => {
  const page = openPage();
  page.confirm();
  expect(page.requests()).toEqual([]);
  expect(goBack).toHaveBeenCalled();
});

test('without samples there is nothing to confirm', () => {
  openPage([]);
  expect(screen.queryByTestId('viewBottomBtn')).toBeNull();
});
