/*
 * Drives the filter panel through its visible controls, with the real root reducer and a backend
 * played by the test. `open` renders it and collects each search in `searches` and each callback
 * to the parent in `log`, in order of arrival; `reply` answers a search by its index. Timers are
 * faked, so the panel's movement, and what waits for it, goes on only when `slide` advances the
 * clock. Comparing the whole `log` also proves that nothing else was reported.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import type { ProductSearchResult, SearchFacet } from '@/records/product';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { FilterButtons } from './FilterButtons';
import { ItemFilter } from './ItemFilter';
import type { ItemFilterProps } from './types';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

/**
 * The query is the search a tap on this value starts: Acme gives `:new:Acme`.
 */
const value = (name: string, count: number, selected = false) => ({
  code: name,
  name,
  count,
  selected,
  query: { query: { value: `:new:${name}` } },
});
/**
 * `& object` takes undefined out of the optional type, because a rest parameter must be an array.
 */
const brands = (...values: SearchFacet['values'] & object): SearchFacet => ({
  code: 'masterBrandName',
  name: 'Brand',
  values,
});
const delivery: SearchFacet = {
  code: 'isStorePickupAllowed',
  name: 'Delivery',
  values: [value('true', 9), value('false', 1)],
};
const answer = (total: number, ...facets: SearchFacet[]): ProductSearchResult => ({
  pagination: { totalResults: total },
  currentQuery: { query: { value: ':new' } },
  facets,
});
const first = answer(10, brands(value('Acme', 4), value('Bloom', 6)), delivery);

/**
 * Both lists are replaced by `open`, so a test that calls it starts with empty ones.
 */
let searches: AppAction[];
let log: unknown[];
const tell =
  (name: string) =>
  (...values: unknown[]) => {
    // `log` is looked up when the callback runs, so the entry lands in the current list.
    log.push([name, ...values]);
  };

function open(props: Partial<ItemFilterProps> = {}, state?: object) {
  searches = [];
  log = [];
  // The reducer doubles as a recorder. No middleware handles a search, so it stays unanswered
  // until the test replies.
  const store = legacy_createStore((before, action) => {
    if (action.type === 'SEARCH_PRODUCT_LIST') searches.push(action as AppAction);
    return rootReducer(before as RootState, action as AppAction);
  }, state as RootState);
  currentStore.keep(store as never);
  render(
    <Provider store={store}>
      <ItemFilter
        apiData={first}
        firstTimeData={first}
        currentQuery={tell('query')}
        getCurrentPrice={tell('price')}
        filterHomeDChange={tell('home')}
        onClickApply={tell('apply')}
        onCancel={tell('cancel')}
        {...props}
      />
    </Provider>,
  );
  slide();
}
const slide = () => act(() => jest.advanceTimersByTime(1000));
const press = (name: string | RegExp, role: 'button' | 'checkbox' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
/**
 * The action carries its own callbacks. An index without a search does nothing, and the test then
 * fails at a later expectation.
 */
const reply = (at: number, result: ProductSearchResult) => act(() => searches[at]?.searchProductListSuccess(result));
/**
 * The parent is told only after the panel has slid away, hence the wait.
 */
const apply = () => {
  press(/checkout_eCoupon_button_apply/);
  slide();
};

beforeEach(() => jest.useFakeTimers());
// Puts back the spied methods of Keyboard and TextInput, which would otherwise leak into the next
// test.
afterEach(() => jest.restoreAllMocks());

test('a selection is searched at once, and passed to the list only on apply', () => {
  open({ limitProductNumber: 30, sort: 'bestSeller' });
  press(/Acme/);
  const { currentPage, pageSize, query, otherQuery } = searches[0] as AppAction;
  expect([currentPage, pageSize, query, otherQuery]).toEqual([0, 30, ':new:Acme', { sort: 'bestSeller' }]);
  const narrowed = answer(4, brands(value('Acme', 4, true)));
  reply(0, narrowed);
  expect(screen.getByRole('button', { name: 'plp_filter_remove' })).toBeTruthy();
  // The answer has arrived, but the list must not hear of it before apply.
  expect(log).toEqual([]);
  apply();
  // The order is part of the contract: `apply` comes last, after the query, the price (null
  // without a range) and home delivery.
  expect(log).toEqual([
    ['query', ':new:Acme'],
    ['price', null],
    ['home', false],
    ['apply', narrowed, true],
  ]);
});

test('apply waits for the response to the last selection', () => {
  open();
  press(/Bloom/);
  // Pressed while the search is still open: the panel has to remember it.
  apply();
  expect(log).toEqual([]);
  const narrowed = answer(6, brands(value('Bloom', 6, true)));
  reply(0, narrowed);
  slide();
  expect(log.at(-1)).toEqual(['apply', narrowed, true]);
});

// A hardware keyboard is not visible.
test.each(['apply', 'reset'])('a bound that is still being typed is searched before %s', (name) => {
  const done: string[] = [];
  // Pretends that some field has the focus, since that and not a visible keyboard has to trigger
  // the dismissal.
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  // Plays the blur of a real dismissal: the focus ends and the typed bound is searched.
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    focused.mockRestore();
    done.push('search');
  });
  const note = (what: string) => () => done.push(what);
  render(
    <FilterButtons reset="reset" apply="apply" hasFailed={false} onReset={note('reset')} onApply={note('apply')} />,
  );
  press(name);
  slide();
  expect(done).toEqual(['search', name]);
});

