import { inMarket } from '@test/in-market';
import type { OrderRecord } from '@/records/order';
import { holdsContents } from './order-contents';

const line = (code: string, quantity: number, more = {}) => ({ product: { code }, quantity, ...more });
const wanted = { quantities: { A: 2, B: 1 }, amount: 99.96 };

test.each<[string, OrderRecord, boolean]>([
  ['the same', { entries: [line('B', 1), line('A', 2)], amountToPay: { value: 99.96 } }, true],
  [
    'rounded, with a gift',
    { entries: [line('A', 2), line('B', 1), line('G', 1, { isGwp: true })], amountToPay: { value: 100 } },
    true,
  ],
  ['split into two lines', { entries: [line('A', 1), line('B', 1), line('A', 1)], totalPrice: { value: 99.96 } }, true],
  ['another quantity', { entries: [line('A', 1), line('B', 1)], amountToPay: { value: 99.96 } }, false],
  ['fewer products', { entries: [line('A', 2)], amountToPay: { value: 99.96 } }, false],
  ['another product', { entries: [line('A', 2), line('B', 1), line('C', 1)], amountToPay: { value: 99.96 } }, false],
  ['another price', { entries: [line('A', 2), line('B', 1)], amountToPay: { value: 79.96 } }, false],
  ['a top-up', { amountToPay: { value: 100 } }, false],
])('an order that is %s', (_case, order, expected) => {
  expect(holdsContents(order, wanted)).toBe(expected);
});

test('Indonesia rounds small orders to a hundred rupiah, too', () => {
  inMarket('tvyid');
  const order = { entries: [line('A', 1)], amountToPay: { value: 34_500 } };
  const isOf = (amount: number) => holdsContents(order, { quantities: { A: 1 }, amount });
  expect([isOf(34_425), isOf(34_000)]).toEqual([true, false]);
});
