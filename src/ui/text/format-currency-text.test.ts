import { inMarket } from '@test/in-market';
import { formatCurrencyText } from './format-currency-text';

test.each([
  ['NT$1,234.00', 'NT$1,234'],
  ['$120.00 / 100ml', '$120.00 / 100ml'],
  ['Save $120.00', 'Save $120'],
  ['$12.50', '$12.50'],
  ['1,234.00', '1,234.00'],
  [
    [0, '$1,234.00'],
    [0, '$1,234'],
  ],
])('in Taiwan %p is shown as %p', (text, expected) => {
  inMarket('tvytw');
  expect(formatCurrencyText(text)).toEqual(expected);
});

test('other markets leave every text unchanged', () => {
  inMarket('tvyhk');
  expect(formatCurrencyText('$1,234.00')).toBe('$1,234.00');
});
