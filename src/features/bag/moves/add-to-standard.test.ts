import { testShop } from '@test/shop';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { addToStandardBag, forgetEarlierAdd, missingFromBag } from './add-to-standard';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const express = { a: 2, b: 1 };
test.each([
  ['the first add', express, { a: 3 }, { a: 3 }, express, { a: 3, b: 0 }],
  ['the same again', express, { a: 5, b: 1 }, { a: 3 }, {}, { a: 3, b: 0 }],
  ['one more unit since', { a: 3, b: 1 }, { a: 5, b: 1 }, { a: 3 }, { a: 1 }, { a: 3, b: 0 }],
  ['one taken out of the standard bag again', express, { a: 5 }, { a: 3 }, { b: 1 }, { a: 3, b: 0 }],
  ['an ordered standard bag', express, {}, { a: 3 }, express, { a: 0, b: 0 }],
])('what the standard bag still lacks: %s', (_, wanted, standard, before, missing, own) => {
  expect(missingFromBag(wanted, standard, before)).toEqual({ missing, before: own });
});

test.each([
  ['other products', '400020', { 400080: 1, 400020: 1 }],
  ['the same products', '400080', { 400080: 2 }],
])('after a lost answer the next express bag is added too: %s', async (_, next, expected) => {
  const { token } = await testShop.enter({ member: true });
  const loadBags = () => ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));
  const add = (code: string) =>
    ask((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty: 1, onSuccess, onFail }));
  await loadBags();
  dispatch(CartActions.setIsExpressMode(true));
  await add('400080');
  await loadBags();
  await testShop.failing(
    { match: 'GET *', times: 1 },
    { match: 'POST */fromCart*', lose: 'closed', times: 1 },
    { match: 'GET *', drop: true },
  );
  await expect(addToStandardBag()).rejects.toBeDefined();
  await testShop.failing();

  // As after its order.
  await ask((onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber: 0, onSuccess, onFail }));
  await forgetEarlierAdd();
  await add(next);
  await loadBags();
  await addToStandardBag();
  const { carts } = await testShop.look('/tvyhk/users/current/carts?fields=FULL', token);
  const [standard] = carts.filter(({ cartUsage }: CartWsDTO) => cartUsage === 'STANDARD');
  const lines: OrderEntryWsDTO[] = standard.entries;
  expect(Object.fromEntries(lines.map(({ product, quantity }) => [product?.code, quantity]))).toEqual(expected);
});
