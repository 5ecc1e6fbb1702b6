import { code128 } from './code128';

test.each([
  // Start B, "A", check symbol (104 + 33) % 103 = 34, stop.
  ['A', '211214 111323 131123 2331112'],
  // Start C, 12, 34, check symbol (105 + 12 + 2 × 34) % 103 = 82, stop.
  ['1234', '211232 112232 131123 121241 2331112'],
  // The odd digit needs set B: switch (100), "5" (21), check symbol 569 % 103 = 54.
  ['12345', '211232 112232 131123 114131 213212 311123 2331112'],
  ['', ''],
  ['會員', ''],
])('the bars of "%s"', (text, widths) => expect(code128(text).join('')).toBe(widths.replaceAll(' ', '')));
