/*
 * Runs the services against a test server and checks what they send, in which order, and which
 * callback hears of it. A test first calls member(), which starts the services, signs in and fills
 * the store, and may then replace testServer.reply. It dispatches through ask, which resolves with
 * the outcome under "ok" or "failed", or directly through the store followed by settled(). The
 * expectations then read the recorded requests through sent().
 */
import { signIn, testServer } from '@test/server';
import { startServices } from '@test/services';
import { Platform } from 'react-native';
import type { OrderPayload, PaymentReturn } from '@/records/order-payment';
import { AddressActions } from '@/store/address/actions';
import { BankDayActions } from '@/store/bank-day/actions';
import { CartActions } from '@/store/cart/actions';
import { OneClickPayActions } from '@/store/one-click-pay/actions';
import { PaymentActions } from '@/store/payment/actions';

// Jest lifts this call above the imports, so the services already load with the short delays.
jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
});
// The arrow is needed: stop has no value yet when this line runs, only once beforeAll has
// finished.
afterAll(() => stop());

/** A member whose cart is "bag", with a backend that accepts everything. */
async function member(market = 'tvyhk', deliveryCode = 'HomeDelivery') {
  const cart = { code: 'bag', cartUsage: 'STANDARD', deliveryMode: { code: deliveryCode } };
  const app = startServices({ '/carts': cart, '/': {} }, market);
  await signIn();
  // Orders without a cart code of their own take "bag" from here, and the delivery mode decides
  // whether the Macau currency is added.
  app.store.dispatch(CartActions.getACartSuccess({ ...cart, userId: 'current', baseSiteId: market }, false));
  return app;
}

/**
 * Both filters match substrings, so the empty defaults let everything through. The language is cut
 * out of the query: "?a=1&lang=en" becomes "?a=1", and "?lang=en" becomes empty.
 */
const sent = (part = '', only = '') =>
  testServer.requests
    .filter(({ path, method }) => path.includes(part) && method.includes(only))
    .map((request) => ({ ...request, search: request.search.replace(/[?&]lang=\w+/, '') }));

describe('placing an order', () => {
  // The query of an order without any options. cardType stays in it without a value, whereas the
  // optional pairs disappear.
  const head = '?cartId=bag&cardType=&fields=CHECKOUT_PAYMENTGATEWAY';
  const idName = Platform.OS === 'ios' ? 'ifa' : 'googleId';

  // A row holds the payload, the expected query, the market and the delivery mode. An option with
  // a falsy value is dropped, and so are an advertisingId without sskey and a recharge without an
  // amount. An empty memberCartId still wins over custCartId. Entries of orderData are kept even
  // when empty and are encoded exactly once, so "%25" turns into "%2525". The last two rows show
  // that curr=MOP takes both a market that delivers to Macau and a matching mode, in upper or
  // lower case.
  test.each<[OrderPayload, string, string?, string?]>([
    [{ isRecharge: true, advertisingId: 'ad', saveToken: false, ecid: '' }, head],
    [{ memberCartId: 'm', custCartId: 'c' }, head.replace('bag', 'm')],
    [{ memberCartId: '', custCartId: 'c' }, head.replace('bag', '')],
    [
      { custCartId: 'c', isRecharge: true, rechargeAmount: 500, cardType: 'visa' },
      '?ePrepayCardRechargeAmount=500&cartId=c&cardType=visa&fields=CHECKOUT_PAYMENTGATEWAY',
    ],
    [
      {
        ...{ shopbackid: 's', ecid: 'e', utmContent: '5', utmTerm: '4', utmCampaign: '3', utmMedium: '2' },
        ...{ utmSource: '1', advertisingId: 'ad', sskey: 'k', saveToken: true, maskedCardNo: '42', cardId: 'no' },
        orderData: { senderName: '', message: 'A & B = 100%25 #{userId}' },
        deliverySlotId: 'slot',
      },
      `${head}&deliverySlotId=slot&senderName=&message=A%20%26%20B%20%3D%20100%2525%20%23%7BuserId%7D` +
        `&maskedCardNo=42&saveToken=true&ssKey=k&${idName}=ad&utm_source=1&utm_medium=2&utm_campaign=3&utm_term=4` +
        '&utm_content=5&ecid=e&shopback=s',
    ],
    [{}, `${head}&curr=MOP`, 'tvyhk', 'MACAUPickup'],
    [{}, head, 'tvysg', 'MacauPickup'],
  ] as never)('with %j asks %s', async (...[payload, query, market, delivery]) => {
    const { ask } = await member(market, delivery);
    await ask((ok, failed) => PaymentActions.placeOrderCheckout(payload, ok, failed));
    // The outcome is not examined, but the list must hold exactly one query, so an order sent
    // twice fails the row too.
    expect(sent('/orders', 'POST').map(({ search }) => search)).toEqual([query]);
  });

  test('ignores a second order while the first is running, and accepts one after a rejection', async () => {
    const { store, settled, ask } = await member();
    // Each mock serves as both callbacks of its order, so its count is the number of outcomes,
    // whichever kind they are.
    const [first, second] = [jest.fn(), jest.fn()];
    testServer.reply = () => [400];
    store.dispatch(PaymentActions.placeOrderCheckout({}, first, first));
    // Dispatched before the first has an answer. This order is dropped, so neither of its
    // callbacks is called.
    store.dispatch(PaymentActions.placeOrderCheckout({}, second, second));
    await settled();
    expect([sent('/orders', 'POST').length, first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1, 0]);
    expect(store.getState().payment.loading).toBe(false);

    // The answer needs a code: one without a code, a payment address or form fields counts as lost
    // and starts a search for the order.
    testServer.reply = () => [200, { code: '7' }];
    expect(await ask((ok, failed) => PaymentActions.placeOrderCheckout({}, ok, failed))).toEqual({ ok: { code: '7' } });
  });
});

