import type { EndpointRecord } from '@/network/endpoint-record';

export type QueryPair = readonly [name: string, value: unknown];

/**
 * The record with a query whose names and values are sent exactly as given. A row's `query` treats "%41" as already
 * encoded, which is wrong for a gift message or a provider's token.
 */
export function withExactQuery<Body>(
  record: EndpointRecord<Body, unknown>,
  pairs: QueryPair[],
): EndpointRecord<Body, unknown> {
  const query = pairs.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`);
  return { ...record, api: `${record.api}?${query.join('&')}` };
}
