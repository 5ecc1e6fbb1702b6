import { afterTyping, amountAt, boundsOf, positionOf, redeemable, stepFrom } from './amounts';

test.each([
  [10, 50, { min: 10, max: 50 }],
  [10.01, 123.45, { min: 10.1, max: 123.4 }],
  [1.1 * 3, 0.7 * 7, { min: 3.3, max: 4.9 }],
  [undefined, 8, { min: 0, max: 8 }],
  [10.01, 10.09, undefined],
  [1, 0.4, undefined],
  [undefined, undefined, undefined],
])('the limits %p and %p give the bounds %p', (minimumMoneyToRedeem, maximumMoneyToRedeem, bounds) => {
  expect(boundsOf({ minimumMoneyToRedeem, maximumMoneyToRedeem })).toEqual(bounds);
});

test.each([
  [33.333, 33.3],
  [12.25, 12.3],
  [10.35, 10.4],
  [1234567.85, 1234567.9],
  [5, 10],
  [0, 10],
  [2_000_000.04, 2_000_000],
  [1e22, 2_000_000],
])('%p is redeemed as %p', (amount, sent) => {
  expect(redeemable(amount, { min: 10, max: 2_000_000 })).toBe(sent);
});

test.each([
  ['80', 80, '80'],
  ['12.345', 12.3, '12.3'],
  ['12.05', 12, '12.0'],
  ['7.', 4, '7.'],
  ['1.2.3', 4, undefined],
  ['', 0, '0'],
  ['05', 5, '5'],
  ['.5', 0.5, '.5'],
  ['-$1,200', 1200, '1200'],
])('typing %p over 4 gives %p and shows %p', (typed, amount, text) => {
  expect(afterTyping({ amount: 4 }, typed)).toEqual({ amount, text });
});

test('the slider has a hundred steps, and its values stay within its range', () => {
  const bounds = { min: 10, max: 50 };
  expect([-1, 0.254, 0.256, 2].map((position) => amountAt(position, bounds))).toEqual([10, 20, 20.4, 50]);
  expect([5, 20, 80].map((amount) => positionOf(amount, bounds))).toEqual([0, 0.25, 1]);
  expect([stepFrom(20, 1, bounds), stepFrom(10, -1, bounds), stepFrom(1, 1, { min: 1, max: 2 })]).toEqual([
    20.4, 10, 1.1,
  ]);
  expect([positionOf(7, { min: 7, max: 7 }), amountAt(0.8, { min: 7, max: 7 })]).toEqual([0, 7]);
});