describe('the return from a payment provider', () => {
  async function notify(values: PaymentReturn) {
    const { ask } = await member();
    // Here the callbacks belong inside the payload, where the notification's steps look for them.
    return ask((onSuccess, onFailure) => PaymentActions.postNotifyFromPayment({ ...values, onSuccess, onFailure }));
  }
  const momo = { momoPayId: '1', phonenumber: '+84', momoToken: 'a&b', momoSkus: 'x' };

  // Only GoPay is recognised in any case, so "androidpay" takes the general branch and its query
  // passes unchanged. In the crafted rows a code stays one path segment: "%2e%2e" is encoded again
  // to "%252e%252e". The fragment "#b" is cut off, braces are encoded, and data without a leading
  // "?" become one encoded piece of the query.
  test.each<[string, PaymentReturn['linkData'], string, string?]>([
    ['gopay', '7&x=1', 'gopay/notify?order_id=7%26x%3D1'],
    ['AndroidPay', '7', 'AndroidPay/notify', 'encryptedPayload=a%2Bb%3D&orderId=7'],
    ['androidpay', '?payId=7&sig=a%2Bb', 'androidpay/notify?payId=7&sig=a%2Bb'],
    ['MoMoPay', momo, 'MoMoPay/notify?payId=1&customerNumber=%2B84&appData=a%26b&skus=x'],
    // Crafted links
    ['../../users/current/orders?x=', '?a=1', '..%2F..%2Fusers%2Fcurrent%2Forders%3Fx%3D/notify?a=1'],
    ['%2e%2e', '?a=1', '%252e%252e/notify?a=1'],
    ['..\\x', '?a={cartId}#b', '..%5Cx/notify?a=%7BcartId%7D'],
    ['OVO', '/../../../users/current', 'OVO/notify?%2F..%2F..%2F..%2Fusers%2Fcurrent'],
  ] as never)('from %s with %j goes to %s', async (...[pspCode, linkData, address, body]) => {
    // All rows pass encryptedPayload, but only the AndroidPay row expects it in the request, as
    // part of the body.
    await notify({ pspCode, linkData, encryptedPayload: 'a+b=' });
    expect(sent().map(({ path, search }) => path + search)).toEqual([`/api/v2/tvyhk/payments/${address}`]);
    if (body) expect(sent()[0]?.body).toBe(body);
  });

  // Encoding leaves dots as they are, so these codes would still alter or empty the path segment.
  // They are refused before anything is sent.
  test.each(['..', '.', ''])('from "%s" fails without a request', async (pspCode) => {
    expect(await notify({ pspCode, linkData: '?a=1' })).toHaveProperty('failed');
    expect(sent()).toEqual([]);
  });
});

