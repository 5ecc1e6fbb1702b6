import { inMarket, type MarketId, markets } from '../shop/markets';
import { findVariant } from '../shop/products';
import type { Cart, Line } from '../state/carts';
import { totalsOf } from './totals';

test.each<[MarketId, hkd: number, amount: number]>([
  ['tvyhk', 399, 399],
  ['tvysg', 300, 50],
  ['tvyph', 399, 3000],
  ['tvytw', 2500, 10_000],
  ['tvyid', 30, 60_000],
  ['tvysg', 0, 0],
])('in %s a threshold of %d Hong Kong dollars is %d', (id, hkd, amount) => {
  expect(inMarket(markets[id], hkd)).toBe(amount);
});

test.each([
  ['two for 20% less', '400200', 1, 0],
  ['two for 20% less', '400200', 2, 0.4],
  ['three for two', '400540', 2, 0],
  ['three for two', '400540', 3, 1],
  ['three for two', '400540', 7, 2],
])('%s: %s × %d costs %d units less', (_offer, code, quantity, units) => {
  const line = { variant: findVariant(code), quantity } as Line;
  const cart: Partial<Cart> = { lines: [line], coupons: [], vouchers: [], cardPayments: [], notes: {} };
  const [total] = totalsOf(cart as Cart, markets.tvyhk).lines;
  expect(total?.discount).toBeCloseTo(units * (total?.unit ?? 0), 1);
});
