import { useEffect, useRef, useState } from 'react';
import type { StoreFilter, StoreRecord } from '@/records/store';
import { ask } from '@/store/ask';
import { StoreListActions } from '@/store/store-list/actions';
import { useLoad } from '@/ui/states/page-load';
import { storeKey } from '../stores/store-facts';

interface Pages {
  stores: StoreRecord[];
  /** None after the last one. */
  nextPage?: number;
}

const none: StoreRecord[] = [];

async function withPage(filter: StoreFilter, currentPage: number, before: StoreRecord[]): Promise<Pages> {
  const params = { fields: 'FULL', pageSize: '20', ...filter, currentPage };
  const answer = await ask((done, failed) => StoreListActions.getStoreListFilter(params, done, failed));
  const page = answer?.stores ?? none;
  const hasMore = page.length > 0 && currentPage + 1 < (answer?.pagination?.totalPages ?? 0);
  const known = new Set(before.map(storeKey));
  return {
    stores: [...before, ...page.filter((store) => !known.has(storeKey(store)))],
    nextPage: hasMore ? currentPage + 1 : undefined,
  };
}

/** The stores of a search, page by page. Another filter restarts it; without one it waits. */
export function useStorePages(filter: StoreFilter | undefined) {
  const load = useLoad<Pages>(
    () => (filter ? withPage(filter, 0, none) : new Promise(() => {})),
    JSON.stringify(filter),
  );
  // Both contain the pages that they belong to, so neither outlives its search.
  const [more, setMore] = useState<{ after: Pages; hasFailed: boolean }>();
  const underWay = useRef<Pages>(undefined);

  async function loadMore(): Promise<void> {
    const after = load.data;
    if (!filter || after?.nextPage === undefined || underWay.current === after) return;
    underWay.current = after;
    setMore({ after, hasFailed: false });
    try {
      const pages = await withPage(filter, after.nextPage, after.stores);
      if (load.data === after) load.replace(pages);
    } catch {
      if (underWay.current !== after) return;
      underWay.current = undefined;
      setMore({ after, hasFailed: true });
    }
  }

  const own = more?.after === load.data ? more : undefined;
  return {
    load,
    stores: load.data?.stores ?? none,
    loadMore,
    isLoadingMore: own?.hasFailed === false,
    hasMoreFailed: own?.hasFailed === true,
  };
}

/** Loads page after page while `isWanted`, for a view without an end to scroll to. Returns whether more are loading. */
export function useFurtherPages(
  { load, loadMore, hasMoreFailed }: ReturnType<typeof useStorePages>,
  isWanted: boolean,
): boolean {
  const needsMore = isWanted && load.data?.nextPage !== undefined && !hasMoreFailed;
  useEffect(() => {
    if (needsMore) void loadMore();
  });
  return needsMore;
}
