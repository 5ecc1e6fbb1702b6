import type { ProductSearchResult, SearchFacet } from '@/records/product';

// Filters are pairs of a facet and its value inside a search query: `words:sort:category:C1:priceValue:%5B100+TO+250%5D`.

const toInteger = (value: number | string) => Math.trunc(Number.parseFloat(String(value)) || 0);

/** The upper bound of an open range. */
export const OPEN_END = '*';

/** The query with its price range replaced. */
export function writePriceRange(query: string, lower: number | string, upper: number | string): string {
  const range = `%5B${toInteger(lower)}+TO+${upper === OPEN_END ? upper : toInteger(upper)}%5D`;
  if (!query.includes('priceValue')) return `${query}:priceValue:${range}`;
  const fields = query.split(':');
  return fields.map((field, at) => (fields[at - 1] === 'priceValue' ? range : field)).join(':');
}

/** The query without the filters of a facet. */
export const withoutFacet = (query: string, facet: string): string => {
  const fields = query.split(':');
  return fields.filter((field, at) => field !== facet && fields[at - 1] !== facet).join(':');
};

/** The bounds of the first range in a query, unchanged: the upper one may be "*". */
export function readRange(query = ''): { lower: string; upper: string } | undefined {
  const [before = '', after = ''] = query.split('+TO+');
  if (!before.includes('%5B') || !after.includes('%5D')) return undefined;
  return { lower: before.split('%5B').at(-1) ?? '', upper: after.split('%5D')[0] ?? '' };
}

/**
 * The upper bound to search with. A slider ends at the highest price without its cents, so a thumb at that end means no
 * bound, or the query's own where that is beyond the slider.
 */
export function upperBound(upper: number, facet: SearchFacet | undefined, query: string): number | typeof OPEN_END {
  const end = Math.max(0, ...(facet?.values ?? []).map(({ code = '' }) => toInteger(code)));
  if (upper < end) return upper;
  const earlier = Number(readRange(query)?.upper);
  return earlier >= end ? earlier : OPEN_END;
}

const POINTS = 'ovraMemRedemptionPoints';

/** The query for rewards in this range of points; undefined when the answer has no filter for points. */
export function getPriceChangeQuery(
  min: number,
  max: number,
  answer: ProductSearchResult | undefined,
): string | undefined {
  const facet = answer?.facets?.find(({ code }) => code === POINTS);
  const fields = facet?.values?.[0]?.query?.query?.value?.split(':');
  if (!fields) return undefined;
  const first = fields.indexOf(POINTS);
  return fields
    .map((field, at) => (first >= 0 && at === first + 1 ? `[${min} TO ${max}]` : field))
    .filter((field, at) => at <= first + 1 || (field !== POINTS && fields[at - 1] !== POINTS))
    .join(':')
    .replace(/:$/, '');
}

/**
 * The query with a sort in its second field, or, without a new sort, with that field repaired: some queries of the
 * backends leave it out, others put something before it.
 */
export function checkSortQuery(
  query: string | undefined,
  sort: string | undefined,
  answer?: ProductSearchResult,
): string {
  if (!query) return '';
  const [words = '', second, ...rest] = query.split(':');
  if (!answer?.sorts || second === undefined) return query;
  if (sort) return [words, sort, ...rest].join(':');
  // Only in its own field or the next: elsewhere the same text is part of a filter.
  const isSort = (field: string | undefined) => answer.sorts?.some(({ code }) => code === field);
  if (isSort(second)) return query;
  if (isSort(rest[0])) return [words, ...rest].join(':');
  return second === '' ? query : [words, '', second, ...rest].join(':');
}
