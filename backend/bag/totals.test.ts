import { type MarketId, markets } from '../shop/markets';
import { inMarket } from './totals';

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