test('bank offers change one after another, each completely, also after a rejection', async () => {
  const { store, settled } = await member();
  const events: string[] = [];
  // Notes the moment a request reaches the server; requests without an offer are answered but not
  // noted.
  testServer.reply = ({ query: { bankDayUid } }) => {
    if (bankDayUid) events.push(`sent ${bankDayUid}`);
    return bankDayUid === 'a' ? [400] : [200, { code: 'bag', appliedBankDayPromotions: [{ uid: 'a' }] }];
  };
  const offer = (bankDayUid: string) => ({
    bankDayUid,
    onSuccess: () => events.push(`done ${bankDayUid}`),
    onFail: () => events.push(`failed ${bankDayUid}`),
  });
  // All three are dispatched without waiting, and the last is a different action, so removing and
  // applying must share one queue.
  store.dispatch(BankDayActions.removeBankDayPromotion(offer('a')));
  store.dispatch(BankDayActions.removeBankDayPromotion(offer('b')));
  store.dispatch(BankDayActions.applyBankDayPromotion(offer('c')));
  await settled();
  // An outcome has to come before the next "sent". Requests that overlapped would put two "sent"
  // entries in a row.
  expect(events).toEqual(['sent a', 'failed a', 'sent b', 'done b', 'sent c', 'done c']);
});

test('the balances of two kinds of accounts can be requested at the same time', async () => {
  const { ask } = await member();
  const kinds = ['BANKPROMO_QX_HSBVP', 'STAFF_DISCOUNT_BALANCE'] as const;
  // map starts both requests before either is awaited. If one displaced the other, its promise
  // would stay open and the test would time out.
  const answers = kinds.map((crmAccountInfoType) =>
    ask((ok, failed) => BankDayActions.getCRMAccountBalance({ crmAccountInfoType }, ok, failed)),
  );
  expect(await Promise.all(answers)).toEqual([{ ok: { entries: [] } }, { ok: { entries: [] } }]);
});

test('every card that is sent after a synchronisation is received', async () => {
  const { store, settled } = await member('tvytw');
  // The second card follows at once, so it must neither be ignored nor replace the first.
  for (const token of ['a', 'b'])
    store.dispatch(OneClickPayActions.postOneClickPayUpdateCard({ token, cardNumber: '4' }));
  await settled();
  expect(sent('/cards/update').map(({ body }) => JSON.parse(body).token)).toEqual(['a', 'b']);
});

test('a member who has paid for the card is told so, even if the profile does not load', async () => {
  const { ask } = await member();
  // Only the transfer succeeds; whatever is requested after it gets a 400.
  testServer.reply = ({ path }) => (path.includes('/transfer/') ? [200, { memberNumber: '9' }] : [400]);
  const outcome = await ask((ok, failed) => PaymentActions.postMemberTransfer({ orderCode: '7' }, ok, failed));
  expect(outcome).toEqual({ ok: { memberNumber: '9' } });
  // Two requests prove that the profile was really asked for, and that its failure did not change
  // the outcome.
  expect(sent()).toHaveLength(2);
});

// With a form id the id goes into the query and the address itself is the body. Without one the
// query is empty and the address is wrapped in an "address" field.
test.each([
  ['createClickAndCollectInfo', '?formId=createClickAndCollectInfo', { lastName: 'Lam' }],
  ['', '', { address: { lastName: 'Lam' } }],
])('an address of the form "%s" is sent with "%s" as %j', async (formId, search, body) => {
  const { ask } = await member();
  await ask((ok, failed) => AddressActions.postAddresses('FULL', { lastName: 'Lam' }, formId, ok, failed));
  expect(sent()).toMatchObject([{ search, body: JSON.stringify(body) }]);
});
