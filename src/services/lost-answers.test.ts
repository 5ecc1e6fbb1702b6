import { lists, member } from '@test/requests/member';
import type { Sample } from '@test/requests/sample';
import { testShop } from '@test/shop';
import { outcomeOf } from '@/basics/outcome';
import { buildSettings } from '@/config/build/build-settings';
import { NavigationService } from '@/navigation/navigation-service';
import { httpClients } from '@/network/http-clients';
import { NetworkStatus } from '@/platform/connectivity';
import type { MemberAddress } from '@/records/address';
import { AddressActions } from '@/store/address/actions';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import type { Fault } from '../../backend/bench';
import { services } from './root-saga';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));
jest.setTimeout(120_000);

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
  // Not every backend knows the keys of requests: the app has to find out by itself.
  buildSettings.omitsIdempotencyKey = true;
});
afterAll(() => stop());

const calls = services.flatMap((service) => Object.entries(service));
const changes = new Set(calls.flatMap(([, { type, isRead }]) => (isRead ? [] : [type])));
const methods = ['POST', 'PUT', 'PATCH', 'DELETE'];

test('every call that changes something says what happens when its answer is lost', () => {
  expect(calls.filter(([, { isRead, afterLoss }]) => !isRead && !afterLoss).map(([name]) => name)).toEqual([]);
});

type Ask = Awaited<ReturnType<typeof member>>;

/** What each change of the list leaves in a shop, and what its page is told. */
async function results(samples: Sample[], press: (ask: Ask, sample: Sample) => ReturnType<Ask>) {
  const ask = await member();
  const left = [];
  for (const sample of samples) {
    const { type, heard, wantsToHear } = await press(ask, sample);
    if (!changes.has(type)) continue;
    left.push({
      type,
      heard,
      isTold: heard.length > 0 || wantsToHear.done.length === 0,
      state: await testShop.state(),
    });
  }
  return left;
}

/**
 * How the answer to a request is lost: mostly the connection closes. For every fifth request it stays open without a
 * word, until the HTTP client gives up, which takes its time here too.
 */
const wayToLose = (index: number): Fault['lose'] => (index % 5 === 2 ? 'held' : 'closed');

function limitAnswers(timeout: number): void {
  for (const { defaults } of Object.values(httpClients)) defaults.timeout = timeout;
}

type Press = Parameters<typeof results>[1];

/** The shop must hold the same as one whose answers arrived, and the pages must have heard the same. */
async function expectMadeOnce(samples: Sample[], press: Press) {
  const made = samples.filter((one) => !(Array.isArray(one) && (one[1].onlyFailures || one[1].leavesBehind)));
  const wanted = await results(made, (ask, sample) => ask(sample));
  const found = await results(made, press);
  const told = (list: typeof found) => list.map(({ state: _state, ...page }) => page);
  expect(told(found)).toEqual(told(wanted));
  for (const [index, { type, state }] of found.entries()) {
    // Line by line, so that a failure shows what was done twice, and by which request.
    const lines = (text = '') => text.split('\n').map((line) => `${type} ${line}`);
    expect(lines(state)).toEqual(lines(wanted[index]?.state));
  }
}

/** The backend acts, and its answer is lost with the connection for some seconds. Who is told so presses again. */
test.each(lists)('changes of %s are made once when their answers are lost', async (_name, samples) => {
  await expectMadeOnce(samples, async (ask, sample) => {
    const isChange = changes.has(ask.typeOf(sample));
    const lose = wayToLose(samples.indexOf(sample));
    if (isChange) {
      await testShop.failing(...methods.map((method) => ({ match: `${method} *`, lose, times: 1 })), {
        match: 'GET *',
        drop: true,
        times: 1,
      });
    }
    limitAnswers(lose === 'held' ? 500 : 30_000);
    const first = await ask(sample);
    limitAnswers(30_000);
    await testShop.failing();
    return first.heard.includes('failed') ? ask(sample) : first;
  });
});

/**
 * The connection is lost at once, and the backend acts when the app no longer looks. The shopper presses again before
 * that, and the backend recognises the press by its key. Every fourth change has none: nothing may go out until a later
 * press finds the result.
 */
