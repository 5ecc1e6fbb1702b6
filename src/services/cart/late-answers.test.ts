import { testShop } from '@test/shop';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import { LoginActions } from '@/store/login/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const add = CartActions.getCartsEntries({ code: '400020', qty: 2 });

async function memberWithProduct() {
  const app = await testShop.enter({ member: true });
  app.store.dispatch(add);
  await app.settled();
  return app;
}

test.each([
  ['a whole cart', CartActions.getACart({ isFull: true })],
  ['quantities', CartActions.getMiniACart({ isLiveStream: true })],
])('%s of the standard bag stay there when the shopper has switched to the express one', async (_name, load) => {
  const { store, settled } = await memberWithProduct();
  const express = CartSelectors.getExpressCartResponse(store.getState());
  store.dispatch(load);
  store.dispatch(CartActions.setIsExpressMode(true));
  await settled();
  expect(CartSelectors.getStandardCartResponse(store.getState()).totalUnitCount).toBe(2);
  expect(CartSelectors.getExpressCartResponse(store.getState())).toEqual(express);
});

test('after a sign-out nothing of the member’s bag returns or remains', async () => {
  const { store, settled, ask } = await memberWithProduct();
  await ask((done, failed) => CartActions.getNextTimePurchaseList('', done, failed));
  const letThrough = testShop.holdBack('/users/current/carts');
  const late = ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await testShop.whenHeld();
  store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvyhk' }));
  const guest = (await ask((done, failed) => CartActions.createCart({}, done, failed))).ok;
  letThrough();
  expect(await late).toHaveProperty('failed');
  await settled();
  expect(CartSelectors.cartId(store.getState())).toBe(guest.guid);
  expect(store.getState().cart).toMatchObject({ loading: false, nexttimepurchase: undefined });
});

test('a slow first load does not lose the product that a new guest added meanwhile', async () => {
  const { store, settled, ask } = await testShop.enter();
  const letThrough = testShop.holdBack('/carts');
  store.dispatch(CartActions.getAllCarts());
  await testShop.whenHeld();
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ ...add.payload, onSuccess, onFail }));
  letThrough();
  await settled();
  expect(CartSelectors.getCartResponse(store.getState()).totalUnitCount).toBe(2);
});

test('an empty response does not replace a guest’s bag', async () => {
  const { store, settled } = await testShop.enter();
  store.dispatch(add);
  await settled();
  const cartId = CartSelectors.cartId(store.getState());
  await testShop.failing({ match: 'GET */carts/*', body: '' });
  store.dispatch(CartActions.getACart({}));
  store.dispatch(CartActions.getAllCarts());
  await settled();
  expect(cartId).not.toBe('');
  expect(CartSelectors.cartId(store.getState())).toBe(cartId);
});

test.each([
  ['a whole cart', CartActions.getACart({}), '/carts/'],
  ['all carts', CartActions.getAllCarts(), '/users/current/carts'],
  ['quantities', CartActions.getMiniACart({}), '/carts/'],
])('a product that was added while %s loaded stays in the bag', async (_name, load, path) => {
  const { store, settled, ask } = await memberWithProduct();
  const letThrough = testShop.holdBack(path);
  store.dispatch(load);
  await testShop.whenHeld();
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ ...add.payload, onSuccess, onFail }));
  await ask((getMiniACartSuccess) => CartActions.getMiniACart({ getMiniACartSuccess }));
  letThrough();
  await settled();
  expect(CartSelectors.bagCount(store.getState())).toBe(4);
});

test('a load that was repeated after a change is stored, though another one was answered before the change', async () => {
  const { store, settled, ask } = await memberWithProduct();
  const letThrough = testShop.holdBack('/carts/');
  store.dispatch(CartActions.getMiniACart({}));
  await testShop.whenHeld();
  await ask((getMiniACartSuccess) => CartActions.getMiniACart({ getMiniACartSuccess }));
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ ...add.payload, onSuccess, onFail }));
  letThrough();
  await settled();
  expect(CartSelectors.bagCount(store.getState())).toBe(4);
});

test('a slow load does not bring back the total from before a discount code', async () => {
  const { store, settled, ask } = await memberWithProduct();
  const load = () =>
    ask((onSuccess, onFail) => CartActions.getAllCarts({ skipSetDeliveryMode: true, onSuccess, onFail }));
  const total = () => CartSelectors.getCartResponse(store.getState()).totalPrice?.value;
  const letThrough = testShop.holdBack('/users/current/carts');
  store.dispatch(CartActions.getACart({ isFull: true }));
  await testShop.whenHeld();
  await load();
  const before = total();
  await ask((done, failed) => CouponCodeActions.applyCouponCode('WELCOME10', done, failed));
  await load();
  const discounted = total();
  letThrough();
  await settled();
  expect(discounted).toBeLessThan(before ?? 0);
  expect(total()).toBe(discounted);
});

test('a product that was saved for later while that list was loading stays in it', async () => {
  const { store, settled, ask } = await memberWithProduct();
  const letThrough = testShop.holdBack('WishlistFor');
  store.dispatch(CartActions.getNextTimePurchaseList(''));
  await testShop.whenHeld();
  const cartId = CartSelectors.cartId(store.getState());
  await ask((onSuccess, onFail) =>
    CartActions.moveCartEntriesToNextTimePurchase({ cartId, productCodes: ['400020'], onSuccess, onFail }),
  );
  await ask((done, failed) => CartActions.getNextTimePurchaseList('', done, failed));
  letThrough();
  await settled();
  expect(store.getState().cart.nexttimepurchase?.orderEntries).toHaveLength(1);
});

test.each([
  ['done', 'ok', { lose: 'closed' }],
  ['not done', 'failed', { drop: true }],
] as const)(
  'a move to or from the saved products that is refused after a lost answer was %s',
  async (_, heard, loss) => {
    const { ask } = await memberWithProduct();
    const [productCodes, name] = [['400020'], 'WishlistForSelectiveCart'];
    const save = () =>
      ask((onSuccess, onFail) => CartActions.moveCartEntriesToNextTimePurchase({ productCodes, onSuccess, onFail }));
    const restore = () =>
      ask((onSuccess, onFail) => CartActions.moveNextTimePurchase({ name, productCodes, onSuccess, onFail }));
    const refused = { match: 'POST *', status: 400, body: { errors: [{ msgCode: 'E110023' }] } };
    const results = [];
    for (const move of [save, restore]) {
      await testShop.failing({ match: 'POST *', ...loss, times: 1 }, refused);
      results.push(Object.keys(await move()));
      await testShop.failing();
      if (move === save) await save();
    }
    expect(results).toEqual([[heard], [heard]]);
  },
);