// The field would keep the focus, and the next choice would drop what was typed.
test("a bound is searched when Android's back button hides the keyboard", () => {
  const prices = { code: 'priceValue', name: 'Price', values: [value('10', 4), value('90', 6)] };
  open({ apiData: answer(10, prices) });
  const field = screen.getByLabelText('plp_filter_lowestPrice');
  // The mocked dismissal blurs the field, which is what applies the typed limit.
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => fireEvent(field, 'blur'));
  fireEvent.changeText(field, '20');
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  // The upper limit still stands at the top of the range, so it is sent as an open end.
  expect(searches.map(({ query }) => query)).toEqual([':new:priceValue:%5B20+TO+*%5D']);
});

test('a cancelled visit has no effect, whatever responses arrive later', () => {
  open();
  press(/Acme/);
  press('ui_button_close');
  reply(0, answer(4));
  slide();
  expect(log).toEqual([['cancel']]);
});

test('a failed search shows an error, and the next one works', () => {
  open();
  press(/Acme/);
  press(/checkout_eCoupon_button_apply/);
  // The failure must also cancel the earlier press on apply; otherwise the panel would close with
  // the old answer.
  act(() => searches[0]?.searchProductListFailure({}));
  slide();
  expect(screen.getByRole('alert')).toHaveTextContent('plp_filter_failed');
  expect(log).toEqual([]);
  press(/Acme/);
  // The alert goes as soon as a new search starts, before its answer.
  expect(screen.queryByRole('alert')).toBeNull();
  reply(1, answer(4, brands(value('Acme', 4, true))));
  apply();
  expect(log.at(-1)).toEqual(['apply', expect.anything(), true]);
});

test('a reset returns to the first response, and no older search undoes it', () => {
  open({ apiData: answer(4, brands(value('Acme', 4, true))), isFiltered: true, isStoreHomeDStatus: true });
  // The bracket narrows the match to the tag that shows its count, as in `Acme (4)`.
  press(/Acme \(/);
  press('checkout_clickCollectFilter_button_reset');
  // Answers the search begun before the reset; its total of 1 must not show up in the result.
  reply(0, answer(1));
  apply();
  // No query is passed on, home delivery is unticked although it began ticked, and the final false
  // says that no filter is left.
  expect(log).toEqual([
    ['price', null],
    ['home', false],
    ['apply', first, false],
  ]);
});

// The second figure is the last argument of `apply`: true once a filter is set, false when the
// only one was removed.
test.each([
  [false, true],
  [true, false],
])('home delivery (ticked before: %s) is a filter without a search', (isStoreHomeDStatus, flag) => {
  open({ isStoreHomeDStatus });
  press('filter_homed', 'checkbox');
  apply();
  expect(searches).toEqual([]);
  expect(log.slice(-2)).toEqual([
    ['home', !isStoreHomeDStatus],
    ['apply', first, flag],
  ]);
});

test('sections follow the order of their facets', () => {
  const convenience = { code: 'isConveniencePickupAllowed', name: 'Convenience', values: [value('true', 3)] };
  // Six brands, of which the section shows five at first. The path tests that a chosen name is cut
  // to its last step.
  const paths = brands(
    value('Skin> Face> Serum', 2, true),
    value('Toner', 1, true),
    ...[3, 4, 5, 6].map((n) => value(`B${n}`, n)),
  );
  const everything = answer(
    10,
    { code: 'category', name: 'Category', values: [1, 2, 3, 4, 5, 6, 7, 8, 9].map((n) => value(`C${n}`, n)) },
    paths,
    delivery,
    convenience,
    { code: 'halal', name: 'Halal', values: [value('true', 10)] },
    { code: 'organic', name: 'Organic', values: [value('true', 3)] },
    { code: 'HAIRPRODUCTS', name: 'Hair', values: [value('x', 1)] },
  );
  const market = { ...rootReducer(undefined, { type: '' }) };
  open({ apiData: everything, firstTimeData: everything }, { ...market, store: { ...market.store, region: 'tvytw' } });
  // A function, because the ticks are counted again after the list is opened out.
  const ticks = () => screen.getAllByRole('checkbox').length;
  // 7 of 9 categories, 3 delivery methods, and Organic: all products are halal, so that tick would change nothing.
  expect(ticks()).toBe(11);
  expect(screen.getByRole('checkbox', { name: 'filter_covenience' })).toBeTruthy();
  expect(screen.queryByText('Hair')).toBeNull();
  expect(screen.getByText('Serum, Toner')).toBeTruthy();
  expect(within(screen.getByTestId('plpViewFilterTag')).getAllByRole('button')).toHaveLength(5);
  // More than one section offers this link; the first belongs to the categories, as their facet
  // leads the answer.
  const [allCategories] = screen.getAllByText('filter_label_all');
  if (allCategories) fireEvent.press(allCategories);
  // The two hidden categories join the 11.
  expect(ticks()).toBe(13);
});
