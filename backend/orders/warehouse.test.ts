import type { OrderRecord } from '@/records/order';
import { createApp } from '../app';

const app = createApp();
const post = async (path: string, body: string) => (await app.request(path, { method: 'POST', body })).json();
const move = (code?: string) => post('/__control/orders', JSON.stringify({ code }));

test('an order goes through its stages on schedule, unless it is unpaid or has ended', async () => {
  const form = 'username=mei@example.com&password=Shopping1&grant_type=password&client_secret=secret';
  const headers = { authorization: `bearer ${(await post('/authorizationserver/oauth/token', form)).access_token}` };
  const own = async (path: string) => (await app.request(`/api/v2/tvyhk/users/current${path}`, { headers })).json();
  const orders: OrderRecord[] = (await own('/orders?pageSize=20')).orders;
  const numberOf = (status: string) => orders.find(({ properStatus }) => properStatus === status)?.displayCode;

  const paid = numberOf('PAID');
  for (const status of ['PACKING', 'SHIPPING', 'DELIVERED']) expect(await move(paid)).toEqual({ status });
  const delivered = await own(`/orders/${paid}`);
  expect(delivered).toMatchObject({ status: 'COMPLETED', cancellable: false, returnable: true });
  expect(Math.abs(Date.now() - Date.parse(delivered.completeDate))).toBeLessThan(60_000);
  expect(await move(numberOf('READY_TO_COLLECT'))).toEqual({ status: 'COLLECTED' });

  for (const status of ['PENDING_KIOSK_PAYMENT', 'CANCELLING', 'DELIVERY_FAILURE', 'DELIVERED']) {
    expect(await move(numberOf(status))).toHaveProperty('refusal');
  }
});