test.each(lists)('changes of %s are made once by a slow backend', async (_name, samples) => {
  await expectMadeOnce(samples, async (ask, sample) => {
    if (!changes.has(ask.typeOf(sample))) return ask(sample);
    const hasKey = samples.indexOf(sample) % 4 !== 0;
    buildSettings.omitsIdempotencyKey = !hasKey;
    await testShop.failing(...methods.map((method) => ({ match: `${method} *`, actsAfterMs: 100, times: 1 })));
    let last = await ask(sample);
    await testShop.failing();
    const isOpen = () => !last.heard.includes('done') && last.wantsToHear.done.length > 0;
    if (isOpen()) last = await ask(sample);
    await testShop.untilDone();
    if (isOpen() && !hasKey) last = await ask(sample);
    buildSettings.omitsIdempotencyKey = true;
    return last;
  });
});

/** What the shopper sees after a press without a result, and what the next press on the same thing does. */
describe('once a page has shown the result', () => {
  beforeEach(() => {
    buildSettings.omitsIdempotencyKey = false;
  });

  async function lostPress(
    page: 'Cart' | 'AddressPage',
    press: (done: () => void, failed: () => void) => AppAction,
    readsBefore = 0,
  ) {
    const { ask, token } = await testShop.enter({ member: true });
    await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
    await ask(AddressActions.getAddresses);
    await testShop.failing(
      { match: 'GET *', times: readsBefore },
      { match: 'POST *', lose: 'closed', times: 1 },
      { match: 'GET *', drop: true },
    );
    expect(await ask(press)).toHaveProperty('failed');
    await testShop.failing();
    jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue(page);
    return { ask, look: (path: string) => testShop.look(`/tvyhk/users/current${path}`, token) };
  }

  test.each([
    [true, 1],
    [false, 2],
  ])('a product can be added again (deleted in between: %s)', async (isDeleted, units) => {
    const add = (onSuccess: () => void, onFail: () => void) =>
      CartActions.getCartsEntries({ code: '403200', qty: 1, onSuccess, onFail });
    const { ask, look } = await lostPress('Cart', add);
    await ask((getACartSuccess, getACartFailure) => CartActions.getACart({ getACartSuccess, getACartFailure }));
    if (isDeleted) {
      await ask((onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber: 0, onSuccess, onFail }));
    }
    expect(await ask(add)).toHaveProperty('ok');
    expect((await look('/carts?fields=FULL')).carts[0].totalUnitCount).toBe(units);
  });

  test('the products of an order can be added again', async () => {
    const orderEntries = [{ product: { code: '403200' }, quantity: 1 }];
    const orderAgain = (done: () => void, failed: () => void) =>
      CartActions.updateProductsQuantity({ orderEntries }, done, failed);
    const { ask, look } = await lostPress('Cart', orderAgain, 1);
    await ask((getACartSuccess, getACartFailure) => CartActions.getACart({ getACartSuccess, getACartFailure }));
    expect(await ask(orderAgain)).toHaveProperty('ok');
    expect((await look('/carts?fields=FULL')).carts[0].totalUnitCount).toBe(2);
  });

  test('a product that was added on a tile is not added again on its page', async () => {
    const { ask, look } = await lostPress('Cart', (onSuccess, onFail) =>
      CartActions.getCartsEntries({ code: '403200', qty: 1, onSuccess, onFail }),
    );
    const addOnPage = (onSuccess: () => void, onFail: () => void) =>
      CartActions.getCartsEntries({ code: '403200', qty: 1, callGetACart: true, onSuccess, onFail });
    expect(await ask(addOnPage)).toHaveProperty('ok');
    expect((await look('/carts?fields=FULL')).carts[0].totalUnitCount).toBe(1);
  });

  test('a deleted address can be saved again', async () => {
    const address = { firstName: 'Mei', lastName: 'Lam', mobileNumber: '61234500', addressLine1: '7 Station Avenue' };
    const save = (done: () => void, failed: () => void) =>
      AddressActions.postAddresses('FULL', address, undefined, done, failed);
    const { ask, look } = await lostPress('AddressPage', save);
    const saved = async () =>
      (await look('/addresses')).addresses.filter(
        ({ addressLine1 }: MemberAddress) => addressLine1 === address.addressLine1,
      );
    await ask(AddressActions.getAddresses);
    const [{ id }] = await saved();
    await ask((done, failed) => AddressActions.deleteAddressesAddressId('current', id, done, failed));
    expect(await saved()).toHaveLength(0);
    expect(await ask(save)).toHaveProperty('ok');
    expect(await saved()).toHaveLength(1);
  });
});

