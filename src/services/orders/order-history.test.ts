import { testShop } from '@test/shop';
import { InboxActions } from '@/store/inbox/actions';
import { LoginActions } from '@/store/login/actions';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const orders = (payload?: object) => (done: () => void, failed: () => void) =>
  OrderHistoryActions.getOnlineOrderHistory(payload, done, failed);

test('orders are loaded page by page, without those that were never placed', async () => {
  const { ask } = await testShop.enter({ member: true });
  const [first, second] = [await ask(orders()), await ask(orders({ currentPage: 1, userId: null }))];
  const statuses = [...first.ok.orders, ...second.ok.orders].map(({ status }) => status);
  expect(first.ok.pagination.totalPages).toBe(2);
  expect(statuses).toHaveLength(first.ok.pagination.totalResults - 1);
  expect(statuses).not.toContain('CHECKED_INVALID');
  const all = await ask((done, failed) => Vaz2uzActions.getHybrisAllOrders({ baseSiteId: 'tvyhk' }, done, failed));
  expect(all.ok).toHaveLength(first.ok.pagination.totalResults);
});

test('an order that is not packed yet can be cancelled, a finished one cannot', async () => {
  const { ask } = await testShop.enter({ member: true });
  const { ok } = await ask(orders());
  const cancel = (code: string) =>
    ask((done, failed) => OrderHistoryActions.cancelOrder({ code, reason: 'CHANGED_MIND' }, done, failed));
  const codeOf = (wanted: string) => ok.orders.find(({ status }: { status: string }) => status === wanted).code;
  expect((await cancel(codeOf('CREATED'))).ok.status).toBe('CANCELLED');
  expect((await cancel(codeOf('COMPLETED'))).failed.getErrorCode()).toBe('E141001');
});

test('a search waits until the shopper stops typing', async () => {
  const { store, settled } = await testShop.enter();
  const heard: string[] = [];
  for (const text of ['a', 'ab', 'abc']) {
    store.dispatch(OrderHistoryActions.handleSearchTextInputDelay(30, () => heard.push(text)));
  }
  await settled();
  expect(heard).toEqual(['abc']);
});

test('a guest has no subscriptions, and no request is sent', async () => {
  const { store, settled } = await testShop.enter();
  const heard = jest.fn();
  store.dispatch(OrderHistoryActions.getSubscriptionHistory({}, heard, heard));
  await settled();
  expect(heard).not.toHaveBeenCalled();
  expect(await testShop.seen('/subscriptions')).toEqual([]);
  expect(store.getState().orderHistory.loading).toBe(false);
});

test('a consultation searches the orders of all pages, or fails completely', async () => {
  const { ask } = await testShop.enter({ member: true });
  const load = () => ask((done, failed) => Vaz2uzActions.getHybrisAllOrders({ baseSiteId: 'tvyhk' }, done, failed));
  const page = { match: 'GET */orders', body: { orders: [{ code: '1' }], pagination: { totalPages: '3' } } };
  await testShop.failing(page);
  expect((await load()).ok).toHaveLength(3);
  expect((await testShop.seen('/orders')).map(({ query }) => query.currentPage)).toEqual(['0', '1', '2']);
  await testShop.failing({ ...page, times: 1 }, { match: page.match, drop: true });
  expect(await load()).toHaveProperty('failed');
});

test('an invalid profile is reloaded before the messages are counted', async () => {
  const { store, settled } = await testShop.enter({
    member: true,
    buConfig: { config: { FAULT_CHECK_PROFILE: true } },
  });
  store.dispatch(LoginActions.setUserProfile({ baseSiteId: 'tvyhk', userGroups: [{ uid: 'member' }] }));
  store.dispatch(InboxActions.postInboxCount());
  await settled();
  const paths = (await testShop.seen('')).slice(-2).map(({ path }) => path);
  expect(paths).toEqual([expect.stringMatching(/users\/current$/), expect.stringMatching(/inbox\/count$/)]);
  expect(store.getState().inbox.inboxCountInfoList?.length).toBeGreaterThan(0);
});

test('the messages of members without an email address are not counted, and their number is unknown', async () => {
  const { store, settled } = await testShop.enter({ member: true, email: 'paper@example.com' });
  store.dispatch(InboxActions.postInboxCount());
  await settled();
  expect(await testShop.seen('/inbox/count')).toEqual([]);
  expect(store.getState().inbox.inboxCountInfoList).toBeUndefined();
});

test('an opened message is marked as read', async () => {
  const { ask, store, settled } = await testShop.enter({ member: true });
  const unread = async () => {
    store.dispatch(InboxActions.postInboxCount());
    await settled();
    return store.getState().inbox.inboxCountInfoList?.find(({ status }) => status === 'unread')?.count ?? 0;
  };
  const before = await unread();
  const { ok: page } = await ask((done) => InboxActions.postInboxList(0, done, 10));
  store.dispatch(InboxActions.postInboxUpdate([page[0].id], 'READ'));
  await settled();
  expect(store.getState().inbox.action).toBe('POST_INBOX_UPDATE_SUCCESS');
  expect(store.getState().appUi.loading).toBe(false);
  expect(await unread()).toBe(before - 1);
  expect((await testShop.seen('/inbox/update'))[0]?.body).toMatchObject({ inboxType: 'PERSONAL' });
});
