import { createApp } from '../app';

const app = createApp();
const cart = '/users/current/carts/current';
let token = '';

/** A call of Mei's in Hong Kong. */
async function ask(method: string, path: string, body?: object) {
  const headers = { authorization: `bearer ${token}` };
  return (await app.request(`/api/v2/tvyhk${path}`, { method, headers, body: JSON.stringify(body) })).json();
}
const own = (path: string) => ask('GET', `/users/current${path}`);
const cancel = async (code: string, reason?: string) =>
  (await ask('POST', '/users/current/orders/cancel', { code, reason })).errors?.[0].msgCode;

const holdings = async () => ({
  stock: (await ask('GET', '/products/400020')).stock,
  wallet: (await own('/eWallet/cards')).EPrepayCard.balance.value,
  voucher: (await own('/ovravouchers')).vouchers[0].status,
  stamps: (await own('/estamps')).estamps[0].balance,
  points: (await own('/points/balance')).pointBalanceInformation.overallPointsBalance,
});

test('cancelling a paid order returns what it used, once', async () => {
  const body = 'username=mei@example.com&password=Shopping1&grant_type=password&client_secret=secret';
  token = (await (await app.request('/authorizationserver/oauth/token', { method: 'POST', body })).json()).access_token;
  await app.request('/__control/stock', { method: 'POST', body: JSON.stringify({ code: '400020', units: 3 }) });
  const before = await holdings();

  await ask('POST', '/users/current/carts');
  await ask('POST', `${cart}/entries?code=400020&qty=3`);
  await ask('PUT', `${cart}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`);
  await ask('POST', `${cart}/coupons/FREESHIP`);
  await ask('POST', `${cart}/ovravouchers?voucherId=EV-1001-1`);
  const { amountToPay, code: bag } = await ask('GET', cart);
  await ask('POST', `${cart}/eWallet/ePrepayCard?amount=${amountToPay.value}`);
  const { code } = await ask('POST', `/users/current/orders?cartId=${bag}`);
  for (const [name, value] of Object.entries(await holdings())) expect(before).not.toHaveProperty(name, value);

  expect(await cancel(code)).toBe('E150011');
  expect([await cancel(code, 'TOO_SLOW'), await cancel(code, 'TOO_SLOW')]).toEqual([undefined, 'E141001']);
  expect(await holdings()).toEqual(before);
  const paid = expect.closeTo(amountToPay.value);
  expect((await own('/eWallet/transactions?cardId=6270000000001001&pageSize=2')).results).toMatchObject([
    { transactionType: 'REFUND', amount: { value: paid }, balance: { value: before.wallet }, orderCode: `HK${code}` },
    { transactionType: 'PAYMENT', orderCode: `HK${code}` },
  ]);
  expect(await own(`/orders/HK${code}`)).toMatchObject({ status: 'CANCELLED', cancellable: false, consignments: [] });
  await ask('POST', `${cart}/entries?code=400020&qty=1`);
  expect((await ask('POST', `${cart}/coupons/FREESHIP`)).errors).toBeUndefined();
});
