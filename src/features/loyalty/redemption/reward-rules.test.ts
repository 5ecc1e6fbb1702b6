import type { ProductWsDTO } from '@/records/product';
import { deadlineOf, isQuotaUsed, similarQuery, statusOf } from './reward-rules';

const had = (...codes: (string | undefined)[]) => codes.map((code) => ({ memberRewardProduct: { code } }));

test.each([
  ['BP_41', 1, had('BP_41'), true],
  ['41', 2, had('BP_41', 'BP_41'), true],
  ['BP_41', 2, had('BP_41', 'BP_52', undefined), false],
  ['BP_41', undefined, had('BP_41'), false],
  ['BP_41', 1, undefined, false],
])('the quota of %s (%s) against the rewards held', (code, redemptionQuota, vouchers, isUsed) => {
  expect(isQuotaUsed({ code, redemptionQuota }, vouchers)).toBe(isUsed);
});

test.each([
  ['outOfStock', ['41'], 'outOfStock'],
  ['lowStock', ['41'], 'lowStock'],
  ['inStock', ['41'], 'hot'],
  ['inStock', ['52'], 'new'],
])('a new product that is %s, with the top ten %j, is marked %s', (stockLevelStatus, topTen, status) => {
  const product: ProductWsDTO = { code: 'BP_41', stock: { stockLevelStatus }, categories: [{ code: 'newIn' }] };
  expect(statusOf(product, topTen)).toBe(status);
});

test.each([
  [55, '[49 TO 61]'],
  [250, '[225 TO 275]'],
])('products similar to one of %i points cost %s', (points, range) => {
  expect(similarQuery(points, 0.1)).toBe(`:ovraMemRedemptionPoints:ovraMemRedemptionPoints:${range}`);
});

test.each([
  ['2026-03-06T12:00:00Z', { days: 5, date: '06/03/26' }],
  ['2026-03-01T18:00:00Z', undefined],
  [undefined, undefined],
])('the deadline %s', (ovraVirtualProdRedeemEndDate, deadline) => {
  expect(deadlineOf({ ovraVirtualProdRedeemEndDate }, new Date(2026, 2, 1, 12))).toEqual(deadline);
});
