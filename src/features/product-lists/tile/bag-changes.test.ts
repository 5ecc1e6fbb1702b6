import { testShop } from '@test/shop';
import { AppEvents } from '@/alerts/app-events';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { vendorRecord } from '@/platform/vendor-record';
import type { ProductWsDTO } from '@/records/product';
import { SearchActions } from '@/store/search/actions';
import { changeQuantity } from './bag-changes';
import { lineInBag } from './bag-requests';

let stop: () => void;
const toasts: string[] = [];
const limit = jest.fn();

beforeAll(async () => {
  stop = await testShop.start();
  AppEvents.addEventListener(Toast.event, ({ text }) => toasts.push(text));
  jest.spyOn(Dialogs, 'showApiError').mockImplementation((text) => void toasts.push(String(text)));
});
afterAll(() => stop());
beforeEach(() => {
  toasts.length = 0;
  limit.mockClear();
  vendorRecord.clear();
});

type Product = ProductWsDTO & { defaultVariantCode: string };

async function enter(member = false) {
  await testShop.failing();
  const { store, ask, settled, token } = await testShop.enter({ member });
  const { ok } = await ask((done, failed) => SearchActions.searchProductList(0, 40, 'lip', done, failed));
  const products: Product[] = ok.products.filter(({ stock }: Product) => stock?.stockLevelStatus === 'inStock');
  const held = (product?: Product) => lineInBag(store.getState(), product)?.quantity ?? 0;
  const elsewhere = (method: 'PATCH' | 'DELETE', line: string) =>
    testShop.changeElsewhere(method, `/tvyhk/users/current/carts/current/entries/${line}`, token);
  return { products: products as [Product, Product, Product], held, settled, elsewhere };
}
const sent = async () =>
  (await testShop.seen('/entries')).map(({ method, query }) => `${method} ${query.qty ?? ''}`.trim());
/** What was reported, as "event units". */
const reported = () =>
  vendorRecord.of().flatMap(({ values: [name, fields] }) => {
    const change = /^(add_to|remove_from)_cart$/.exec(String(name));
    return change ? `${change[1]} ${(fields as { items: { quantity: unknown }[] }).items[0]?.quantity}` : [];
  });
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
  expect(reported()).toEqual(['add_to 1', 'add_to 2', 'remove_from 1', 'remove_from 2']);
  // Once, however many are added later.
  expect(toasts).toEqual([expect.stringContaining('Added')]);
});

test.each([
  ['has made it 3', 'PATCH', '0?qty=3', [2, 1]],
  ['has removed it', 'DELETE', '0', [2, 1]],
] as const)(
  'the quantity that the tile shows and the shopper raises counts when another device %s',
  async (_, method, line, units) => {
    const { products, held, elsewhere } = await enter(true);
    for (const productData of products.slice(0, 2)) await changeQuantity({ productData }, 1, limit);
    await elsewhere(method, line);
    expect(await changeQuantity({ productData: products[0] }, 2, limit)).toBe(true);
    expect(products.slice(0, 2).map(held)).toEqual(units);
  },
);

test('a quantity is not lowered in a line that another device has removed, and the tile shows that it has gone', async () => {
  const { products, held, elsewhere, settled } = await enter(true);
  for (const productData of products.slice(0, 2)) await changeQuantity({ productData }, 3, limit);
  await elsewhere('DELETE', '0');
  expect(await changeQuantity({ productData: products[0] }, 2, limit)).toBe(false);
  await settled();
  expect(toasts.at(-1)).toContain('mybag_line_gone');
  expect(products.slice(0, 2).map(held)).toEqual([0, 3]);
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

test.each(['noStock', 'fail'])(
  'the response “%s” shows a message and is not reported as an add',
  async (statusCode) => {
    const { products, held } = await enter();
    await testShop.failing({ match: 'POST */entries*', body: { statusCode, quantity: 0 } });
    expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(false);
    expect(held(products[0])).toBe(0);
    expect(toasts).toHaveLength(1);
    expect(added()).toEqual([]);

    await testShop.failing();
    await changeQuantity({ productData: products[0] }, 1, limit);
    expect(added().length).toBeGreaterThan(0);
  },
);

test('above the limit the bag contains the allowed quantity, and the stepper explains why', async () => {
  const { products, held } = await enter();
  expect(await changeQuantity({ productData: products[0] }, 5000, limit)).toBe(false);
  expect(held(products[0])).toBeGreaterThan(0);
  expect(limit).toHaveBeenCalledTimes(1);
});

const stock = { type: 'InsufficientStockError', subject: '77', message: 'Only 1 left' };
test.each([
  [{ status: 400, body: { errors: [stock] } }, 'Only 1 left'],
  [{ drop: true }, expect.stringContaining('general_message_unconfirmed')],
])('an add that was not made keeps the bag unchanged and shows why: %j', async (fault, message) => {
  const { products, held } = await enter();
  await testShop.failing({ match: 'POST */entries*', ...fault });
  expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(false);
  expect(toasts).toEqual([message]);
  expect(held(products[0])).toBe(0);
  await testShop.failing();
  expect(await changeQuantity({ productData: products[0] }, 1, limit)).toBe(true);
});
