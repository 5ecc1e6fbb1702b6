import { useEffect } from 'react';
import type { StoreFilter, StoreRecord } from '@/records/store';
import { ask } from '@/store/ask';
import { StoreListActions } from '@/store/store-list/actions';
import { StoreListSelectors } from '@/store/store-list/store-list-selectors';
import { type Paged, usePages } from '@/ui/states/use-pages';
import { storeKey } from '../stores/store-facts';

interface Pages extends Paged {
  stores: StoreRecord[];
}

const none: StoreRecord[] = [];

async function withPage(filter: StoreFilter, { stores: before, nextPage: currentPage = 0 }: Pages): Promise<Pages> {
  const params = { fields: 'FULL', pageSize: '20', ...filter, currentPage };
  const answer = await ask((done, failed) => StoreListActions.getStoreListFilter(params, done, failed));
  const page = StoreListSelectors.getStores(answer);
  const hasMore = page.length > 0 && currentPage + 1 < StoreListSelectors.getTotalPage(answer);
  const known = new Set(before.map(storeKey));
  return {
    stores: [...before, ...page.filter((store) => !known.has(storeKey(store)))],
    nextPage: hasMore ? currentPage + 1 : undefined,
  };
}

/** The stores of a search, page by page. Another filter restarts it; without one it waits. */
export function useStorePages(filter: StoreFilter | undefined) {
  const { load, more, loadMore } = usePages<Pages>(
    (held) => (filter ? withPage(filter, held) : new Promise(() => {})),
    { stores: none },
    JSON.stringify(filter),
  );
  return {
    load,
    stores: load.data?.stores ?? none,
    loadMore,
    isLoadingMore: more === 'loading',
    hasMoreFailed: more === 'failed',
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
