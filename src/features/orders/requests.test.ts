import { testShop } from '@test/shop';
import { loadOrder } from '@/flows/load-order';
import { loadOrderPage } from './requests';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const page = (...orders: object[]) => ({
  match: 'GET */orders',
  times: 1,
  body: { orders, pagination: { totalPages: 3 } },
});

test('a page without visible orders is skipped, and an order that moved to the next page shows once', async () => {
  await testShop.enter({ member: true });
  await testShop.failing(
    page({ code: '1', status: 'CHECKED_INVALID' }),
    page({ code: '2' }),
    page({ code: '2' }, { code: '3' }),
  );
  const first = await loadOrderPage({ orders: [] });
  expect(first).toEqual({ orders: [{ code: '2' }], nextPage: 2 });
  expect(await loadOrderPage(first)).toEqual({ orders: [{ code: '2' }, { code: '3' }] });
});

test('an empty response is not an order', async () => {
  await testShop.enter({ member: true });
  await testShop.failing({ match: 'GET */orders/*', body: {} });
  await expect(loadOrder('1')).rejects.toThrow('holds no order');
});
