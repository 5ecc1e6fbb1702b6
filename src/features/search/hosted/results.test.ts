import { act, renderHook } from '@testing-library/react-native';
import type { IndexAnswer, IndexClient } from '@/platform/hosted-index';
import { chosenRange } from './filter/price-range';
import { countQueries, pageQuery, productQuery, type ResultSearch, valuesOf } from './result-query';
import { useResults } from './use-results';

const search: ResultSearch = {
  indexName: 'all',
  text: 'lip',
  expressStoreToken: '',
  attributes: [],
  refinementList: {},
};

test.each([
  ['', undefined, ' lip'],
  ['store1234', undefined, 'store1234 lip'],
  ['store1234', 'In Stock', 'store1234|inStock lip'],
  ['store1234', 'Out of Stock', 'store1234|outOfStock lip'],
  ['store1234', 'Soon', 'store1234 lip'],
])('with the token "%s" and %s the query is "%s"', (token, availability, query) => {
  expect(productQuery(token, 'lip', availability)).toBe(query);
});

test.each([
  [12.5, 99, undefined],
  [20, 99, { min: 20 }],
  [12.5, 98.9, { min: 12.5, max: 98.9 }],
])('of prices from 12.5 to 99.9, thumbs at %d and %d choose %j', (lower, upper, range) => {
  expect(chosenRange(lower, upper, { min: 12.5, max: 99.9 })).toEqual(range);
});

test('the counts of a filter ignore its own selection', () => {
  const refined = { ...search, refinementList: { brand: ['A', '-B'], promo: [] }, price: { min: 20 } };
  const [brands, prices] = [[['brand:A', 'brand:\\-B']], ['price_value>=20']];
  expect(pageQuery(refined, 0)).toMatchObject({ facetFilters: brands, numericFilters: prices });
  expect(countQueries(refined)).toMatchObject([
    { facets: ['brand'], facetFilters: [], numericFilters: prices },
    { facets: ['price_value'], facetFilters: brands, numericFilters: [] },
  ]);
  expect(valuesOf({ A: 2 }, ['B'])).toContainEqual({ label: 'B', count: 0, isRefined: true });
});

test('pages are added once, a failed one is reloaded, and those of an earlier sort order are ignored', async () => {
  const open: PromiseWithResolvers<IndexAnswer<object>[]>[] = [];
  const client: IndexClient = {
    search: () => new Promise((resolve, reject) => open.push({ resolve, reject } as (typeof open)[number])),
  };
  const answer = (at: number, objectID: string) =>
    act(async () => open[at]?.resolve([{ hits: [{ objectID }], nbPages: 3, query: '', params: '' }]));
  const { result, rerender } = renderHook((now: ResultSearch) => useResults(client, now), { initialProps: search });
  const shown = () => result.current.found?.hits?.map(({ objectID }) => objectID);

  await answer(0, 'first');
  act(() => [1, 2].forEach(result.current.loadMore));
  expect(open).toHaveLength(2);
  await act(async () => open[1]?.reject(new Error('offline')));
  expect(result.current).toMatchObject({ status: 'failed', page: 1 });
  act(() => void result.current.retry());
  await answer(2, 'second');
  expect(shown()).toEqual(['first', 'second']);

  act(result.current.loadMore);
  rerender({ ...search, indexName: 'cheapest' });
  expect(shown()).toBeUndefined();
  await answer(4, 'cheap');
  await answer(3, 'third');
  expect(shown()).toEqual(['cheap']);
});
