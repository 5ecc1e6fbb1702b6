import type { OrderRecord } from '@/records/order';
import { createApp } from '../app';

const app = createApp();
let headers = {};

/** A call of Mei's in Taiwan. */
async function ask(method: string, path: string, body?: object) {
  return (await app.request(`/api/v2/tvytw${path}`, { method, headers, body: JSON.stringify(body) })).json();
}
const ordersOf = async (): Promise<OrderRecord[]> => (await ask('GET', '/users/current/orders?pageSize=20')).orders;
const post = async (path: string, body: object) =>
  (await app.request(path, { method: 'POST', body: JSON.stringify(body) })).json();

async function signIn() {
  const body = 'username=mei@example.com&password=Shopping1&grant_type=password&client_secret=secret';
  const token = await (await app.request('/authorizationserver/oauth/token', { method: 'POST', body })).json();
  headers = { authorization: `bearer ${token.access_token}` };
}

test('a line of two units takes two returns, one after the other, within 14 days', async () => {
  await signIn();
  const parcel = (await ordersOf()).find(
    ({ properStatus, entries }) => properStatus === 'PAID' && entries?.[0]?.quantity === 2,
  );
  const code = parcel?.entries?.[0]?.product?.code;
  const giveBack = async (quantity = 1) => {
    const body = {
      orderCode: parcel?.code,
      returnReason: 'WRONG_ITEM',
      returnEntries: [{ product: { code }, quantity }],
    };
    const answer = await ask('POST', '/forms/mobileCreateReturnRequestNonCashRefundForm/submit', body);
    return answer.errors?.[0].msgCode ?? 'taken';
  };
  const current = async () => (await ordersOf()).find((order) => order.code === parcel?.code);

  expect(await giveBack()).toBe('E141003');
  await post('/__control/orders', { code: parcel?.code, isToEnd: true });
  expect([await giveBack(2), await giveBack(), await giveBack(), await giveBack()]).toEqual([
    'E141004',
    'taken',
    'taken',
    expect.stringMatching(/^E14100[34]$/),
  ]);
  expect((await current())?.returnRequests?.map(({ trimmedCode }) => trimmedCode)).toEqual([
    `R${parcel?.code}`,
    `R${parcel?.code}-2`,
  ]);
  expect((await ordersOf()).some(({ returnable }) => returnable)).toBe(true);
  await post('/__control/clock', { now: new Date(Date.now() + 15 * 86_400_000).toISOString() });
  await signIn();
  expect(await current()).toHaveProperty('returnable', false);
});
