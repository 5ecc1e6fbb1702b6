import { useRef, useState } from 'react';
import { useLoad } from './page-load';

export interface Paged {
  /** Undefined after the last page. */
  nextPage?: number;
}

/**
 * A list that grows page by page: `extend` returns the current content with the next page added, and begins at `start`.
 * A failed page is requested again, not skipped. Another `key` (a search, a tab) begins anew.
 */
export function usePages<Pages extends Paged>(
  extend: (held: Pages) => Promise<Pages>,
  start: NoInfer<Pages>,
  key?: string | number,
) {
  /** The request in progress. Reloading drops that for a further page, and no page is requested meanwhile. */
  const underWay = useRef<object>(undefined);
  const [more, setMore] = useState<'loading' | 'failed'>();
  const hasFailed = useRef(false);

  const load = useLoad(async () => {
    const turn = {};
    underWay.current = turn;
    hasFailed.current = false;
    setMore(undefined);
    try {
      return await extend(start);
    } finally {
      if (underWay.current === turn) underWay.current = undefined;
    }
  }, key);

  async function loadMore(): Promise<void> {
    const held = load.data;
    if (held?.nextPage === undefined || underWay.current) return;
    // A list that scrolls on before it shows the failure must not try again: the shopper decides about that.
    if (hasFailed.current && more !== 'failed') return;
    const turn = {};
    underWay.current = turn;
    hasFailed.current = false;
    setMore('loading');
    const pages = await extend(held).catch(() => undefined);
    if (underWay.current !== turn) return;
    underWay.current = undefined;
    // The page has changed its content meanwhile, which this answer would undo.
    if (load.data !== held) return loadMore();
    hasFailed.current = !pages;
    if (pages) load.replace(pages);
    setMore(pages ? undefined : 'failed');
  }

  return { load, more, loadMore };
}