test('the result of a press just before the connection is lost is found on the return', async () => {
  const { ask } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  const listeners = new Set<(isConnected: boolean) => void>();
  let isConnected = false;
  const onChange = jest.spyOn(NetworkStatus, 'onChange').mockImplementation((listener) => {
    listeners.add(listener);
    listener(isConnected);
    return () => void listeners.delete(listener);
  });
  await testShop.failing({ match: 'POST *', lose: 'closed', times: 1 }, { match: 'GET *', drop: true });
  const answer = ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '403200', qty: 1, onSuccess, onFail }));
  // Longer than all attempts take.
  await new Promise((resolve) => setTimeout(resolve, 300));
  await testShop.failing();
  isConnected = true;
  for (const listener of listeners) listener(true);
  expect(await answer).toHaveProperty('ok');
  onChange.mockRestore();
});

test('a product for which no bag could be made is refused at once, as it was never sent', async () => {
  const { ask } = await testShop.enter({ member: true });
  await testShop.failing({ match: 'POST */carts*', drop: true });
  const { failed } = await ask((onSuccess, onFail) =>
    CartActions.getCartsEntries({ code: '403200', qty: 1, onSuccess, onFail }),
  );
  expect(outcomeOf(failed)).toBe('refused');
  expect(await testShop.seen('/entries')).toEqual([]);
  await testShop.failing();
});

test('a voucher is only refused for want of the list of the wallet if it was not sent before', async () => {
  const { ask } = await testShop.enter({ member: true });
  buildSettings.omitsIdempotencyKey = false;
  const give = () =>
    ask((done, failed) =>
      EWalletActions.transferCouponOrVoucherToAnotherMember(
        { type: 'email', value: 'arun@example.com', ticketNo: 'EV-1001-7' },
        done,
        failed,
      ),
    );
  await testShop.failing({ match: 'GET *', drop: true });
  expect(outcomeOf((await give()).failed)).toBe('refused');
  expect(await testShop.seen('/transferCoupon')).toEqual([]);
  await testShop.failing({ match: 'POST *', drop: true });
  expect(outcomeOf((await give()).failed)).toBe('unconfirmed');
  // The first press is looked up, and goes out again without another look.
  await testShop.failing({ match: 'GET *', times: 1 }, { match: 'GET *', drop: true });
  expect(await give()).toHaveProperty('ok');
  await testShop.failing();
});

test('while nobody knows whether a store coupon was redeemed, another press does not redeem it again', async () => {
  const { ask } = await testShop.enter({ member: true });
  await ask((done, failed) => McouponActions.postCouponList(false, done, failed));
  const redeem = () => ask((done, failed) => McouponActions.postRedeemCoupon(7001, done, failed));
  // The middleware does not know the device any more.
  const unknown = { match: '*/mCoupon/detail', body: { status: { code: 2025 } } };
  await testShop.failing({ match: '*/mCoupon/redeem', lose: 'closed', times: 1 }, unknown);
  await redeem();
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  expect(outcomeOf((await redeem()).failed)).toBe('unconfirmed');
  now.mockRestore();
  expect(await testShop.seen('/mCoupon/redeem')).toHaveLength(1);
  await testShop.failing();
});

test('once its code was shown, a store coupon is redeemed again by a press, and not told as redeemed before', async () => {
  const { ask } = await testShop.enter({ member: true });
  const load = () => ask((done, failed) => McouponActions.postCouponDetail(7002, done, failed));
  const redeem = () => ask((done, failed) => McouponActions.postRedeemCoupon(7002, done, failed));
  await load();
  await testShop.failing(
    { match: '*/mCoupon/redeem', lose: 'closed', times: 1 },
    { match: '*/mCoupon/detail', drop: true },
  );
  expect(outcomeOf((await redeem()).failed)).toBe('unconfirmed');
  await testShop.failing();
  const page = jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue('promotion_coupoqrcode');
  await load();
  expect(await redeem()).toHaveProperty('ok');
  page.mockRestore();
  expect((await load()).ok.data.userRedeemTimes).toBe(2);
});
