import { liteClient, type SearchForHits, type SearchResponse } from 'algoliasearch/lite';

export type IndexQuery = SearchForHits;
export type IndexAnswer<Hit> = SearchResponse<Hit>;

export interface IndexClient {
  /** Sends the queries in one request, and answers in their order. */
  search(queries: IndexQuery[]): Promise<IndexAnswer<object>[]>;
}

/** The client's own limits, one and two seconds, give up on a slow mobile network. */
const timeouts = { connect: 10_000, read: 15_000, write: 30_000 };

function hostAt(address: string) {
  const [protocol, url = ''] = address.split('://');
  return { url, accept: 'read', protocol: protocol === 'http' ? 'http' : 'https' } as const;
}

/** A client of the hosted search index. Without an address it asks the service's own hosts. */
export function createIndexClient(applicationId: string, searchKey: string, address?: string): IndexClient {
  let client: ReturnType<typeof liteClient> | undefined;
  return {
    async search(requests) {
      // Made here, so that a missing id or key fails a search and not the page.
      client ??= liteClient(applicationId, searchKey, { timeouts, ...(address && { hosts: [hostAt(address)] }) });
      const { results } = await client.searchForHits<object>({ requests });
      if (results?.length !== requests.length) throw new Error('The search index left a query unanswered');
      return results;
    },
  };
}
