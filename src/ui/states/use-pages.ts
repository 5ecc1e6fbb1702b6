import { useEffect, useRef, useState } from 'react';
import { type PageLoad, useLoad } from './page-load';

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
  /**
   * The request in progress. Reloading drops that for a further page, and no page is requested meanwhile. `end` is the
   * number of the page before which a renewal stops.
   */
  const underWay = useRef<{ end: number }>(undefined);
  const [more, setMore] = useState<'loading' | 'failed'>();
  const hasFailed = useRef(false);
  const renewedEnd = useRef(0);

  const load: PageLoad<Pages> = useLoad(async () => {
    const turn = { end: renewedEnd.current };
    renewedEnd.current = 0;
    underWay.current = turn;
    hasFailed.current = false;
    setMore(undefined);
    try {
      let pages = await extend(start);
      while (underWay.current === turn && (pages.nextPage ?? Infinity) < turn.end) pages = await extend(pages);
      return pages;
    } finally {
      if (underWay.current === turn) underWay.current = undefined;
    }
  }, key);
  // A closed list must not go on: its next request could replace the first one of the list that opens after it.
  useEffect(
    () => () => {
      underWay.current = undefined;
    },
    [],
  );

  /** Loads the pages that are shown again, so the shopper keeps the place. A refresh returns to the first page. */
  function renew(): Promise<void> {
    renewedEnd.current = load.data ? (load.data.nextPage ?? Infinity) : 0;
    return load.refresh();
  }

  async function loadMore(): Promise<void> {
    const held = load.data;
    if (held?.nextPage === undefined) return;
    if (underWay.current) {
      // A list that is as long as before does not report its end again.
      if (underWay.current.end > 0) underWay.current.end = held.nextPage + 1;
      return;
    }
    // A list that scrolls on before it shows the failure must not try again: the shopper decides about that.
    if (hasFailed.current && more !== 'failed') return;
    const turn = { end: 0 };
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

  return { load, more, loadMore, renew };
}
