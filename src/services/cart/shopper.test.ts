import { dropConnection } from '@test/server';
import { testShop } from '@test/shop';
import type { CartWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import type { AppAction } from '@/store/create-actions';
import { DeliveryActions } from '@/store/delivery/actions';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

/** Every n-th call about carts fails, alternately refused and lost; 0 lets all succeed. */
let failEvery = 0;
let calls = 0;

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start((request, env) => {
    if (!failEvery || !request.url.includes('/carts')) return undefined;
    calls += 1;
    if (calls % failEvery) return undefined;
    const isLost = calls % (2 * failEvery) === 0;
    return isLost ? dropConnection(env) : Response.json({ errors: [{ msgCode: 'E1' }] }, { status: 400 });
  });
});
afterAll(() => stop());
afterEach(() => {
  failEvery = 0;
});
jest.setTimeout(30_000);

type Request = (onSuccess: () => void, onFailure: () => void) => AppAction;
/** Lines as "code x quantity". */
const linesOf = (cart: CartWsDTO | undefined) =>
  (cart?.entries ?? []).map(({ product, quantity }) => `${product?.code} x ${quantity}`);

async function shopper(market: string) {
  const app = await testShop.enter({ market });
  const { store } = app;
  let token = '';
  const look = (path: string) => testShop.look(`/${market}${path}`, token);

  async function bagsThere() {
    if (!token) {
      const cart = await look(`/users/anonymous/carts/${CartSelectors.cartId(store.getState())}`);
      return { standard: linesOf(cart), express: linesOf(cart) };
    }
    const { carts }: { carts: CartWsDTO[] } = await look('/users/current/carts');
    const bag = (usage: string) => linesOf(carts.find(({ cartUsage }) => cartUsage === usage));
    return { standard: bag('STANDARD'), express: bag('EXPRESS') };
  }
  const bagsHere = () => ({
    standard: linesOf(CartSelectors.getStandardCartResponse(store.getState())),
    express: linesOf(CartSelectors.getExpressCartResponse(store.getState())),
  });

  const found: ProductWsDTO[] = (await look('/products/search?query=::inStockFlag:true&pageSize=40')).products;
  // Products of a supplier cannot be moved to the express bag.
  const products = found.filter(({ stock, ovraIsSDD }) => Number(stock?.stockLevel) >= 20 && !ovraIsSDD).slice(0, 6);
  return {
    ...app,
    look,
    /** Products with plenty of stock. */
    codes: products.map(({ defaultVariantCode = '' }) => defaultVariantCode),
    async signIn() {
      token = await testShop.signIn();
    },
    /** Sends a request that must succeed. */
    async does(request: Request) {
      expect(await app.ask(request)).not.toHaveProperty('failed');
    },
    /** Compares the bags of the app and the backend, and returns them when they are equal. */
    async agreed() {
      // Quantities come a moment after the answer to an add.
      await app.settled();
      expect(bagsHere()).toEqual(await bagsThere());
      return bagsHere();
    },
  };
}

const add =
  (code: string | undefined, qty: number): Request =>
  (onSuccess, onFail) =>
    CartActions.getCartsEntries({ code, qty, callGetACart: true, onSuccess, onFail });
const loadBag: Request = (getACartSuccess, getACartFailure) =>
  CartActions.getACart({ isFull: true, getACartSuccess, getACartFailure });
const openBag: Request = (onSuccess, onFailure) =>
  CartActions.mybagInit({ refreshAllCart: true, onSuccess, onFailure });

