import { createApp } from '../../app';
import { storesOf } from '../../shop/stores';

const indexName = 'tvyth.th.price-asc';

async function query(request: object, key = 'search-only-key') {
  const address = `/1/indexes/*/queries?x-algolia-application-id=STANDIN001&x-algolia-api-key=${key}`;
  const body = JSON.stringify({ requests: [{ indexName, ...request }] });
  const response = await createApp().request(address, { method: 'POST', body });
  return { status: response.status, ...(await response.json()).results?.[0] };
}

test('filters, counts, sorts, pages and highlights matches', async () => {
  const all = await query({ query: 'ครีม', facets: ['brand_th', 'price_value'], hitsPerPage: 1000 });
  const prices: number[] = all.hits.map(({ price }: { price: number }) => price);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  expect(all.facets_stats.price_value).toMatchObject({ min: prices[0], max: prices.at(-1) });
  expect(JSON.stringify(all.hits)).toContain('<em>ครีม</em>');

  const [[a, ofA], [b, ofB]] = Object.entries(all.facets.brand_th) as [[string, number], [string, number]];
  const brands = await query({ query: 'ครีม', facetFilters: [[`brand_th:${a}`, `brand_th:${b}`]] });
  expect(brands.nbHits).toBe(ofA + ofB);
  const dearer = await query({ query: 'ครีม', numericFilters: [`price_value>${prices[0]}`], hitsPerPage: 2, page: 1 });
  expect(dearer.hits[0].price).toBe(prices.filter((price) => price > (prices[0] ?? 0))[2]);
});

test("a store's token finds that store's products by their stock", async () => {
  const { hits } = await query({ query: `store${storesOf('tvyth')[0]?.code}|outOfStock ` });
  expect(new Set(hits.map(({ availability }: { availability: string }) => availability))).toEqual(
    new Set(['Out of Stock']),
  );
  expect((await query({ query: 'store0 serum' })).nbHits).toBe(0);
});

test.each([
  [{}, 'another-key', 403],
  [{ indexName: 'tvyth.vi.help' }, undefined, 404],
  [{ numericFilters: ['price_value<=undefined'] }, undefined, 400],
  [{ page: -1 }, undefined, 400],
])('rejects %j with the key %s', async (request, key, status) => {
  expect((await query(request, key)).status).toBe(status);
});
