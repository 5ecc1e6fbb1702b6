import { recordingStore } from '@test/recording-store';
import type { ProductWsDTO } from '@/records/product';
import { outlineOf, rangeColorOf } from '../chart/axes';
import { hueOf, positionPointers, readAcneLabel } from '../photo/pointers';
import { isDayAt } from '../routine/day-or-night';
import { concernName } from '../similar/concern-words';
import { arrange } from '../similar/ranking';
import { productsFor } from './result-products';

const concern = (concernCode: string, percentScore?: number | string) => ({ concernCode, percentScore });
const products = (...codes: string[]) => codes.map((code) => ({ code }) as ProductWsDTO);

test('the chart connects the scores clockwise, whatever their order, and skips those without an axis or score', () => {
  const clockwise = [concern('wrinkles', 10), concern('acne', 8), concern('firmness', 9), concern('pores', 8)];
  const mixed = [3, 1, 0, 2].flatMap((at) => clockwise[at] ?? []);
  expect(outlineOf([concern('redness', 4), concern('radiance'), ...mixed])).toBe(outlineOf(clockwise));
  expect(outlineOf(clockwise)).toMatch(/^M58\.37 5\.67/);
  expect(outlineOf([])).toBe('');
});

test('each range has its own colour, regardless of case', () => {
  const codes = ['great', 'GOOD', 'Poor', 'PRIORITY', 'NORMAL', 'ODD'];
  expect(new Set(codes.map((word) => rangeColorOf({ concernRangeCode: `CONCERN_RANGE_${word}` }))).size).toBe(6);
});

test('a concern shows complete codes only, in the order of its promotion', () => {
  const productMap = [{ key: 'pores', code: 'BP_205BP_999BP_101BP_205' }];
  const found = { productMap, promotionProducts: products('BP_10', 'BP_101', 'BP_205') };
  expect(productsFor(concern('pores'), found)).toEqual(products('BP_205', 'BP_101', 'BP_205'));
  expect(productsFor(concern('acne'), found)).toEqual([]);
  expect(productsFor(concern('pores'), {})).toEqual([]);
});

test('pointers are scaled, and left out where the scan found no spot', () => {
  const concerns = ['pigmentation', 'finelines', 'pores', 'acne'].map((code) => concern(code));
  const points = { pigment: { x: 200, y: 400 }, fineLines: { x: 100, y: 50 }, pores: { x: 0, y: 9 } };
  expect(positionPointers(concerns, points, 0.5)).toEqual([
    { concern: concerns[0], x: 100, y: 200 },
    { concern: concerns[1], x: 50, y: 25 },
  ]);
});

test.each([
  [5, 'red'],
  ['5.5', 'orange'],
  [7, 'orange'],
  [7.01, 'green'],
  ['none', undefined],
])('a score of %s is %s on the photo', (score, hue) => expect(hueOf(concern('pores', score))).toBe(hue));

test.each([
  ['Papules (12)', 'Papules', '12'],
  ['Papules', 'Papules', ''],
])('the acne label "%s"', (label, name, count) =>
  expect(readAcneLabel({ keyName: 'a', label })).toEqual({ name, count }),
);

test.each([
  [285, true, false],
  [284, true, true],
  [41, false, false],
  [40, false, true],
])('at offset %d, from day = %s, day is %s', (x, wasDay, isDay) => {
  const sizes = { layoutMeasurement: { width: 375, height: 1 }, contentSize: { width: 700, height: 1 } };
  expect(isDayAt({ ...sizes, contentOffset: { x, y: 0 } }, wasDay)).toBe(isDay);
});

test('the first product of a rank is shown on the podium, and the place of a missing product stays empty', () => {
  const ranks = Object.entries({ A: 1, B: 1, C: 2, D: '3' }).map(([code, rank]) => ({ base_product_code: code, rank }));
  expect(arrange(ranks, products('D', 'B', 'A'))).toEqual({
    podium: [{ code: 'A' }, undefined, { code: 'D' }],
    others: [{ code: 'B' }],
  });
});

test('a concern that the catalogue does not contain keeps its own name', () => {
  const message = {
    category: 'GLOWSCAN_PRESCRIPTION',
    messageCode: 'CONCERN_FLAG_FINELINES',
    message: 'Expression lines',
  };
  recordingStore({ app: { appMsgList: [message] } });
  expect(['Fine Lines', 'Dark Circles'].map((concern_en) => concernName({ concern_en }))).toEqual([
    'Expression lines',
    'Dark Circles',
  ]);
});