test.each(['tvyhk', 'tvytw'])('a shopper in %s fills a bag, signs in and changes things', async (market) => {
  const { store, does, agreed, look, signIn, codes } = await shopper(market);
  const sellsExpress = CartSelectors.regionSupportExpress(store.getState());
  const [a, b, c] = codes;

  // As a guest
  await Promise.all([does(add(a, 2)), does(add(b, 1)), does(add(a, 1))]);
  expect((await agreed()).standard).toEqual([`${a} x 3`, `${b} x 1`]);

  // The guest's bag is merged
  const oldCartId = CartSelectors.cartGUID(store.getState());
  await signIn();
  await does((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  expect((await agreed()).standard).toEqual([]);
  const toMergeCartGuid = CartSelectors.cartGUID(store.getState());
  await does((ok, failed) => CartActions.createCart({ oldCartId, toMergeCartGuid }, ok, failed));
  await does(openBag);
  expect(store.getState().appUi.loading).toBe(false);
  expect((await agreed()).standard).toEqual([`${a} x 3`, `${b} x 1`]);

  // Lines, a code and the delivery
  await does((onSuccess, onFail) => CartActions.updateEntryDetail({ entryNumber: 0, qty: 5, onSuccess, onFail }));
  await does(loadBag);
  expect((await agreed()).standard).toEqual([`${a} x 5`, `${b} x 1`]);
  await does((onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber: 1, onSuccess, onFail }));
  await does((ok, failed) => CouponCodeActions.applyCouponCode('welcome10', ok, failed));
  await does((ok, failed) => DeliveryActions.setDeliveryMode({ deliveryModeId: 'PickupDelivery' }, ok, failed));
  expect((await agreed()).standard).toEqual([`${a} x 5`]);
  const bag = CartSelectors.getCartResponse(store.getState());
  expect(bag.deliveryMode?.type).toBe('PICKUP_IN_STORE');
  expect(bag.amountToPay).toEqual((await look(`/users/current/carts/${bag.code}`)).amountToPay);
  expect(bag.orderDiscounts?.value).toBeGreaterThan(0);

  // For later, and back again
  await does((onSuccess, onFail) =>
    CartActions.moveCartEntriesToNextTimePurchase({ productCodes: [`${a}`], onSuccess, onFail }),
  );
  await does(loadBag);
  expect((await agreed()).standard).toEqual([]);
  await does((ok, failed) => CartActions.getNextTimePurchaseList('', ok, failed));
  expect(store.getState().cart.nexttimepurchase?.orderEntries?.[0]?.product?.code).toBe(a);
  const name = 'WishlistForSelectiveCart';
  await does((onSuccess, onFail) =>
    CartActions.moveNextTimePurchase({ name, productCodes: [`${a}`], onSuccess, onFail }),
  );
  await does(openBag);
  expect((await agreed()).standard).toEqual([`${a} x 5`]);

  // The other bag
  if (sellsExpress) {
    store.dispatch(CartActions.setIsExpressMode(true));
    await does(add(c, 2));
    expect(await agreed()).toEqual({ standard: [`${a} x 5`], express: [`${c} x 2`] });
    await does((ok, failed) => CartActions.moveEntries({ entryNumbers: [0] }, ok, failed));
    await does(openBag);
    expect(await agreed()).toEqual({ standard: [], express: [`${c} x 2`, `${a} x 5`] });
  }
});

type Bag = 'standard' | 'express';

/** A shopper who trusts the answers: `told` is what the bags must contain according to them. */
async function trustingShopper(market: string) {
  const app = await shopper(market);
  const told: Record<Bag, Map<string, number>> = { standard: new Map(), express: new Map() };
  const answers: string[][] = [];

  /** Waits for the first answer, collects all, and returns whether it was a success. */
  const hear = (request: Request, succeeded = () => {}) =>
    new Promise<boolean>((resolve) => {
      const heard: string[] = [];
      answers.push(heard);
      const onSuccess = () => {
        heard.push('done');
        succeeded();
        resolve(true);
      };
      const onFailure = () => {
        heard.push('failed');
        resolve(false);
      };
      app.store.dispatch(request(onSuccess, onFailure));
    });

  /** Adds some products at once, then changes the first line, removes it or keeps it for later. */
  async function fill(bag: Bag, round: number, changes: ('fewer' | 'remove' | 'later')[]) {
    const lines = told[bag];
    const some = [0, 1, 2, 3].map((step) => app.codes[(round * 5 + step * step) % app.codes.length] ?? '');
    await Promise.all(some.map((code) => hear(add(code, 1), () => lines.set(code, (lines.get(code) ?? 0) + 1))));
    const [first = ''] = lines.keys();
    const change = changes[round % changes.length];
    if (change === 'fewer') {
      const fewer: Request = (onSuccess, onFail) =>
        CartActions.updateEntryDetail({ entryNumber: 0, qty: 1, onSuccess, onFail });
      await hear(fewer, () => lines.set(first, 1));
    } else {
      const remove: Request = (onSuccess, onFail) =>
        change === 'remove'
          ? CartActions.deleteCartEntry({ entryNumber: 0, onSuccess, onFail })
          : CartActions.moveCartEntriesToNextTimePurchase({ productCodes: [first], onSuccess, onFail });
      await hear(remove, () => lines.delete(first));
    }
  }

  const keepTrying = async (request: Request) => {
    while (!(await hear(request)));
  };
  return { ...app, told, answers, fill, keepTrying };
}

test.each([
  ['tvyhk', 0],
  ['tvyhk', 4],
  ['tvysg', 7],
])(
  'in %s, with one call in ten failing, every caller gets one result and the bags match them',
  async (market, start) => {
    const { store, agreed, ask, settled, signIn, told, answers, fill, keepTrying } = await trustingShopper(market);
    const rounds = [0, 1, 2, 3, 4];
    [failEvery, calls] = [10, start];

    for (const round of rounds) await fill('standard', round, ['fewer', 'remove']);
    const oldCartId = CartSelectors.cartGUID(store.getState());
    await settled();
    await signIn();
    // A bag that could not be created fails no load, so this repeats until both exist.
    const bags = () => Object.values(store.getState().cart.cart[market] ?? {});
    do await keepTrying((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
    while (!bags().every(({ code }) => code));
    const toMergeCartGuid = CartSelectors.cartGUID(store.getState());
    await keepTrying((ok, failed) => CartActions.createCart({ oldCartId, toMergeCartGuid }, ok, failed));
    await keepTrying((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));

    for (const round of rounds) await fill('standard', round, ['later', 'fewer', 'remove']);
    store.dispatch(CartActions.setIsExpressMode(true));
    for (const round of rounds) await fill('express', round, ['fewer', 'later']);
    await settled();
    failEvery = 0;

    await ask(openBag);
    const lines = (bag: Bag) => [...told[bag]].map(([code, quantity]) => `${code} x ${quantity}`);
    expect(await agreed()).toEqual({ standard: lines('standard'), express: lines('express') });
    expect(answers.filter((heard) => heard.length !== 1)).toEqual([]);
    expect(answers.filter(([heard]) => heard === 'failed').length).toBeGreaterThan(0);
    expect(store.getState().cart).toMatchObject({ isAddingCart: false, addToCartQueue: [], loading: false });
  },
);
