/*
 * Tests the loader of a tab, the bell and the bag changes against a fake store that collects the
 * dispatched actions. Nothing answers by itself: each test takes an action from the list and calls
 * its success or failure callback, which also lets it choose the order of the responses.
 */
import { fakeStore } from '@test/fake-store';
import { FaEventLog } from '@/analytics/fa-event-log';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { pressBell } from './back-in-stock';
import { changeBag } from './bag-change';
import { type Question, TabLoader } from './tab-loader';

// Replaces the feature's entry point by three of its real files, so the bag logic runs as it is.
// Whatever bag-change imports from there must come from one of these files, or it is undefined in
// this test.
jest.mock('@/features/product-lists', () => ({
  ...jest.requireActual('@/features/product-lists/tile/bag-requests'),
  ...jest.requireActual('@/features/product-lists/tile/settle-bag-change'),
  ...jest.requireActual('@/features/product-lists/tile/warning-pop-up'),
}));

/**
 * TabLoader dispatches its search only after the promise of its question has resolved, so tests
 * wait a tick before they look for the request.
 */
const tick = () => new Promise((resolve) => setImmediate(resolve));
// The callbacks of a request stand in its action.
// biome-ignore lint/suspicious/noExplicitAny: see above
const last = (actions: AppAction[]): any => actions.at(-1);
const reply = (code: string, totalPages = 1) => ({ products: [{ code }], pagination: { totalPages } });

test('each tab gets its own response, also when the responses arrive in another order', async () => {
  const store = fakeStore({ cart: {}, store: {} });
  currentStore.keep(store as never);
  // The last action is taken right after the tick, while it still belongs to the loader just
  // opened.
  const open = async (query: string) => {
    const loader = new TabLoader(async () => ({ query, pageSize: 10 }), jest.fn());
    loader.open();
    await tick();
    return { loader, request: last(store.actions) };
  };
  const first = await open('a');
  const second = await open('b');
  // The second tab is answered first. A has two pages and B one, which the checks for further
  // pages rely on.
  second.request.searchProductListSuccess(reply('B'));
  first.request.searchProductListSuccess(reply('A', 2));
  expect([first.loader.products, second.loader.products]).toEqual([[{ code: 'A' }], [{ code: 'B' }]]);
  // The loading overlay would block presses on the page in front.
  expect(first.request.isEnableLoading).toBe(false);

  const before = store.actions.length;
  // B has loaded its only page, so no request follows.
  second.loader.loadMore();
  expect(store.actions).toHaveLength(before);
  first.loader.loadMore();
  // The second call comes while the first is still loading and must not request the same page
  // twice.
  first.loader.loadMore();
  expect(store.actions).toHaveLength(before + 1);
  last(store.actions).searchProductListFailure();
  // A failed later page leaves the loaded products in place and the tab ready; only a tab without
  // products fails.
  expect(first.loader).toMatchObject({ status: 'ready', products: [{ code: 'A' }] });
});

test('a failed search can be retried, and a service that never responds ends with a timeout', async () => {
  const store = fakeStore({ cart: {}, store: {} });
  currentStore.keep(store as never);
  const loader = new TabLoader(async () => ({ query: 'a', pageSize: 10 }), jest.fn());
  loader.open();
  await tick();
  last(store.actions).searchProductListFailure();
  expect(loader.status).toBe('failed');
  // The question was found the first time and is kept, so only the search is repeated.
  await loader.load();
  last(store.actions).searchProductListSuccess(reply('A'));
  expect(loader).toMatchObject({ status: 'ready', products: [{ code: 'A' }] });

  const source = jest.fn(() => Promise.reject<Question>('no connection'));
  const broken = new TabLoader(source, jest.fn());
  await broken.load();
  expect(broken.status).toBe('failed');
  await broken.load();
  // A rejected question is not kept, so each attempt asks the source again.
  expect(source).toHaveBeenCalledTimes(2);

  // The fake clock has to be in place before the loader starts its time limit.
  jest.useFakeTimers();
  const silent = new TabLoader(() => new Promise<Question>(() => undefined), jest.fn());
  silent.open();
  await jest.advanceTimersByTimeAsync(10_000);
  // Needed before the next test, whose waiting relies on the real setImmediate.
  jest.useRealTimers();
  // Running out of time counts as having no question: the tab is ready and empty, not failed.
  expect(silent.status).toBe('ready');
});

test('pressing a bell again before its response sends nothing more', async () => {
  const user = { user: { tvysg: { access_token: 'a' } } };
  const store = fakeStore({ store: { region: 'tvysg' }, user, pdp: {} });
  currentStore.keep(store as never);
  const press = () => pressBell({ code: 'BP_1', defaultVariantCode: '1' });
  press();
  press();
  expect(store.actions).toHaveLength(1);
  // The failure ends the wait for this product, so the press after it sends a second request.
  last(store.actions).isFailure();
  await new Promise(setImmediate);
  press();
  expect(store.actions).toHaveLength(2);
  last(store.actions).isSuccess();
});

test('a change that the bag rejects returns false', async () => {
  const store = fakeStore({ cart: { cart: {} }, store: { region: 'tvyhk' }, app: { appMsgList: [] }, user: {} });
  currentStore.keep(store as never);
  const change = changeBag({ code: 'BP_1', defaultVariantCode: '1' }, 1, undefined);
  // The request is recognised by its quantity, wherever it stands among the actions.
  const { payload } = store.actions.find((action) => JSON.stringify(action).includes('"qty":1')) as never as {
    payload: { code: string; onFail: () => void };
  };
  // The bag takes the code of the variant, not that of the product.
  expect(payload.code).toBe('1');
  payload.onFail();
  expect(await change).toBe(false);
});

test('what one press takes out is reported, not the whole line', async () => {
  const product = { code: 'BP_1', defaultVariantCode: '1' };
  const standard = { entries: [{ entryNumber: 0, quantity: 3, product: { code: '1' } }] };
  const store = fakeStore({ cart: { cart: { tvyhk: { standard } } }, store: { region: 'tvyhk' }, app: {}, user: {} });
  currentStore.keep(store as never);
  const report = jest.spyOn(FaEventLog, 'sendRemoveFromCartEventLog').mockResolvedValue();
  // Not awaited, because the promise can't resolve before the response that the test gives further
  // down.
  void changeBag(product, 2);
  await tick();
  expect(report).not.toHaveBeenCalled();
  last(store.actions).payload.onSuccess({ statusCode: 'success', quantity: 2 });
  await tick();
  // The first two arguments, the mode and the item, are skipped. The line falls from 3 to 2, so 1
  // unit is expected.
  expect(report.mock.calls.map(([, , ...units]) => units)).toEqual([[{ quantity: 1 }, 1]]);
});
