import type { EndpointRecord } from '@/network/endpoint-record';

export type QueryPair = readonly [name: string, value: unknown];

/**
 * The record with a query whose names and values arrive exactly as they are. A row's `query` takes "%41" for a value
 * that is encoded already, which is wrong for a gift message or a provider's token.
 */
export function withExactQuery(record: EndpointRecord, pairs: QueryPair[]): EndpointRecord {
  const query = pairs.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`);
  return { ...record, api: `${record.api}?${query.join('&')}` };
}
