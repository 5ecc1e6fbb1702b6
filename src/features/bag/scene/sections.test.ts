import { inMarket } from '@test/in-market';
import type { CartValidationError, CartWsDTO } from '@/records/cart';
import { sectionsOf } from './sections';

const of = (name: string) => ({ isSDD: true, supplier: { name } });
const cart: CartWsDTO = {
  entries: [of('A'), {}, of('B'), {}, of('A')].map((entry, entryNumber) => ({ ...entry, entryNumber })),
};
const error = (msgCode: string, number: number): CartValidationError => ({
  msgCode,
  msgArgs: { entry: [{ key: 'entryNumber', value: String(number) }] },
});

test.each<[string, boolean, CartValidationError[], string]>([
  ['each supplier apart', true, [], '1,3 | 0,4 | 2'],
  ['all suppliers together', false, [], '1,3 | 0,2,4'],
  ['lines with errors leave their groups', true, [error('E110001', 2), error('E110001', 3)], '2,3 | 1 | 0,4'],
  ['a line with two errors stands once', true, [error('E110023', 1), error('E110009', 1)], '1 | 3 | 0,4 | 2'],
  ['an error about the mix takes every line', true, [{ msgCode: 'E191109' }], '0,1,2,3,4'],
])('%s', (_, isSeparate, errors, expected) => {
  inMarket('tvyhk', { config: { CARTS: { SEPARATE_SUPPLIER_ENABLE: isSeparate } } });
  const numbers = sectionsOf(cart, { errors }).map(({ entries }) => entries.map(({ entryNumber }) => entryNumber));
  expect(numbers.join(' | ')).toBe(expected);
});
