import { inMarket } from '@test/in-market';
import type { OrderRecord } from '@/records/order';
import { returnableLines } from './returnable-lines';

const entries = [
  { entryNumber: 0, quantity: 3, product: { code: 'A' } },
  { entryNumber: 1, quantity: 1, product: { code: 'soldOut', stock: { stockLevelStatus: 'outOfStock' } } },
];
const consignments = [{ entries: entries.map((orderEntry) => ({ orderEntry })) }];
const shipped: OrderRecord = { entries, consignments, returnable: true };
const offered = (order: OrderRecord) =>
  returnableLines(order).flatMap(({ lines }) => lines.map(({ entry, quantity }) => [entry.product?.code, quantity]));

beforeEach(() => inMarket('tvytw'));

test('a shipped order lists one of each product, whether or not it is sold out', () => {
  expect(offered(shipped)).toEqual([
    ['A', 1],
    ['soldOut', 1],
  ]);
});

test('a draft lists only its own lines', () => {
  const returnRequests = [{ status: 'DRAFT', returnEntries: [{ orderEntry: { entryNumber: 1 } }] }];
  expect(offered({ ...shipped, returnRequests })).toEqual([['soldOut', 1]]);
});
