/*
 * Pins down the pure voucher rules with small literal records: filtering, selection, counting,
 * sums, expiry and lookup.
 */
import { afterPress, entryPerPromotion, expiryOf, faceValue, findCoupon, inWallet, lifetimeOf } from './voucher-rules';

test("only the wallet's own records are listed", () => {
  const own = { voucherSourceType: 'E_WALLET' };
  expect(inWallet({ vouchers: [{}, own, { voucherSourceType: 'OVRA' }] })).toEqual([own]);
  expect(inWallet({})).toEqual([]);
});

test.each([
  ['a coupon replaces the other', true, 'a', 'b', 'b'],
  ['a coupon stays selected', true, 'b', 'b', 'b'],
  ['a voucher joins', false, 'a', 'b', 'ab'],
  ['no voucher joins at the limit', false, 'ab', 'c', 'ab'],
  ['a voucher leaves at the limit', false, 'ab', 'a', 'b'],
])('%s', (_, isCoupon, before, pressed, after) => {
  // Each letter is one key, so "ab" stands for a selection of a and b.
  expect(afterPress([...before], pressed, { isCoupon, maxSelect: 2 })).toEqual([...after]);
});

test('a merged code counts the vouchers of each promotion', () => {
  // The record without a promotion is left out, and entries keep the order of first appearance.
  expect(entryPerPromotion([{ promotionId: 'A' }, { promotionId: 'B' }, {}, { promotionId: 'A' }])).toEqual([
    { code: 'A', qty: 2 },
    { code: 'B', qty: 1 },
  ]);
});

test('sums are rounded to cents', () => {
  // In floating point the sum is 0.30000000000000004. The symbol comes from the last voucher.
  expect(faceValue([{ value: 0.1 }, { value: 0.2, currency: { symbol: '$' } }])).toBe('$0.3');
});

test('a code expires at the same instant in every time zone', () => {
  // 18:02:05.5 at +08:00 is 10:02:05.5 UTC, which is 125.5 seconds after ten.
  expect(expiryOf({ expireDate: '2025-05-01T18:02:05.500+0800' }) - Date.parse('2025-05-01T10:00:00Z')).toBe(125_500);
  expect(expiryOf({})).toBe(0);
});

test.each([
  [undefined, 5],
  ['', 5],
  ['soon', 5],
  ['10', 10],
])('the setting %p gives %i minutes', (setting, minutes) => expect(lifetimeOf(setting)).toBe(minutes * 60_000));

test('a coupon is found by its activation code, otherwise by its code, and never without either', () => {
  const listed = [{}, { activationCode: 'x', code: 'y' }, { code: 'y' }];
  expect(findCoupon(listed, { code: 'x' })).toBe(listed[1]);
  // The second record also has code y, but its activation code x takes precedence, so the third
  // one matches.
  expect(findCoupon(listed, { code: 'y' })).toBe(listed[2]);
  // The first record has no identity either; two missing ones must not count as equal.
  expect(findCoupon(listed, {})).toBeUndefined();
});
