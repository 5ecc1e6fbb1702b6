import { testShop } from '@test/shop';
import { RNInsider } from '@/platform/insider';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CategoryActions } from '@/store/category/actions';
import type { AppAction } from '@/store/create-actions';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { InboxActions } from '@/store/inbox/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { MissionActions } from '@/store/mission/actions';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { PdpActions } from '@/store/pdp/actions';
import { SearchActions } from '@/store/search/actions';
import { connectTrackers } from './trackers';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

/** A member whose next request to the path is answered with this body. */
async function answered(path: string, body: object) {
  const app = await testShop.enter({ member: true });
  await testShop.failing({ match: `GET *${path}*`, body, times: 1 });
  return app;
}

test('no top brands are treated as an empty list', async () => {
  const { store, settled } = await answered('/topBrands', {});
  store.dispatch(CategoryActions.getCategoryMostPurchasedBrand({ memberNumber: '1' }));
  await settled();
  expect(store.getState().category.purchasedBrandsPerCategory).toEqual([]);
});

test('a search without products returns none', async () => {
  const { ask } = await answered('/products/search', {});
  const outcome = await ask((done, failed) => SearchActions.searchProductList(0, 20, 'tea', done, failed));
  expect(outcome.ok.products).toEqual([]);
});

test('null for the missions is treated as an empty list', async () => {
  const { ask } = await answered('mission', { missions: null });
  expect(await ask((done, failed) => MissionActions.getMissionDetails({}, 'current', done, failed))).toEqual({
    ok: { missions: [] },
  });
});

test('lists that the middleware refuses to an unknown device are not treated as empty', async () => {
  const { ask } = await testShop.enter({ member: true });
  await testShop.failing({ match: 'POST *', body: { status: { code: 2025 } } });
  expect(await ask((done, failed) => McouponActions.postCouponList(false, done, failed))).toHaveProperty('failed');
  expect(await ask((done, failed) => InboxActions.postInboxList(0, done, 10, failed))).toHaveProperty('failed');
});

test('an answer without the list of a card’s transactions is not treated as an empty one', async () => {
  const { ask } = await answered('/transactions', {});
  const history = (done: () => void, failed: () => void) =>
    EWalletActions.getEWalletTransactionHistory('100', '0', '', done, failed);
  expect(await ask(history)).toHaveProperty('failed');
});

test('a gateway’s web page instead of the points or stamps keeps the known values', async () => {
  const { store, settled } = await testShop.enter({ member: true });
  const load = async () => {
    store.dispatch(MemberPointsActions.getUsersUserIdMemberPointBalance());
    store.dispatch(ECouponVoucherActions.getAllEstampForCurrentCustomer());
    await settled();
    const { points, ecouponvouchers } = store.getState();
    return [points.userWsDTO, ecouponvouchers.estamps];
  };
  const known = await load();
  expect(known).toMatchObject([{ pointBalanceInformation: {} }, [{}, {}, {}, {}]]);
  await testShop.failing({ match: 'GET *', body: '<!doctype html><title>Back soon</title>' });
  expect(await load()).toEqual(known);
});

test('null for the carts is treated as no carts, and the member gets new ones', async () => {
  const { ask, store } = await answered('/carts', { carts: null });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  expect(store.getState().cart.cart.tvyhk?.standard?.code).toBeTruthy();
  await testShop.failing({ match: 'GET */carts', body: { carts: null } });
  expect(await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }))).toEqual({
    ok: { carts: [] },
  });
});

/** The answer with null for each list in it. */
const withoutLists = (answer: object): object =>
  JSON.parse(JSON.stringify(answer), (_name, value) => (Array.isArray(value) ? null : value));

const nullsIn = (value: unknown, path = ''): string[] => {
  if (value === null) return [path];
  if (typeof value !== 'object') return [];
  return Object.entries(value ?? {}).flatMap(([name, below]) => nullsIn(below, `${path}/${name}`));
};

type Answered = (answer: unknown) => void;

test.each<[string, string, (code: string, done: Answered) => AppAction]>([
  ['a cart', '/users/current/carts/{cart}', (_, getACartSuccess) => CartActions.getACart({ getACartSuccess })],
  [
    'an order',
    '/users/current/orders/{order}',
    (code, done) => OrderHistoryActions.getOrderHistoryDetails({ code }, done),
  ],
  [
    'a product',
    '/products/400080',
    (_, onSuccess) => PdpActions.getProductDetail({ productCode: '400080', isRecommendation: true, onSuccess }),
  ],
])('null for any list of %s never reaches a screen', async (_, place, request) => {
  const { ask, store, token } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 2, onSuccess, onFail }));
  const { orders } = await testShop.look('/tvyhk/users/current/orders?fields=FULL', token);
  const codes = { '{cart}': CartSelectors.cartId(store.getState()), '{order}': orders[0].code };
  const path = `/tvyhk${place.replace(/{\w+}/, (name) => codes[name as keyof typeof codes] ?? '')}`;
  const answer = await testShop.look(`${path}?fields=FULL`, token);
  const withLines = { ...answer, entries: answer.entries?.map(withoutLists) };
  for (const body of [withoutLists(answer), withLines]) {
    await testShop.failing({ match: `GET *${path}`, body });
    const given = await new Promise((resolve) => store.dispatch(request(orders[0].code, resolve)));
    expect(given).toMatchObject({ code: answer.code });
    expect(nullsIn(given).filter((path) => !path.endsWith('ovraCountryDeliveryModeMap'))).toEqual([]);
  }
});

test('a recommendation without ids returns no products', async () => {
  await answered('/recommendation/', {});
  connectTrackers();
  const answer = await new Promise((resolve) => RNInsider.getSmartRecommendation('1', 'en', 'HKD', resolve));
  expect(answer).toMatchObject({ data: [] });
});

test.each([
  ['no units', { totalUnitCount: 0 }, 0],
  ['nothing', {}, 2],
])('a quick load of the bag without its lines that tells of %s', async (_, body, units) => {
  const { store, settled, ask } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400020', qty: 2, onSuccess, onFail }));
  store.dispatch(CartActions.getMiniACart({}));
  await settled();
  await testShop.failing({ match: 'GET */carts/*', body });
  store.dispatch(CartActions.getMiniACart({}));
  await settled();
  const { entries = [] } = CartSelectors.getCartResponse(store.getState());
  expect([CartSelectors.bagCount(store.getState()), entries.length]).toEqual([units, Math.sign(units)]);
});
