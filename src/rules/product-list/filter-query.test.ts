import type { ProductSearchResult } from '@/records/product';
import {
  checkSortQuery,
  getPriceChangeQuery,
  readRange,
  upperBound,
  withoutFacet,
  writePriceRange,
} from './filter-query';

test.each([
  [':mostRelevance:category:C1', 100, 250.5, ':mostRelevance:category:C1:priceValue:%5B100+TO+250%5D'],
  [
    ':mostRelevance:priceValue:%5B0+TO+900%5D:category:C1',
    50,
    300,
    ':mostRelevance:priceValue:%5B50+TO+300%5D:category:C1',
  ],
  ['', 12.7, 20, ':priceValue:%5B12+TO+20%5D'],
])('a price range is written into %s', (query, lower, upper, expected) => {
  expect(writePriceRange(query, lower, upper)).toBe(expected);
  expect(readRange(expected)).toEqual({ lower: String(Math.trunc(lower)), upper: String(Math.trunc(upper)) });
  expect(withoutFacet(expected, 'priceValue')).not.toContain('TO');
});

const sorts = [{ code: 'bestSeller' }, { code: 'new' }, { code: 'price-asc' }];

test.each([
  ['text:new:category:1', 'bestSeller', 'text:bestSeller:category:1'],
  ['text:category:1', undefined, 'text::category:1'],
  ['::category:1', undefined, '::category:1'],
  [':other:new:category:1', undefined, ':new:category:1'],
  // A brand whose name contains the code of a sort keeps its filter.
  ['::masterBrandName:renewal', undefined, '::masterBrandName:renewal'],
  ['text', 'new', 'text'],
  [undefined, 'new', ''],
])('the sort of %s after choosing %s', (query, sort, expected) => {
  expect(checkSortQuery(query, sort, { sorts })).toBe(expected);
});

test('a new range of points replaces all earlier ones', () => {
  const points = (value: string): ProductSearchResult => ({
    facets: [{ code: 'ovraMemRedemptionPoints', values: [{ query: { query: { value } } }] }],
  });
  const key = 'ovraMemRedemptionPoints';
  expect(getPriceChangeQuery(0, 500, points(`t:new:${key}:old:${key}:900`))).toBe(`t:new:${key}:[0 TO 500]`);
  expect(getPriceChangeQuery(0, 500, points(`:new:${key}:900:category:C`))).toBe(`:new:${key}:[0 TO 500]:category:C`);
  expect(getPriceChangeQuery(0, 500, { facets: [] })).toBeUndefined();
});

test.each([
  ['left at the end', 253, '', '*'],
  ['lowered', 252, '', '252'],
  ['raised to the end again', 253, ':priceValue:%5B10+TO+150%5D', '*'],
  ['lowered before the slider got shorter', 253, ':priceValue:%5B10+TO+300%5D', '300'],
])('the upper bound of a price that was %s', (_, upper, query, written) => {
  const facet = { values: [{ code: '9.5' }, { code: '253.9' }] };
  expect(writePriceRange(query, 200, upperBound(upper, facet, query))).toBe(`:priceValue:%5B200+TO+${written}%5D`);
});
