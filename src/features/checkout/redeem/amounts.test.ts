import { draggedAmount, filledFraction, giftChanges, pointLimit } from './amounts';

test.each([
  [80, 120, 80],
  [150, 120, 120],
  [150, 12.4, 12],
  [150, 0, 0],
  [150, undefined, 0],
])('of %d, with %s allowed, points pay %d', (toPay, allowed, limit) => {
  expect(pointLimit({ amountToPay: { value: toPay }, maxAllowedPayWithPointAmount: { value: allowed } })).toBe(limit);
});

test.each([
  [120, -150, 120, 60],
  [120, 40, 120, 120],
  [60, -400, 120, 0],
  [60, 4, 120, 61],
  [9_999_999, -150, 120, 60],
  [0, 100, 0, 0],
])('from %d a drag of %d on a track of 300, with the limit %d, gives %d', (start, travel, limit, amount) => {
  expect(draggedAmount(start, travel, 300, limit)).toBe(amount);
});

test('the thumb stays on its track, at the end while nothing can be paid', () => {
  expect([filledFraction(30, 120), filledFraction(999, 120), filledFraction(0, 0)]).toEqual([0.25, 1, 1]);
});

test('gift cards that are reduced are changed before others are increased', () => {
  expect(giftChanges({ same: 10, more: 5, less: 40, gone: 20 }, { added: 30, same: 10, more: 15, less: 30 })).toEqual([
    ['gone', 0],
    ['less', 30],
    ['more', 15],
    ['added', 30],
  ]);
});
