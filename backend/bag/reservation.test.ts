import { createApp } from '../app';

const app = createApp();
const carts = '/api/v2/tvyhk/users/anonymous/carts';
const code = '400080';

async function post(path: string, body?: object) {
  const headers = { 'Content-Type': 'application/json' };
  const response = await app.request(path, { method: 'POST', headers, body: JSON.stringify(body ?? {}) });
  return { status: response.status, body: (await response.json()) as { guid?: string } };
}

async function cartWithLastUnit(): Promise<(action: string) => Promise<number>> {
  const { guid } = (await post(carts)).body;
  await post(`${carts}/${guid}/entries?code=${code}&qty=1`);
  return async (action) => (await post(`${carts}/${guid}/stockReservation`, { action })).status;
}

test('reserved stock is unavailable to other bags until it is released or its time runs out', async () => {
  const start = Date.now();
  await post('/__control/stock', { code, units: 1 });
  const [one, other] = [await cartWithLastUnit(), await cartWithLastUnit()];
  expect([await one('checkoutPage'), await other('checkoutPage')]).toEqual([200, 400]);
  expect([await one('cartPage'), await other('checkoutPage')]).toEqual([200, 200]);

  await post('/__control/clock', { now: new Date(start + 14 * 60_000) });
  expect(await one('checkoutPage')).toBe(400);
  await post('/__control/clock', { now: new Date(start + 16 * 60_000) });
  expect(await one('checkoutPage')).toBe(200);
});
