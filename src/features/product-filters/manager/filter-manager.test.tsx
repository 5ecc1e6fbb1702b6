import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult } from '@/records/product';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { rootReducer } from '@/store/root-reducer';
import { FilterManager, type FilterManagerHandle } from './FilterManager';

jest.spyOn(I18n, 'translate').mockImplementation((key) => String(key));

const value = (code: string, query: string) => ({ code, name: code, count: 2, query: { query: { value: query } } });
const base: ProductSearchResult = {
  currentQuery: { query: { value: ':new:' } },
  sorts: [{ code: 'price-asc', name: 'Cheapest' }, { code: 'bestSeller' }, { code: 'new', selected: true }],
  facets: [
    { code: 'masterBrandName', name: 'Brand', values: [value('renewal', '::masterBrandName:renewal')] },
    {
      code: 'ovraMemRedemptionPoints',
      values: ['100', '900'].map((points) => value(points, `:new:ovraMemRedemptionPoints:${points}`)),
    },
  ],
};

function open() {
  jest.useFakeTimers();
  const searches: AppAction[] = [];
  const state = rootReducer(undefined, { type: '' });
  const store = legacy_createStore((_, action) => {
    if (action.type === 'SEARCH_PRODUCT_LIST') searches.push(action as AppAction);
    return state;
  }, state);
  currentStore.keep(store as never);
  const panel = createRef<FilterManagerHandle>();
  const onClickApply = jest.fn();
  render(
    <Provider store={store}>
      <FilterManager ref={panel} onClickApply={onClickApply} />
    </Provider>,
  );
  act(() => panel.current?.show(base));
  const reply = (answer: ProductSearchResult) => act(() => searches.at(-1)?.searchProductListSuccess(answer));
  return { searches, reply, onClickApply };
}
const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
const slide = () => act(() => jest.advanceTimersByTime(1000));

test('each selection searches among the rewards', () => {
  const { searches, reply } = open();
  expect(screen.queryByText('Cheapest')).toBeNull();
  press('redemptionCentreHome_filter_new', 'radio');
  press('redemptionCentreHome_filter_bestSeller', 'radio');
  reply(base);
  press(/renewal/);
  reply(base);
  const highest = screen.getByLabelText('plp_filter_highestPrice');
  fireEvent.changeText(highest, '500');
  fireEvent(highest, 'blur');
  expect(searches.map(({ query }) => query)).toEqual([
    ':bestSeller',
    '::masterBrandName:renewal',
    ':new:ovraMemRedemptionPoints:[100 TO 500]',
  ]);
  expect(searches[0]).toMatchObject({ pageSize: 10, ovraIsPointRedemption: true, skipShowInPlp: true });
});

test('apply waits for the response to the last selection, and closes the panel', () => {
  const { reply, onClickApply } = open();
  press(/renewal/);
  press(/redemptionProduct_label_apply/);
  slide();
  const narrowed = { ...base, products: [] };
  reply(narrowed);
  slide();
  expect(onClickApply.mock.calls).toEqual([[narrowed]]);
  expect(screen.toJSON()).toBeNull();
});

test('apply counts a bound that is still being typed', () => {
  const { searches, reply, onClickApply } = open();
  const highest = screen.getByLabelText('plp_filter_highestPrice');
  fireEvent.changeText(highest, '500');
  // A phone's keyboard stays open when a button is pressed.
  const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    keyboard.mockReturnValue(false);
    fireEvent(highest, 'blur');
  });
  press(/redemptionProduct_label_apply/);
  slide();
  expect(searches.map(({ query }) => query)).toEqual([':new:ovraMemRedemptionPoints:[100 TO 500]']);
  const narrowed = { ...base, products: [] };
  reply(narrowed);
  slide();
  expect(onClickApply.mock.calls).toEqual([[narrowed]]);
});

test('a reset returns to the initial response', () => {
  const { reply, onClickApply } = open();
  press(/renewal/);
  reply({ ...base, products: [] });
  press('redemptionProduct_label_reset');
  press(/redemptionProduct_label_apply/);
  slide();
  expect(onClickApply.mock.calls).toEqual([[base]]);
});

test.each([
  [
    'a failed search',
    ({ searches }: ReturnType<typeof open>) => act(() => searches.at(-1)?.searchProductListFailure()),
  ],
  ['a reset before the response', () => press('redemptionProduct_label_reset')],
])('after %s the points show the range that applies', (_, undo) => {
  const panel = open();
  const highest = screen.getByLabelText('plp_filter_highestPrice');
  fireEvent.changeText(highest, '500');
  fireEvent(highest, 'blur');
  undo(panel);
  expect(screen.getByLabelText('plp_filter_highestPrice').props.value).toBe('900');
});
