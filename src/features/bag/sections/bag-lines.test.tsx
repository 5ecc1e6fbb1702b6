/*
 * Tests the lines of the bag through BagLines and a recording store: a test presses or types, then
 * answers the recorded requests by calling their callbacks. `open` renders a first cart, and
 * `arrive` brings a later one into both the store and the props. The clock is fake, so delays and
 * countdowns move only when `pass` advances it. The cases cover quantity changes, the end of a
 * prescription order and the deletion of prescription photos.
 */
import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { Interruptions } from '@/navigation/interruptions';
import type { CartWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { pendingQuantities } from '../lines/pending-quantities';
import { reuseUnchangedLines } from '../loading/reuse-unchanged-lines';
import { sectionsOf } from '../scene/sections';
import type { Bag } from '../scene/types';
import { BagLines } from './BagLines';

/**
 * Product codes in the order in which their lines were rendered. Jest hoists `jest.mock` above the
 * declarations and lets its factory refer to outer variables only if their names begin with
 * `mock`.
 */
const mockDrawn: string[] = [];
jest.mock('../lines/LineProduct', () => ({
  LineProduct: ({ line }: { line: { item: { product: { code: string } } } }) =>
    void mockDrawn.push(line.item.product.code),
}));

/**
 * Line n has product `pn` at 10 apiece and a limit of 4: cartOf([1, 3]) holds p0 for $10 and p1
 * for $30. `more` is spread last, so it can replace the entries too.
 */
const cartOf = (quantities: number[], more?: CartWsDTO): CartWsDTO => ({
  code: 'cart',
  cartUsage: 'STANDARD',
  entries: quantities.map((quantity, entryNumber) => ({
    entryNumber,
    quantity,
    totalPrice: { value: 10 * quantity, formattedValue: `$${10 * quantity}` },
    product: { code: `p${entryNumber}`, name: `Product ${entryNumber}`, maxOrderQuantity: 4 },
  })),
  ...more,
});

/**
 * The cart goes into the store, under express or standard according to its usage, and into the
 * props, because the code under test reads both. `slice` is spread over the defaults of the cart
 * slice and can replace them.
 */
async function open(first: CartWsDTO, { cart: slice, ...others }: { cart?: object; vaz2uz?: object } = {}) {
  const isExpressMode = first.cartUsage === 'EXPRESS';
  const store = recordingStore({
    store: { region: 'tvyhk', language: 'en-HK' },
    cart: { isExpressMode, cart: { tvyhk: { [isExpressMode ? 'express' : 'standard']: first } }, ...slice },
    ...others,
  });
  // The tests find buttons and texts by their translated wording, so the translations must be
  // there before the first render.
  await I18n.setI18nConfig();
  const actions = { reloadMyBagMain: jest.fn(async () => undefined) };
  const view = (cart: CartWsDTO) => (
    <Provider store={store}>
      <BagLines bag={{ cart, sections: sectionsOf(cart), isComplete: true, actions } as unknown as Bag} />
    </Provider>
  );
  render(view(first));
  await pass(0);
  return {
    store,
    // Unchanged lines are taken over from the cart that `open` was given, even if `arrive` is
    // called more than once.
    arrive(cart: CartWsDTO) {
      act(() => void store.dispatch(CartActions.getAllCartsSuccess({ baseSiteId: 'tvyhk', carts: [cart] })));
      screen.rerender(view(reuseUnchangedLines(first, cart)));
    },
  };
}

/**
 * The asynchronous variant also lets promise callbacks run, so `pass(0)` settles what an answer
 * has set off.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const tell = jest.spyOn(Dialogs, 'showLocal').mockImplementation(() => undefined);
// `clearAllMocks` forgets recorded calls but keeps implementations, so `showLocal` stays silent in
// each test.
beforeEach(() => jest.useFakeTimers().clearAllMocks());
afterEach(() => jest.useRealTimers());

test('quick presses are each reported, sent once, and render no other line', async () => {
  const report = jest.spyOn(FaEventLog, 'sendAddToCartEventLog').mockResolvedValue();
  const cart = cartOf([1, 1, 1]);
  Object.assign(cart.entries?.[1]?.product ?? {}, { ovraPrice: { value: 10 } });
  const { store, arrive } = await open(cart);
  // Forgets the first rendering, so that only the presses, the answer and the new cart count
  // below.
  mockDrawn.length = 0;
  // The fourth press is above the limit.
  for (const wait of [200, 200, 200, 0]) {
    press('One more, Product 1');
    await pass(wait);
  }
  expect(store.last('UPDATE_ENTRY_DETAIL')).toBeUndefined();
  // Each report has the new value of the line and the one piece added: 2, 3 and 4 pieces at 10
  // make 20, 30 and 40. A fifth piece is above the limit of 4, so the last press reports nothing.
  expect(report.mock.calls.map(([{ value, quantity }]) => [value, quantity])).toEqual([
    [20, '1'],
    [30, '1'],
    [40, '1'],
  ]);

  // The third press is now 500 ms ago and the refused fourth only 300 ms. By this time a single
  // request must carry the final quantity.
  await pass(300);
  const { payload } = store.last('UPDATE_ENTRY_DETAIL');
  expect(payload).toMatchObject({ cartId: 'cart', entryNumber: 1, qty: 4 });
  payload.onSuccess({ statusCode: 'success', quantity: 4 });
  arrive(cartOf([1, 4, 1]));
  await pass(0);
  expect(screen.getByText('$40')).toBeTruthy();
  // One rendering in all, for the changed line: p0 and p2 were not drawn again, although a whole
  // new cart arrived.
  expect(mockDrawn).toEqual(['p1']);

  const reportRemoval = jest.spyOn(FaEventLog, 'sendRemoveFromCartEventLog').mockResolvedValue();
  await pass(100);
  press('One less, Product 1');
  // A removal is reported at the press, before its request, with the quantity held until then and
  // the one piece taken away.
  expect(reportRemoval.mock.lastCall?.slice(2)).toMatchObject([{ quantity: 4 }, 1]);
  await pass(500);
  store.last('UPDATE_ENTRY_DETAIL').payload.onSuccess({ statusCode: 'success', quantity: 3 });
  await pass(0);
});

test('a press on the stepper while the field is empty counts from the held quantity', async () => {
  const { store } = await open(cartOf([1, 3]));
  fireEvent.changeText(screen.getByDisplayValue('3'), '');
  // The empty field counts neither as 0 nor as 1: one less than the held 3 is 2.
  press('One less, Product 1');
  await pass(500);
  const { payload } = store.last('UPDATE_ENTRY_DETAIL');
  expect(payload).toMatchObject({ entryNumber: 1, qty: 2 });
  payload.onSuccess({ statusCode: 'success', quantity: 2 });
  await pass(0);
});

test('a quantity that ends where it began is not sent', async () => {
  const { store } = await open(cartOf([1, 3]));
  press('One more, Product 1');
  press('One less, Product 1');
  await pass(500);
  expect(store.requests('UPDATE_ENTRY_DETAIL')).toEqual([]);
  // 3 + 1 - 1 is 3 again, so the line must not stay behind as pending either.
  expect(pendingQuantities.isEmpty()).toBe(true);
});

test('a quantity typed for a sold-out product does not remove the line', async () => {
  const cart = cartOf([1, 2]);
  Object.assign(cart.entries?.[1]?.product ?? {}, { maxOrderQuantity: 0, stock: { stockLevel: 0 } });
  const { store } = await open(cart);
  fireEvent.changeText(screen.getByDisplayValue('2'), '5');
  // Finding the field by 2 right after 5 was typed also checks that the held quantity is back on
  // display.
  fireEvent(screen.getByDisplayValue('2'), 'blur');
  await pass(500);
  expect(store.requests('UPDATE_ENTRY_DETAIL')).toEqual([]);
});

test('a typed quantity is sent once, by a press that leaves the field open on a phone', async () => {
  const { store } = await open(cartOf([1, 3]));
  fireEvent.changeText(screen.getByDisplayValue('3'), '2');
  await pass(5000);
  expect(store.requests('UPDATE_ENTRY_DETAIL')).toEqual([]);

  // The flush sends the typed quantity while the field is still open. The blur that follows must
  // not send the same 2 again.
  void pendingQuantities.flush();
  await pass(0);
  fireEvent(screen.getByDisplayValue('2'), 'blur');
  await pass(500);
  const [request, ...others] = store.requests('UPDATE_ENTRY_DETAIL');
  expect([request?.payload, others]).toMatchObject([{ entryNumber: 1, qty: 2 }, []]);
  request?.payload.onSuccess({ statusCode: 'success', quantity: 2 });
  await pass(0);
});

test('a doctor’s order has one countdown for all its lines, and leaves the bag even if the partner fails', async () => {
  const cart = cartOf([1, 1], { cartUsage: 'EXPRESS', eprescriptionCode: 'RX1' });
  jest.setSystemTime(1_000_000);
  // The deadline is in seconds and the clock in milliseconds: 1,065,000 - 1,000,000 leaves 65
  // seconds, shown as 1:05.
  const { store } = await open(cart, { vaz2uz: { timeSpan: 1065, prescriptionCode: 'RX1', sessionId: 'session' } });
  expect(screen.getByText('Time left to order 1:05')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Product/ })).toBeNull();

  // Two steps, because the grace second of PrescriptionCountdown starts only in the effect that
  // follows the rendering at zero.
  await pass(65_000);
  await pass(1000);
  const cancellation = store.last('CANCEL_DOCTOR_ORDER');
  expect(cancellation.payload).toMatchObject({ SessionId: 'session', PrescriptionCode: 'RX1' });
  // The failure must not stop the end: the removal of the cart is still requested afterwards.
  cancellation.onFailure(new Error('unreachable'));
  await pass(0);
  store.last('REMOVE_HYBRIS_PRESCRIPTION_CART').onSuccess();
  await pass(5000);
  // `toBe` compares identity, so a second cancellation in the five seconds since would fail here.
  expect(store.last('CANCEL_DOCTOR_ORDER')).toBe(cancellation);
  expect(tell.mock.calls).toEqual([['vaz2uz_cart_invalid']]);
  expect(store.getState()).toMatchObject({ vaz2uz: { timeSpan: 0 }, cart: { needReloadMyBag: true } });
});

test('time that runs out during the payment cancels what was not ordered, and nothing else', async () => {
  const cart = cartOf([1], { cartUsage: 'EXPRESS', eprescriptionCode: 'RX2' });
  jest.setSystemTime(1_000_000);
  for (const isOrdered of [true, false]) {
    // Holds the payment open: the callback given to `whenPaid` is kept and called by hand below.
    const leavePayment = jest.spyOn(Interruptions, 'whenPaid').mockImplementation(() => undefined);
    // Counted from the current fake time, because the first round has already moved the clock on
    // by three seconds.
    const { store } = await open(cart, { vaz2uz: { timeSpan: Date.now() / 1000 + 2, prescriptionCode: 'RX2' } });
    await pass(2000);
    await pass(1000);
    // After an order the express bag is a new cart without the prescription code. The props still
    // hold the old one, so only the check against the store at the moment of `proceed` can tell
    // the difference.
    const carts = [isOrdered ? cartOf([], { code: 'next', cartUsage: 'EXPRESS' }) : cart];
    act(() => void store.dispatch(CartActions.getAllCartsSuccess({ baseSiteId: 'tvyhk', carts })));
    expect(store.last('CANCEL_DOCTOR_ORDER')).toBeUndefined();
    const [[proceed]] = leavePayment.mock.calls as [[() => void]];
    act(proceed);
    expect(Boolean(store.last('CANCEL_DOCTOR_ORDER'))).toBe(!isOrdered);
    leavePayment.mockRestore();
    screen.unmount();
  }
});

test.each([
  ['that was never stored', { timeSpan: 0 }],
  ['of an earlier prescription', { timeSpan: 900, prescriptionCode: 'RX0' }],
])('a deadline %s cancels nothing, and the bag can be cleared after a failure', async (_, vaz2uz) => {
  // The clock stands at 1000 seconds, so the deadline of 900 has already passed. Only the
  // comparison of the prescription codes keeps it from ending this order.
  jest.setSystemTime(1_000_000);
  const { store } = await open(cartOf([1], { cartUsage: 'EXPRESS', eprescriptionCode: 'RX1' }), { vaz2uz });
  await pass(5000);
  expect(store.last('CANCEL_DOCTOR_ORDER')).toBeUndefined();

  // The second round proves that a failed removal releases the guard against ending twice, so the
  // button works again.
  for (let attempt = 0; attempt < 2; attempt += 1) {
    press('Clear bag');
    tell.mock.lastCall?.[1]?.onRightBtnPress?.();
    const cancellation = store.last('CANCEL_DOCTOR_ORDER');
    cancellation.onSuccess();
    await pass(0);
    store.last('REMOVE_HYBRIS_PRESCRIPTION_CART').onFailure(new Error('unreachable'));
    await pass(0);
  }
  expect(store.requests('CANCEL_DOCTOR_ORDER')).toHaveLength(2);
});

test.each([
  ['stay while the bag holds medicine', { product: { ovraPrescription: true } }, false],
  ['stay while only quantities are known', { isMini: true }, false],
  ['go when the medicine has gone', {}, true],
])('the photos of a prescription %s', async (_, entry, areDeleted) => {
  // A line marked `isMini` says nothing about its product, so a missing medicine mark is no reason
  // to delete the photos there.
  const prescription = { prescription: [{ code: 'photo' }] };
  const { store } = await open(cartOf([], { entries: [{ product: { code: 'x' }, ...entry }] }), {
    cart: { prescription },
  });
  expect(Boolean(store.last('DELETE_CART_PRESCRIPTION'))).toBe(areDeleted);
});
