import { useCallback, useEffect, useRef, useState } from 'react';
import type { IndexClient } from '@/platform/hosted-index';
import type { HitStats } from './HitCountText';
import { type ProductHit, productHits, statsOf } from './hosted-index';
import { countQueries, type Facets, facetsOf, pageQuery, type ResultSearch } from './result-query';

interface Found {
  /** Undefined while another sort or filter loads, as are the stats. */
  hits?: ProductHit[];
  stats?: HitStats;
  /** Until then those of the previous result, for the filter panel. */
  facets: Facets;
  /** Undefined after the last one. */
  nextPage?: number;
}

interface State {
  found?: Found;
  status: 'loading' | 'ready' | 'failed';
  /** The page that the status is about. */
  page: number;
}

/** The hits of a search, page by page. Another `search` object restarts it; stale responses are dropped. */
export function useResults(client: IndexClient, search: ResultSearch) {
  const [state, setState] = useState<State>({ status: 'loading', page: 0 });
  const underWay = useRef<object>(undefined);

  const load = useCallback(
    async (page: number) => {
      const turn = {};
      underWay.current = turn;
      setState(({ found }) => ({
        found: found && page === 0 ? { facets: found.facets } : found,
        status: 'loading',
        page,
      }));
      const queries = [pageQuery(search, page), ...(page === 0 ? countQueries(search) : [])];
      const answers = await client.search(queries).catch(() => []);
      if (underWay.current !== turn) return;
      underWay.current = undefined;
      const [answer] = answers;
      setState(({ found }) => {
        if (!answer) return { found, status: 'failed', page };
        const earlier = page > 0 ? found : undefined;
        const next: Found = {
          hits: [...(earlier?.hits ?? []), ...productHits(answer)],
          stats: statsOf(answer),
          facets: earlier?.facets ?? facetsOf(answers),
          nextPage: page + 1 < (answer.nbPages ?? 0) ? page + 1 : undefined,
        };
        return { found: next, status: 'ready', page };
      });
    },
    [client, search],
  );

  useEffect(() => {
    load(0);
  }, [load]);

  const loadMore = () => {
    const next = state.found?.nextPage;
    if (state.status === 'ready' && !underWay.current && next) load(next);
  };
  return { ...state, loadMore, retry: () => load(state.page) };
}
