import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { ask, change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { SubscriptionActions } from '@/store/subscription/actions';
import { gifts, products } from '../../../../backend/shop/products';
import { changeQuantity, removeLines, saveLines } from './bag-changes';

// The app has long given up when a backend acts that needs 400 ms.
jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 10] }));

const [a, b, c, d] = products
  .filter(({ variants, traits }) => variants[0].stock > 20 && !traits.approved)
  .map(({ variants }) => variants[0].code) as [string, string, string, string];
const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => undefined);
let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
beforeEach(() => tell.mockClear());

async function openBag() {
  const { store, token } = await testShop.enter({ member: true });
  const load = () => ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await load();
  const cart = () => CartSelectors.getCartResponse(store.getState());
  return {
    load,
    add: (code: string, qty = 1) =>
      ask((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty, onSuccess, onFail })),
    line: (code: string) => cart().entries?.find(({ product }) => product?.code === code) ?? {},
    // As when the reload after a change fails: the store keeps the old numbers.
    target: { cartCode: cart().code, reload: async () => undefined },
    async held() {
      const { entries } = await testShop.look('/tvyhk/users/current/carts/current', token);
      return entries.map((entry: { product: { code: string }; quantity: number }) => [
        entry.product.code,
        entry.quantity,
      ]);
    },
    elsewhere: (method: 'PATCH' | 'DELETE', line: string) =>
      testShop.changeElsewhere(method, `/tvyhk/users/current/carts/current/entries/${line}`, token),
    isLoading: () => store.getState().appUi.loading,
  };
}

test('after a removal no line is changed by its old entry number', async () => {
  const bag = await openBag();
  for (const code of [a, b, c]) await bag.add(code);
  await bag.load();
  const [first, second] = [bag.line(a), bag.line(b)];
  await removeLines(bag.target, [first]);

  await testShop.failing({ match: 'GET */carts*', status: 400, times: 1 });
  expect(await changeQuantity(bag.target, second, 5)).toBe(false);
  expect(tell).toHaveBeenCalledTimes(1);
  expect(bag.isLoading()).toBe(false);

  expect(await changeQuantity(bag.target, second, 5)).toBe(true);
  expect(await bag.held()).toEqual([
    [b, 5],
    [c, 1],
  ]);
});

test('a gift that disappears between two removals does not redirect the second to another line', async () => {
  const bag = await openBag();
  await bag.add(d, 10);
  const gift = gifts[0]?.variants[0].code ?? '';
  await ask((done, failed) => CartActions.postGWPSample({ code: gift, promoNumber: '70001', qty: 1 }, done, failed));
  for (const code of [a, b]) await bag.add(code);
  await bag.add(c, 10);
  await bag.load();
  await changeQuantity(bag.target, bag.line(d), 1);
  // Now only the last line earns the gift.
  expect(await bag.held()).toEqual([
    [d, 1],
    [gift, 1],
    [a, 1],
    [b, 1],
    [c, 10],
  ]);

  await removeLines(bag.target, [bag.line(a), bag.line(c)]);
  expect(await bag.held()).toEqual([
    [d, 1],
    [b, 1],
  ]);
});

test('saving a whole bag for later leaves its subscription there, with its plan', async () => {
  const bag = await openBag();
  const subscriptionOffer = { frequency: 3, subscriptionInstance: { instance: 1 } };
  const parameters = { product: { code: '403200' }, quantity: 1, subscriptionOffer };
  await ask((done, failed) => SubscriptionActions.addSubscriptionProduct({ parameters }, done, failed));
  await bag.add(a);
  await bag.load();
  expect(await saveLines(bag.target, [bag.line('403200'), bag.line(a)])).toBe(true);
  await bag.load();
  expect(await bag.held()).toEqual([['403200', 1]]);
  expect(bag.line('403200').selectedSubscriptionOffer).toMatchObject(subscriptionOffer);
});

