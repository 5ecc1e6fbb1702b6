import { formatCurrencyText } from './format-currency-text';

const environment = { name: 'tw_sit' };
jest.mock('@/config/build/build-config', () => ({
  get APP_ENVIRONMENT() {
    return environment.name;
  },
}));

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
  expect(formatCurrencyText(text)).toEqual(expected);
});

test('other markets leave every text unchanged', () => {
  environment.name = 'hk_sit';
  expect(formatCurrencyText('$1,234.00')).toBe('$1,234.00');
});
