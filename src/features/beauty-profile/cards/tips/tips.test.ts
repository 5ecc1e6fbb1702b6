import { wholeNumber } from './tips';

test.each([
  [28.7, '28°'],
  ['31 degrees', '31°'],
  [0, '0°'],
  [undefined, ''],
])('%j shows as "%s"', (value, shown) => expect(wholeNumber(value, '°')).toBe(shown));