describe('after another device has removed the first line', () => {
  async function openOutdatedBag() {
    const bag = await openBag();
    for (const code of [a, b, c]) await bag.add(code);
    await bag.load();
    await bag.elsewhere('DELETE', '0');
    return bag;
  }

  test.each<[string, (bag: Awaited<ReturnType<typeof openBag>>) => Promise<boolean>, unknown[]]>([
    ['a removal removes its own line', (bag) => removeLines(bag.target, [bag.line(b)]), [[c, 1]]],
    [
      'a quantity is that of its own line',
      (bag) => changeQuantity(bag.target, bag.line(b), 4),
      [
        [b, 4],
        [c, 1],
      ],
    ],
    [
      'removing the first line too is done',
      (bag) => removeLines(bag.target, [bag.line(a)]),
      [
        [b, 1],
        [c, 1],
      ],
    ],
  ])('%s', async (_, press, left) => {
    const bag = await openOutdatedBag();
    expect(await press(bag)).toBe(true);
    expect(await bag.held()).toEqual(left);
    expect(tell).not.toHaveBeenCalled();
  });

  test('what moves to the express bag is what was chosen', async () => {
    const bag = await openOutdatedBag();
    const move = (code: string) => {
      const { entryNumber = 0 } = bag.line(code);
      const payload = { entryNumbers: [entryNumber], products: [{ code }] };
      return change((done, failed) => CartActions.moveEntries(payload, done, failed));
    };
    expect(await move(b)).toMatchObject({ kind: 'done' });
    expect(await bag.held()).toEqual([[c, 1]]);
    expect(await move(a)).toMatchObject({ kind: 'refused', error: { isOwn: true } });
    expect(await bag.held()).toEqual([[c, 1]]);
  });

  test('it cannot be saved for later', async () => {
    const bag = await openOutdatedBag();
    expect(await saveLines(bag.target, [bag.line(a)])).toBe(false);
    expect(tell.mock.calls).toEqual([[expect.stringContaining('mybag_line_gone')]]);
  });

  test('its quantity cannot be changed: the shopper is told, and sees the bag as it is', async () => {
    const bag = await openOutdatedBag();
    const reload = jest.fn(async () => undefined);
    expect(await changeQuantity({ ...bag.target, reload }, bag.line(a), 2)).toBe(false);
    expect(tell.mock.calls).toEqual([[expect.stringContaining('mybag_line_gone')]]);
    expect(reload).toHaveBeenCalledTimes(1);
    expect(await bag.held()).toEqual([
      [b, 1],
      [c, 1],
    ]);
  });
});

test('the quantity that the shopper asked for counts, whatever another device has made it', async () => {
  const bag = await openBag();
  await bag.add(a);
  await bag.load();
  await bag.elsewhere('PATCH', '0?qty=3');
  await changeQuantity(bag.target, bag.line(a), 2);
  expect(await bag.held()).toEqual([[a, 2]]);
});

describe('a removal that a slow backend makes later takes no other product', () => {
  const late = { match: 'DELETE *entries/2', actsAfterMs: 400, times: 1 };

  async function bagOfFour() {
    const bag = await openBag();
    for (const code of [a, b, c, d]) await bag.add(code);
    await bag.load();
    await testShop.failing(late);
    return bag;
  }
  const left = (...codes: string[]) => codes.map((code) => [code, 1]);

  test('of several: the others stay in the bag', async () => {
    const bag = await bagOfFour();
    expect(await removeLines(bag.target, [bag.line(a), bag.line(c)])).toBe(false);
    await testShop.untilDone();
    expect(await bag.held()).toEqual(left(a, b, d));
  });

  test.each<[string, (bag: Awaited<ReturnType<typeof openBag>>) => Promise<unknown>]>([
    ['removed', (bag) => removeLines(bag.target, [bag.line(a)])],
    ['saved for later', (bag) => saveLines(bag.target, [bag.line(a)])],
    [
      'moved to the express bag',
      (bag) => {
        const payload = { entryNumbers: [bag.line(a).entryNumber ?? 0], products: [{ code: a }] };
        return ask((done, failed) => CartActions.moveEntries(payload, done, failed));
      },
    ],
  ])('when the next product is %s', async (_, takeOut) => {
    const bag = await bagOfFour();
    expect(await removeLines(bag.target, [bag.line(c)])).toBe(false);
    const toast = jest.spyOn(Toast, 'show');
    await takeOut(bag);
    expect(toast).toHaveBeenCalledWith(I18n.translate('mybag_line_lateChangeMade'));
    await testShop.untilDone();
    expect(await bag.held()).toEqual(left(b, d));
  });
});
