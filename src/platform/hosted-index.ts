import { liteClient, type SearchForHits, type SearchResponse } from 'algoliasearch/lite';

export type IndexQuery = SearchForHits;
export type IndexAnswer<Hit> = SearchResponse<Hit>;

export interface IndexClient {
  /** Sends the queries in one request, and returns the results in their order. */
  search(queries: IndexQuery[]): Promise<IndexAnswer<object>[]>;
}

/** The client's default timeouts, one and two seconds, are too short for a slow mobile network. */
const timeouts = { connect: 10_000, read: 15_000, write: 30_000 };

function hostAt(address: string) {
  const [protocol, url = ''] = address.split('://');
  return { url, accept: 'read', protocol: protocol === 'http' ? 'http' : 'https' } as const;
}

/** A client of the hosted search index. Without an address it uses the service's own hosts. */
export function createIndexClient(applicationId: string, searchKey: string, address?: string): IndexClient {
  let client: ReturnType<typeof liteClient> | undefined;
  return {
    async search(requests) {
      // Created on first use, so that a missing id or key fails a search and not the page.
      client ??= liteClient(applicationId, searchKey, { timeouts, ...(address && { hosts: [hostAt(address)] }) });
      const { results } = await client.searchForHits<object>({ requests });
      if (results?.length !== requests.length) throw new Error('The search index left a query unanswered');
      return results;
    },
  };
}
