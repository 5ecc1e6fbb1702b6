import type { VoucherRecord } from '@/records/coupon';
import { createApp } from '../app';

const app = createApp();
const cart = '/carts/current';
let token = '';

/** A call of Mei's in Hong Kong. */
async function ask(method: string, path: string, body?: object) {
  const headers = { authorization: `bearer ${token}` };
  const response = await app.request(`/api/v2/tvyhk/users/current${path}`, {
    method,
    headers,
    body: JSON.stringify(body),
  });
  return response.json();
}

const refusalOf = async (method: string, path: string, body?: object) =>
  (await ask(method, path, body)).errors?.[0].msgCode;

beforeEach(async () => {
  await app.request('/__control/reset', { method: 'POST' });
  const body = 'username=mei@example.com&password=Shopping1&grant_type=password&client_secret=secret';
  token = (await (await app.request('/authorizationserver/oauth/token', { method: 'POST', body })).json()).access_token;
  await ask('POST', '/carts');
  await ask('POST', `${cart}/entries?code=400020&qty=1`);
});

test('a paid order uses its voucher and coupon, debits the card, earns stamps and completes a mission', async () => {
  await ask('PUT', `${cart}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`);
  await ask('POST', `${cart}/coupons/FREESHIP`);
  await ask('POST', `${cart}/ovravouchers?voucherId=EV-1001-1`);
  const { amountToPay, entries, code: bag } = await ask('GET', cart);
  expect(await refusalOf('POST', `${cart}/eWallet/ePrepayCard?amount=${amountToPay.value + 1}`)).toBeDefined();
  await ask('POST', `${cart}/eWallet/ePrepayCard?amount=${amountToPay.value}`);
  const { code, errors } = await ask('POST', `/orders?cartId=${bag}`);
  expect(errors).toBeUndefined();

  expect((await ask('GET', '/eWallet/cards')).EPrepayCard.balance.value).toBeCloseTo(300 - amountToPay.value);
  expect((await ask('GET', '/ovravouchers')).vouchers[0]).toMatchObject({
    status: 'REDEEMED',
    order: { displayCode: `HK${code}` },
  });
  expect((await ask('GET', '/estamps')).estamps[0].balance).toBe(7 + Math.floor(entries[0].totalPrice.value / 50));
  await ask('POST', `${cart}/entries?code=400020&qty=1`);
  expect(await refusalOf('POST', `${cart}/coupons/FREESHIP`)).toBe('E120005');

  const { campaignId, missions } = await ask('GET', `/missions/orders/${code}`);
  expect(missions).toMatchObject([{ id: 'first-order', status: 'CAN_CLAIM' }]);
  const claim = () => refusalOf('POST', '/missions/claim', { campaignId, missionId: 'first-order' });
  expect([await claim(), await claim()]).toEqual([undefined, 'E120009']);
});

test('an order can no longer be paid once another one has used its voucher', async () => {
  const { code: bag } = await ask('GET', cart);
  const prepare = async (id: string) => {
    await ask('PUT', `/carts/${id}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`);
    expect(await refusalOf('POST', `/carts/${id}/ovravouchers?voucherId=EV-1001-1`)).toBeUndefined();
  };
  await prepare(bag);
  await ask('PUT', `${cart}/paymentMode?paymentModeId=creditcard`);
  const { code } = await ask('POST', `/orders?cartId=${bag}`);
  await ask('DELETE', `${cart}/ovravouchers/EV-1001-1`);

  const { code: other } = await ask('POST', '/carts');
  await ask('POST', `/carts/${other}/entries?code=400020&qty=1`);
  await prepare(other);
  const { amountToPay } = await ask('GET', `/carts/${other}`);
  await ask('POST', `/carts/${other}/eWallet/ePrepayCard?amount=${amountToPay.value}`);
  expect(await refusalOf('POST', `/orders?cartId=${other}`)).toBeUndefined();

  const body = JSON.stringify({ market: 'tvyhk', code, card: '4242424242424242' });
  const { url } = await (await app.request('/__control/payments', { method: 'POST', body })).json();
  expect(new URL(url).searchParams.get('errorCode')).toBe('E120005');
});

test('points that one order has spent no longer pay for the other bag', async () => {
  const { code: bag } = await ask('GET', cart);
  const { code: other } = await ask('POST', '/carts');
  await ask('POST', `/carts/${other}/entries?code=400020&qty=1`);
  const { pointBalanceInformation } = await ask('GET', '/points/balance');
  const all = Math.floor(pointBalanceInformation.overallAllowRedeemMoney.value);
  for (const id of [bag, other]) {
    expect(await refusalOf('POST', `/carts/${id}/paywithpoints`, { pointsMoney: all })).toBeUndefined();
  }
  await ask('PUT', `${cart}/deliverymode?deliveryModeId=HomeDelivery-tvyhk`);
  await ask('POST', `${cart}/eWallet/ePrepayCard?amount=${(await ask('GET', cart)).amountToPay.value}`);
  expect(await refusalOf('POST', `/orders?cartId=${bag}`)).toBeUndefined();
  const left = (await ask('GET', '/points/balance')).pointBalanceInformation.overallAllowRedeemMoney;
  expect(left.value).toBeLessThan(all);
  expect((await ask('GET', `/carts/${other}`)).payWithPointsMoneyValue).toEqual(left);
});

test('a coupon applies once it is collected, and only while the bag meets its conditions', async () => {
  expect(await refusalOf('POST', `${cart}/coupons/SUNCARE20`)).toBe('E120007');
  await ask('POST', '/grabCoupons/SUNCARE20');
  expect(await refusalOf('POST', `${cart}/coupons/SUNCARE20`)).toBe('E120008');

  await ask('POST', `${cart}/entries?code=400020&qty=9`);
  await ask('POST', `${cart}/coupons/GLOW50`);
  expect((await ask('GET', cart)).orderDiscounts.value).toBe(50);
  await ask('PATCH', `${cart}/entries/0?qty=1`);
  const small = { totalUnitCount: 1, orderDiscounts: { value: 0 }, appliedVoucherDetails: [] };
  expect(await ask('GET', cart)).toMatchObject(small);
});

test('vouchers beyond the price of the goods are refused, and not used up when the bag shrinks', async () => {
  await ask('DELETE', `${cart}/entries/0`);
  await ask('POST', `${cart}/entries?code=400860&qty=1`);
  const apply = ({ voucherCode, voucherSourceType, value }: VoucherRecord) =>
    refusalOf('POST', `${cart}/ovravouchers?voucherId=${voucherCode}&type=${voucherSourceType}&amount=${value}`);
  const applied = async () =>
    (await ask('GET', cart)).appliedVoucherDetails.map(({ voucherCode }: VoucherRecord) => voucherCode);
  const [first, second] = (await ask('GET', '/ovravouchers?validationUsage=CHECKOUT')).vouchers;
  expect(await apply(first)).toBeUndefined();
  expect(await apply(second)).toBe('E120010');
  await ask('PATCH', `${cart}/entries/0?qty=6`);
  expect(await apply(second)).toBeUndefined();
  expect(await applied()).toEqual([first.voucherCode, second.voucherCode]);
  await ask('PATCH', `${cart}/entries/0?qty=1`);
  expect(await applied()).toEqual([first.voucherCode]);
});
