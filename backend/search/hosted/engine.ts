import { randomUUID } from 'node:crypto';
import { wordPattern, wordTest } from '../words';

// How the hosted search service answers a query, for any index.

export interface Entry {
  record: { objectID: string } & Record<string, unknown>;
  /** In lower case: the words of a query are looked up in it. */
  text: string;
  /** Words that match only as a whole, in lower case. */
  tokens?: string[];
}

export interface Index {
  /** In the index's order. */
  entries: Entry[];
  highlighted: string[];
  /** Words of a query that need not match. */
  optionalWords?: RegExp;
}

type Filters = (string | string[])[];

export interface Query {
  indexName: string;
  query?: string;
  page?: number;
  hitsPerPage?: number;
  facets?: string[];
  maxValuesPerFacet?: number;
  facetFilters?: Filters;
  numericFilters?: Filters;
  clickAnalytics?: boolean;
  highlightPreTag?: string;
  highlightPostTag?: string;
}

/** The service refuses a request with a status and a message. */
export class IndexError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

type Test = (entry: Entry) => boolean;

const valuesOf = ({ record }: Entry, attribute: string) => [record[attribute] ?? []].flat();

/** `brand:Mirelune`, or `brand:-Mirelune` for all others. */
function facetTest(filter: string): Test {
  const [, attribute, not, value = ''] = /^([^:]+):(-?)\\?(.*)$/s.exec(filter) ?? [];
  if (!attribute) throw new IndexError(400, `Invalid syntax for facetFilter: ${filter}`);
  const isWanted = (one: unknown) => String(one).toLowerCase() === value.toLowerCase();
  return (entry) => valuesOf(entry, attribute).some(isWanted) !== Boolean(not);
}

/** `price_value<=99` */
function numericTest(filter: string): Test {
  const [, attribute, operator = '', bound] = /^(\w+) ?(<=|>=|<|>|=) ?(-?\d+(?:\.\d+)?)$/.exec(filter) ?? [];
  if (!attribute) throw new IndexError(400, `Invalid syntax for numeric condition: ${filter}`);
  const relation = (value: number) => (value < Number(bound) ? '<' : value > Number(bound) ? '>' : '=');
  return (entry) =>
    valuesOf(entry, attribute).some((one) => typeof one === 'number' && operator.includes(relation(one)));
}

/** Every filter must hold; of an inner list, one. */
function allOf(filters: Filters | undefined, testOf: (filter: string) => Test): Test {
  const groups = (filters ?? []).map((group) => [group].flat().map(testOf));
  return (entry) => groups.every((tests) => tests.some((test) => test(entry)));
}

function highlight(text: string, words: string[], { highlightPreTag = '<em>', highlightPostTag = '</em>' }: Query) {
  const matchedWords = words.filter((word) => wordTest([word])(text.toLowerCase()));
  if (matchedWords.length === 0) return { value: text, matchLevel: 'none', matchedWords };
  const value = text.replace(
    new RegExp(matchedWords.map(wordPattern).join('|'), 'giu'),
    (match) => highlightPreTag + match + highlightPostTag,
  );
  return { value, matchLevel: matchedWords.length === words.length ? 'full' : 'partial', matchedWords };
}

function facetsOf(found: Entry[], { facets: attributes = [], maxValuesPerFacet = 100 }: Query) {
  const facets: Record<string, Record<string, number>> = {};
  const facets_stats: Record<string, { min: number; max: number; avg: number; sum: number }> = {};
  for (const attribute of attributes) {
    const values = found.flatMap((entry) => valuesOf(entry, attribute));
    if (values.length === 0) continue;
    const counts = new Map<string, number>();
    for (const value of values.map(String)) counts.set(value, (counts.get(value) ?? 0) + 1);
    const mostFrequent = [...counts].sort(([, a], [, b]) => b - a).slice(0, Math.min(maxValuesPerFacet, 1000));
    facets[attribute] = Object.fromEntries(mostFrequent);
    const numbers = values.filter((value) => typeof value === 'number');
    if (numbers.length === 0) continue;
    const sum = numbers.reduce((a, b) => a + b);
    facets_stats[attribute] = { min: Math.min(...numbers), max: Math.max(...numbers), avg: sum / numbers.length, sum };
  }
  return attributes.length > 0 ? { facets, facets_stats } : {};
}

export function searchIndex({ entries, highlighted, optionalWords }: Index, request: Query) {
  const { indexName, query = '', page = 0, hitsPerPage = 20 } = request;
  if (![page, hitsPerPage].every((number) => Number.isInteger(number) && number >= 0)) {
    throw new IndexError(400, 'Value outside of the range for "page" or "hitsPerPage"');
  }
  // Punctuation separates words; the bar belongs to the tokens of stores.
  const words = (query.toLowerCase().match(/store\w+(?:\|\w+)?|[\p{L}\p{M}\p{N}]+/gu) ?? []).filter(
    (word) => !optionalWords?.test(word),
  );
  const tests = words.map((word) => ({ word, isIn: wordTest([word]) }));
  const found = entries
    .filter(({ text, tokens }) => tests.every(({ word, isIn }) => isIn(text) || tokens?.includes(word)))
    .filter(allOf(request.facetFilters, facetTest))
    .filter(allOf(request.numericFilters, numericTest));
  const hits = found.slice(page * hitsPerPage, (page + 1) * hitsPerPage).map(({ record }) => {
    const fields = highlighted.filter((field) => typeof record[field] === 'string');
    const marked = fields.map((field) => [field, highlight(String(record[field]), words, request)]);
    return { ...record, _highlightResult: Object.fromEntries(marked) };
  });
  return {
    index: indexName,
    query,
    hits,
    nbHits: found.length,
    page,
    nbPages: hitsPerPage === 0 ? 0 : Math.ceil(found.length / hitsPerPage),
    hitsPerPage,
    exhaustiveNbHits: true,
    processingTimeMS: 1,
    ...facetsOf(found, request),
    ...(request.clickAnalytics && { queryID: randomUUID().replaceAll('-', '') }),
  };
}
