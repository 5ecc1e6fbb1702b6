import { testShop } from '@test/shop';
import { AlertEvents } from '@/alerts/alert-events';
import type { AlertModel } from '@/alerts/alert-model';
import { AppEvents } from '@/alerts/app-events';
import { Toast } from '@/alerts/toast';
import { vendorRecord } from '@/platform/vendor-record';
import type { ProductWsDTO } from '@/records/product';
import { CartActions } from '@/store/cart/actions';
import { SearchActions } from '@/store/search/actions';
import { SubscriptionActions } from '@/store/subscription/actions';
import { changeQuantity } from './bag-changes';
import { lineInBag } from './bag-requests';

let stop: () => void;
const toasts: string[] = [];
const alerts: AlertModel[] = [];
const limit = jest.fn();

beforeAll(async () => {
  stop = await testShop.start();
  AppEvents.addEventListener(Toast.event, ({ text }) => toasts.push(text));
  AppEvents.addEventListener(AlertEvents.AlertType.POPUP, (alert) => alerts.push(alert));
});
afterAll(() => stop());
beforeEach(() => {
  toasts.length = 0;
  alerts.length = 0;
  limit.mockClear();
  vendorRecord.clear();
});

type Product = ProductWsDTO & { defaultVariantCode: string };

async function enter(member = false) {
  await testShop.failing();
  const { store, ask } = await testShop.enter({ member });
  const { ok } = await ask((done, failed) => SearchActions.searchProductList(0, 40, 'lip', done, failed));
  const products: Product[] = ok.products.filter(({ stock }: Product) => stock?.stockLevelStatus === 'inStock');
  const held = (product?: Product) => lineInBag(store.getState(), product)?.quantity ?? 0;
  return { products: products as [Product, Product, Product], held };
}
const sent = async () =>
  (await testShop.seen('/entries')).map(({ method, query }) => `${method} ${query.qty ?? ''}`.trim());
const added = () => vendorRecord.of().filter(({ values }) => /add_to_cart/i.test(String(values[0])));

test.each([false, true])('adds, increases, decreases and removes (member: %p)', async (member) => {
  const { products, held } = await enter(member);
  const tile = { productData: products[0], index: 4, onPressAddToCart: jest.fn() };
  for (const quantity of [1, 3, 2]) {
    expect(await changeQuantity(tile, quantity, limit)).toBe(true);
    expect(held(products[0])).toBe(quantity);
  }
  tile.onPressAddToCart.mockClear();
  const removal = changeQuantity(tile, 0, limit);
  expect(await removal).toBe(true);
  expect(held(products[0])).toBe(0);
  expect(tile.onPressAddToCart).toHaveBeenCalledTimes(1);
  expect(await sent()).toEqual(['POST 1', 'POST 2', 'PATCH 2', 'DELETE']);
  expect(toasts).toEqual([]);
});

test('lines that are removed at the same time do not remove other lines', async () => {
  const { products, held } = await enter();
  const [first, second, third] = products;
  for (const productData of products.slice(0, 3)) await changeQuantity({ productData }, 2, limit);
  await Promise.all([
    changeQuantity({ productData: first }, 0, limit),
    changeQuantity({ productData: second }, 1, limit),
    changeQuantity({ productData: third }, 0, limit),
  ]);
  expect([first, second, third].map(held)).toEqual([0, 1, 0]);
});

test('a response without stock shows a message and is not reported as an add', async () => {
  const { products, held } = await enter();
  await testShop.failing({ match: 'POST */entries*', body: { statusCode: 'noStock', quantity: 0 } });
  expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(false);
  expect(held(products[0])).toBe(0);
  expect(toasts).toHaveLength(1);
  expect(added()).toEqual([]);

  await testShop.failing();
  await changeQuantity({ productData: products[0] }, 1, limit);
  expect(added().length).toBeGreaterThan(0);
});

