import { signIn, testServer } from '@test/server';
import { startServices } from '@test/services';
import { ApiNetworking } from '@/network/api-networking';
import { LocalRefusal, NetworkError } from '@/network/network-error';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import type { Reply } from '../engine/run';

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

const refusal: [number, object] = [400, { errors: [{ msgCode: 'E110001' }] }];

/** A guest with a cart. Adds are answered with their code; `refused` ones are not. */
function shop({ refused = [] as string[], cart = 'guid-1' } = {}) {
  const app = startServices({
    '/entries': ({ query }) => (refused.includes(query.code ?? '') ? refusal : [200, { code: query.code }]),
    '/carts': ({ query }) => [200, { guid: 'guid-1', entries: [], totalUnitCount: 0, fields: query.fields }],
  });
  if (cart) {
    app.store.dispatch(CartActions.createCartSuccess({ guid: cart, userId: 'anonymous', baseSiteId: 'tvyhk' }));
  }
  const heard: string[] = [];
  const add = (code: string, more: object = {}) =>
    new Promise<unknown>((resolve) => {
      const hear = (outcome: string) => (value: unknown) => {
        heard.push(`${code} ${outcome}`);
        resolve(value);
      };
      const callbacks = { onSuccess: hear('added'), onFail: hear('failed') };
      app.store.dispatch(CartActions.getCartsEntries({ code, qty: 1, callGetACart: true, ...callbacks, ...more }));
    });
  const sent = () => testServer.seen('/entries').map(({ query }) => query.code);
  const miniLoads = () => testServer.requests.filter(({ query }) => query.fields === 'ENTRYQTY');
  return { ...app, add, heard, sent, miniLoads };
}

test('products are added one at a time: the second is sent after the response to the first', async () => {
  const { add } = shop();
  const answers: ((reply: Reply) => void)[] = [];
  const send = jest
    .spyOn(ApiNetworking, 'koltAPINetworking')
    .mockImplementation(() => new Promise<Reply>((answer) => answers.push(answer)) as never);
  const [first, second] = ['1', '2'].map((code) => add(code, { callGetACart: false }));
  expect(send).toHaveBeenCalledTimes(1);
  answers[0]?.({ status: 200, data: {} });
  await first;
  expect(send).toHaveBeenCalledTimes(2);
  answers[1]?.({ status: 200, data: {} });
  await second;
});

test('products keep their order; after a rejected one the next is sent', async () => {
  const { add, heard, sent, miniLoads, store, settled } = shop({ refused: ['2', '4'] });
  const all = ['1', '2', '3', '4'].map((code) => add(code));
  expect(store.getState().cart.isAddingCart).toBe(true);
  const answers = await Promise.all(all);
  await settled();
  expect(sent()).toEqual(['1', '2', '3', '4']);
  expect(heard).toEqual(['1 added', '2 failed', '3 added', '4 failed']);
  expect(answers[0]).toEqual({ code: '1' });
  expect(answers[1]).toBeInstanceOf(NetworkError);
  expect(store.getState().cart).toMatchObject({ isAddingCart: false, addToCartQueue: [], loading: false });
  // One load for all of them, although the last was refused.
  expect(miniLoads()).toHaveLength(1);
});

test.each([
  ['another market', () => StoreActions.setRegion('tvysg')],
  ['a sign-out', () => LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvyhk' })],
])('after %s nothing is added to the wrong bag, and every caller gets a result', async (_name, leave) => {
  const { add, heard, sent, store } = shop();
  const all = ['1', '2', '3'].map((code) => add(code));
  store.dispatch(leave());
  await Promise.all([...all, add('4')]);
  expect(sent()).toEqual(['1', '4']);
  expect(heard).toEqual(['1 added', '2 failed', '3 failed', '4 added']);
});

test.each<[string, string, [number, object], string]>([
  ['without a cart', '', refusal, 'guid-1'],
  ['whose cart is not found', 'old', [404, {}], 'guid-1'],
  ['whose cart is refused', 'old', refusal, 'guid-1'],
  // It may be the answer of a firewall.
  ['whose cart is refused without a reason', 'old', [400, {}], 'old'],
])('a guest %s adds a product', async (_, cart, answer, expected) => {
  const { add, store } = shop({ cart });
  const { reply } = testServer;
  testServer.reply = (request) => (request.path.includes('/carts/old') ? answer : reply(request));
  const added = await add('1');
  expect([added instanceof NetworkError, CartSelectors.cartId(store.getState())]).toEqual([
    expected === 'old',
    expected,
  ]);
});

test.each([
  ['is refused is not added to the other', 'e', ['e']],
  ['was deleted is added to its successor', 'new', ['e', 'new']],
])('after a switch of bags, a product for a bag that %s', async (_, express, expected) => {
  const { add, store } = shop({ cart: '' });
  await signIn();
  const bags = (code: string) => [
    { code: 's', cartUsage: 'STANDARD' as const },
    { code, cartUsage: 'EXPRESS' as const },
  ];
  store.dispatch(CartActions.getAllCartsSuccess({ carts: bags('e'), baseSiteId: 'tvyhk' }));
  store.dispatch(CartActions.setIsExpressMode(true));
  const { reply } = testServer;
  testServer.reply = (request) => {
    if (request.path.endsWith('/carts')) return [200, { carts: bags(express) }];
    return request.path.includes('/carts/e/') ? refusal : reply(request);
  };
  const added = add('1');
  store.dispatch(CartActions.setIsExpressMode(false));
  await added;
  expect(testServer.seen('/entries').map(({ path }) => path.split('/').at(-2))).toEqual(expected);
});

test('while no bag can be loaded nothing is added, and the next press works', async () => {
  const { add, sent, store } = shop({ cart: '' });
  await signIn();
  const { reply } = testServer;
  testServer.reply = () => [503, {}];
  expect(await add('1')).toMatchObject({ outcome: 'refused' });
  testServer.reply = () => 'drop';
  expect(await add('1')).toEqual(new LocalRefusal('mybag_label_notConnected'));
  testServer.reply = (request) =>
    request.path.endsWith('/carts') ? [200, { carts: [{ code: '1', cartUsage: 'STANDARD' }] }] : reply(request);
  expect(await add('1')).toEqual({ code: '1' });
  expect(sent()).toEqual(['1']);
  expect(CartSelectors.cartId(store.getState())).toBe('1');
});

test('a member whose bags cannot be loaded keeps those in the store', async () => {
  const { ask, store } = startServices({ '/carts': () => refusal });
  await signIn();
  store.dispatch(CartActions.createCartSuccess({ code: '1', userId: 'current', baseSiteId: 'tvyhk' }));
  const { failed } = await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  expect(failed).toBeInstanceOf(NetworkError);
  expect(CartSelectors.cartId(store.getState())).toBe('1');
});
