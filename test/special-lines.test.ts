import { testShop } from '@test/shop';
import { AlertEvents } from '@/alerts/alert-events';
import type { AlertModel } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { changeBag as changeByStrip } from '@/features/content/strip/bag-change';
import { changeBag as changeByPurchase } from '@/features/orders/store-purchases/requests';
import { changeQuantity } from '@/features/product-lists/tile/bag-changes';
import type { CartWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { AppConfigActions } from '@/store/app-config/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { AppAction } from '@/store/create-actions';
import { SubscriptionActions } from '@/store/subscription/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

// What is more than a product that is bought once: every control that changes a bag must treat it alike.

jest.mock('@/features/product-lists', () => ({
  ...jest.requireActual('@/features/product-lists/tile/bag-requests'),
  ...jest.requireActual('@/features/product-lists/tile/bag-messages'),
  ...jest.requireActual('@/features/product-lists/tile/settle-bag-change'),
  ...jest.requireActual('@/features/product-lists/tile/warning-pop-up'),
}));

/**
 * Resolves to true when the bag was changed and to false when the change was refused or declined.
 */
type Change = (product: ProductWsDTO, quantity: number) => Promise<boolean>;
/**
 * The tile takes the product inside an object and needs a callback, so it is wrapped; the store
 * purchase already has the right signature.
 */
const steppers: [name: string, change: Change][] = [
  ['tile', (productData, quantity) => changeQuantity({ productData }, quantity, jest.fn())],
  ['strip', (product, quantity) => changeByStrip(product, quantity)],
  ['store purchase', changeByPurchase],
];
const productOf = (code: string): ProductWsDTO => ({ code, defaultVariantCode: code });

let stop: () => void;
const alerts: AlertModel[] = [];
beforeAll(async () => {
  stop = await testShop.start();
  AppEvents.addEventListener(AlertEvents.AlertType.POPUP, (alert) => alerts.push(alert));
});
afterAll(() => stop());
beforeEach(() => {
  // Empties the array in place, because the listener keeps pushing to this same array.
  alerts.length = 0;
});

/**
 * Puts a prescription into the express bag beside an empty standard bag. The carts are written to
 * the store alone, so the shop knows nothing of them, and a refusal has to come from the app.
 */
async function enterWithPrescription() {
  const { store, ask } = await testShop.enter({ member: true });
  const entries = [{ entryNumber: 0, quantity: 1, product: { code: '403600' } }];
  const prescribed: CartWsDTO = { code: 'rx', cartUsage: 'EXPRESS', eprescriptionCode: 'RX1', entries };
  const standard: CartWsDTO = { code: 'own', cartUsage: 'STANDARD', entries: [] };
  store.dispatch(CartActions.getAllCartsSuccess({ baseSiteId: 'tvyhk', carts: [prescribed, standard] }));
  store.dispatch(CartActions.setIsExpressMode(true));
  // Counted after the member has signed in, so that the requests of entering are left out. An
  // empty text matches every path.
  const before = (await testShop.seen('')).length;
  // Reading is allowed, so GET requests do not count as a change.
  const sent = async () => (await testShop.seen('')).slice(before).filter(({ method }) => method !== 'GET');
  return { ask, sent };
}

describe.each(steppers)('the stepper of a %s', (_, change) => {
  test('counts and removes what was bought once, and no subscription', async () => {
    const { store, ask } = await testShop.enter({ member: true });
    const subscriptionOffer = { frequency: 3, subscriptionInstance: { instance: 1 } };
    const parameters = { product: { code: '403200' }, quantity: 1, subscriptionOffer };
    await ask((done, failed) => SubscriptionActions.addSubscriptionProduct({ parameters }, done, failed));
    // Loads the bag with the subscription into the store, where `lines` reads it. Without a
    // failure callback, a failed request would leave the test waiting until it times out.
    await ask((done) => CartActions.getMiniACart({ getMiniACartSuccess: done }));
    const lines = () => store.getState().cart.cart.tvyhk?.standard?.entries?.map(({ quantity }) => quantity);
    // The subscription is the first line, with quantity 1. Asking for 1 adds a second line, asking
    // for 2 raises that line alone, and asking for 0 removes it, which leaves [1].
    for (const [quantity, expected] of [
      [1, [1, 1]],
      [2, [1, 2]],
      [0, [1]],
    ] as const) {
      expect(await change(productOf('403200'), quantity)).toBe(true);
      expect(lines()).toEqual(expected);
    }
    // Nothing bought once is left now, so a second removal must not fall back on the subscription.
    await change(productOf('403200'), 0);
    expect(lines()).toEqual([1]);
  });

  test('adds nothing to a doctor’s prescription, and takes nothing out of it', async () => {
    const { sent } = await enterWithPrescription();
    // Three attempts follow: a new product, a higher quantity and a removal. Each must be refused
    // with one message, hence the three alerts below.
    expect(await change(productOf('400080'), 1)).toBe(false);
    expect(await change(productOf('403600'), 2)).toBe(false);
    expect(await change(productOf('403600'), 0)).toBe(false);
    expect(await sent()).toEqual([]);
    expect(alerts.map(({ message }) => message)).toEqual(Array(3).fill(expect.stringContaining('vaz2uz_cart_no_edit')));
  });

  test('says why nothing changes when another device has put a prescription into the bag', async () => {
    const { store, ask } = await testShop.enter({ market: 'tvysg', member: true });
    // The cart must exist before its id can be read for the prescription.
    await ask((onSuccess) => CartActions.getAllCarts({ onSuccess }));
    const cartId = CartSelectors.cartId(store.getState());
    const orderEntries = [{ product: { code: '403600' }, quantity: 1 }];
    const prescribed = { baseSiteId: 'tvysg', cartId, ePrescriptionCode: 'RX1', orderEntries };
    // The carts are not fetched again after this step, so the stepper starts from what the store
    // holds by now.
    await ask((done, failed) => Vaz2uzActions.setHybrisPrescriptionCart(prescribed, done, failed));
    // With the message list loaded the alert shows words, where the test above expects the key.
    await ask((onSuccess) => AppConfigActions.getAppMsgList({ onSuccess }));
    expect(await change(productOf('400080'), 1)).toBe(false);
    expect(alerts.map(({ message }) => message)).toEqual([expect.stringContaining('cannot be changed')]);
  });

  test('adds goods for adults once the shopper has confirmed their age', async () => {
    await testShop.enter();
    const product = { ...productOf('404020'), ovraIsAdultOnly: true };
    for (const answer of ['onLeftBtnPress', 'onRightBtnPress'] as const) {
      // Not awaited yet, because the change waits for the shopper's answer. The question must
      // already be in `alerts` when the next line looks for it.
      const changing = change(product, 1);
      alerts.at(-1)?.[answer]();
      AlertEvents.showAlert({ alertType: AlertEvents.AlertType.POPUP, hide: true });
      // The left button declines and gives false, the right one confirms and gives true.
      expect(await changing).toBe(answer === 'onRightBtnPress');
    }
    // Its neighbours in the bag were asked for already.
    expect(await change(product, 2)).toBe(true);
    // Counts the alerts with a left button, which are the questions. There were two, one for each
    // answer, so raising the quantity to 2 asked nothing.
    expect(alerts.filter(({ leftBtnTxt }) => leftBtnTxt)).toHaveLength(2);
  });
});

type Ask = (onSuccess: () => void, onFail: () => void) => AppAction;
const parameters = { product: { code: '403200' }, quantity: 1 };
// Each row dispatches a cart request directly, without a stepper in between, so the refusal cannot
// depend on a control that checks first.
test.each<[what: string, ask: Ask]>([
  ['a product', (onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 1, onSuccess, onFail })],
  ['a subscription', (done, failed) => SubscriptionActions.addSubscriptionProduct({ parameters }, done, failed)],
  ['an old order', (d, f) => CartActions.updateProductsQuantity({ orderId: '1', orderEntries: [] }, d, f)],
  ['the other bag', (d, f) => CartActions.moveEntries({ entryNumbers: [0] }, d, f)],
  ['a gift', (d, f) => CartActions.postGWPSample({ code: '910001', promoNumber: 70001, qty: 1 }, d, f)],
  [
    'the saved list',
    (onSuccess, onFail) => CartActions.moveNextTimePurchase({ productCodes: ['1'], onSuccess, onFail }),
  ],
  ['a quantity', (onSuccess, onFail) => CartActions.updateEntryDetail({ entryNumber: 0, qty: 2, onSuccess, onFail })],
  ['a removal', (onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber: 0, onSuccess, onFail })],
  [
    'a line saved for later',
    (onSuccess, onFail) =>
      CartActions.moveCartEntriesToNextTimePurchase({ cartId: 'rx', productCodes: ['403600'], onSuccess, onFail }),
  ],
])('a prescription is not changed by %s', async (_, request) => {
  const { ask, sent } = await enterWithPrescription();
  // Failing is not enough, since the shop could have refused the request too. The next check shows
  // that nothing but reads was sent.
  expect(await ask(request)).toHaveProperty('failed');
  expect(await sent()).toEqual([]);
});
