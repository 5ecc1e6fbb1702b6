import { dropConnection } from '@/network/test-server';
import type { CartWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import type { AppAction } from '@/store/create-actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { testShop } from '../test-shop';

/** Every so many calls about carts fail, refused and lost by turns; 0 lets all through. */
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

  const { products } = await look('/products/search?query=::inStockFlag:true&pageSize=6');
  return {
    ...app,
    look,
    /** Products that can be bought. */
    codes: products.map((product: { defaultVariantCode: string }) => product.defaultVariantCode) as string[],
    async signIn() {
      token = await testShop.signIn();
    },
    /** Asks for something that must go well. */
    async does(request: Request) {
      expect(await app.ask(request)).not.toHaveProperty('failed');
    },
    /** The bags, when the app and the backend have the same in them. */
    async agreed() {
      // Quantities come a moment after the answer to an add.
      for (let tries = 0; tries < 40; tries += 1) {
        if (JSON.stringify(bagsHere()) === JSON.stringify(await bagsThere())) break;
        await new Promise((resolve) => setTimeout(resolve, 10));
      }
      expect(bagsHere()).toEqual(await bagsThere());
      return bagsHere();
    },
  };
}

const add =
  (code: string | undefined, qty: number): Request =>
  (onSuccess, onFail) =>
    CartActions.getCartsEntries({ code, qty, callGetACart: true, onSuccess, onFail });
const openBag: Request = (onSuccess, onFailure) =>
  CartActions.mybagInit({ refreshAllCart: true, onSuccess, onFailure });

test.each(['tvyhk', 'tvytw'])('a shopper in %s fills a bag, signs in and changes things', async (market) => {
  const { store, does, agreed, look, signIn, codes } = await shopper(market);
  const sellsExpress = CartSelectors.regionSupportExpress(store.getState());
  const [a, b, c] = codes;

  // As a guest
  await Promise.all([does(add(a, 2)), does(add(b, 1)), does(add(a, 1))]);
  expect((await agreed()).standard).toEqual([`${a} x 3`, `${b} x 1`]);

  // The bag goes along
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
    CartActions.moveCartEntriesToNextTimePurchase({ productCodes: [a], onSuccess, onFail }),
  );
  await does((ok, failed) => CartActions.getNextTimePurchaseList('', ok, failed));
  expect(store.getState().cart.nexttimepurchase?.orderEntries?.[0]?.product?.code).toBe(a);
  const name = 'WishlistForSelectiveCart';
  await does((onSuccess, onFail) => CartActions.moveNextTimePurchase({ name, productCodes: [a], onSuccess, onFail }));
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

test('with one call in ten failing everybody gets one answer, and the bag is what the answers said', async () => {
  const { store, agreed, ask, signIn, codes } = await shopper('tvysg');
  await signIn();
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  /** The bag by what the answers said. */
  const told = new Map<string, number>();
  const answers: number[] = [];
  let failures = 0;

  /** Waits for the first answer, and counts all. */
  const hear = (request: Request, succeeded: (answer: { quantity: number }) => void) =>
    new Promise<void>((resolve) => {
      const place = answers.push(0) - 1;
      const count = () => {
        answers[place] = (answers[place] ?? 0) + 1;
        resolve();
      };
      const onSuccess = (answer?: unknown) => {
        succeeded(answer as { quantity: number });
        count();
      };
      const onFailure = () => {
        failures += 1;
        count();
      };
      store.dispatch(request(onSuccess, onFailure));
    });

  failEvery = 10;
  for (let round = 0; round < 12; round += 1) {
    const some = [0, 1, 2, 3].map((step) => codes[(round * 5 + step * step) % codes.length] ?? '');
    await Promise.all(some.map((code) => hear(add(code, 1), ({ quantity }) => told.set(code, quantity))));
    const [first = ''] = some;
    const entryNumber = [...told.keys()].indexOf(first);
    const fewer: Request = (onSuccess, onFail) =>
      CartActions.updateEntryDetail({ entryNumber, qty: 1, onSuccess, onFail });
    if (entryNumber >= 0) await hear(fewer, ({ quantity }) => told.set(first, quantity));
  }
  failEvery = 0;

  await ask(openBag);
  expect(failures).toBeGreaterThan(2);
  expect(new Set(answers)).toEqual(new Set([1]));
  expect(store.getState().cart).toMatchObject({ isAddingCart: false, addToCartQueue: [] });
  expect((await agreed()).standard).toEqual([...told].map(([code, quantity]) => `${code} x ${quantity}`));
});