test('above the limit the bag contains the allowed quantity, and the stepper explains why', async () => {
  const { products, held } = await enter();
  expect(await changeQuantity({ productData: products[0] }, 5000, limit)).toBe(false);
  expect(held(products[0])).toBeGreaterThan(0);
  expect(limit).toHaveBeenCalledTimes(1);
});

test.each([
  [
    { status: 400, body: { errors: [{ type: 'InsufficientStockError', subject: '77', message: 'Only 1 left' }] } },
    'Only 1 left',
  ],
  [{ drop: true }, expect.stringContaining('failed')],
])('a rejected add keeps the bag unchanged and shows why: %j', async (fault, message) => {
  const { products, held } = await enter();
  await testShop.failing({ match: 'POST */entries*', ...fault });
  expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(false);
  expect(toasts).toEqual([message]);
  expect(held(products[0])).toBe(0);
  await testShop.failing();
  expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(true);
});

test('a stepper counts and removes what was bought once, and no subscription', async () => {
  const { store, ask } = await testShop.enter({ member: true });
  const subscriptionOffer = { frequency: 3, subscriptionInstance: { instance: 1 } };
  const parameters = { product: { code: '403200' }, quantity: 1, subscriptionOffer };
  await ask((done, failed) => SubscriptionActions.addSubscriptionProduct({ parameters }, done, failed));
  await ask((done) => CartActions.getMiniACart({ getMiniACartSuccess: done }));
  const lines = () => store.getState().cart.cart.tvyhk?.standard?.entries?.map(({ quantity }) => quantity);
  const tile = { productData: { code: '403200', defaultVariantCode: '403200' } };
  for (const [quantity, expected] of [
    [1, [1, 1]],
    [2, [1, 2]],
    [0, [1]],
  ] as const) {
    expect(await changeQuantity(tile, quantity, limit)).toBe(true);
    expect(lines()).toEqual(expected);
  }
  expect(await changeQuantity(tile, 0, limit)).toBe(false);
  expect(lines()).toEqual([1]);
});

test('nothing is added to a doctor’s prescription, or taken out of it', async () => {
  const { store } = await testShop.enter({ member: true });
  const entries = [{ entryNumber: 0, quantity: 1, product: { code: '403600' } }];
  const cart = { code: 'rx', cartUsage: 'EXPRESS' as const, eprescriptionCode: 'RX1', entries };
  store.dispatch(CartActions.getAllCartsSuccess({ baseSiteId: 'tvyhk', carts: [cart] }));
  store.dispatch(CartActions.setIsExpressMode(true));
  const tileOf = (code: string) => ({ productData: { code, defaultVariantCode: code } });
  expect(await changeQuantity(tileOf('400080'), 1, limit)).toBe(false);
  expect(await changeQuantity(tileOf('403600'), 2, limit)).toBe(false);
  expect(await changeQuantity(tileOf('403600'), 0, limit)).toBe(false);
  expect(await sent()).toEqual([]);
  expect(toasts).toEqual([]);
  expect(alerts.map(({ message }) => message)).toEqual(Array(3).fill(expect.stringContaining('vaz2uz_cart_no_edit')));
});

test('goods for adults are added once the shopper has confirmed their age', async () => {
  const { held } = await enter();
  const productData = { code: '404020', defaultVariantCode: '404020', ovraIsAdultOnly: true };
  for (const answer of ['onLeftBtnPress', 'onRightBtnPress'] as const) {
    const change = changeQuantity({ productData }, 1, limit);
    const question = alerts.at(-1);
    question?.[answer]();
    AlertEvents.showAlert({ alertType: AlertEvents.AlertType.POPUP, hide: true });
    expect(await change).toBe(answer === 'onRightBtnPress');
  }
  expect(held(productData)).toBe(1);
  // Its neighbours in the bag were asked for already.
  expect(await changeQuantity({ productData }, 2, limit)).toBe(true);
  expect(alerts.filter(({ leftBtnTxt }) => leftBtnTxt)).toHaveLength(2);
});
