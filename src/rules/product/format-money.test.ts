import { inMarket } from '@test/in-market';
import { formatCount, formatMoney } from './currency';

test.each([
  ['tvyhk', 12345.6, undefined, 'HK$12,345.60'],
  ['tvyhk', -100, undefined, '-HK$100.00'],
  ['tvyhk', -0.001, undefined, 'HK$0.00'],
  ['tvyhk', -5, '-HK$1.00', '-HK$5.00'],
  ['tvyhk', Number.NaN, undefined, ''],
  ['tvytw', 1200, undefined, '$1,200'],
  ['tvytw', 12345.6, '$99', '$12,346'],
  ['tvyvn', 450000, undefined, '450.000₫'],
  ['tvyid', 12345.6, undefined, 'Rp12.346'],
  ['tvyth', 1290, '฿99', '฿1,290'],
  ['tvyth', 559, undefined, '฿559'],
  ['tvyth', 89.5, undefined, '฿89.50'],
])('%s: %p like %p', (market, amount, model, text) => {
  inMarket(market);
  expect(formatMoney(amount, model)).toBe(text);
});

test.each([
  ['tvyhk', 1290.25, '1,290.25'],
  ['tvyvn', 1290.25, '1.290,25'],
  ['tvyid', 2480, '2.480'],
])('%s: the number %p', (market, count, text) => {
  inMarket(market);
  expect(formatCount(count)).toBe(text);
});
