import { useRef, useState } from 'react';
import type { ReviewPagination } from '@/records/review';
import { useLoad } from '@/ui/states/page-load';

interface Page<Row> {
  reviews?: Row[];
  pagination?: ReviewPagination;
}

/** What a list offers beyond its first page. */
export interface Paging {
  hasMore: boolean;
  hasFailed: boolean;
  loadMore(): void;
}

/** A review that was written in the meantime moves the last of one page to the next. */
function withoutRepeats<Row extends object>(rows: Row[]): Row[] {
  const seen = new Set<unknown>();
  return rows.filter((row) => {
    const id = ('id' in row && row.id) || row;
    return !seen.has(id) && seen.add(id);
  });
}

/**
 * A paged list, counted from 0; another `key` restarts it. Further pages belong to the first page that they followed,
 * so a reload drops them, including those that are still loading.
 */
export function useReviewPages<Row extends object>(
  request: (page: number) => Promise<Page<Row>>,
  key?: string | number,
) {
  const load = useLoad<Page<Row>>(async () => ({ ...(await request(0)) }), key);
  const [further, setFurther] = useState(new Map<Page<Row>, Page<Row>[]>());
  const [failedAfter, setFailedAfter] = useState<Page<Row>>();
  /** The page for which the next one has been requested. */
  const followed = useRef<Page<Row>>(undefined);

  const first = load.data;
  const pages = first ? (further.get(first) ?? [first]) : [];
  const last = pages.at(-1);
  const hasMore = Boolean(last?.pagination?.hasNext);

  async function loadMore(): Promise<void> {
    if (!first || !hasMore || followed.current === last) return;
    followed.current = last;
    setFailedAfter(undefined);
    const next = await request(pages.length).catch(() => null);
    if (followed.current !== last) return;
    if (next) setFurther(new Map([[first, [...pages, next]]]));
    else {
      followed.current = undefined;
      setFailedAfter(last);
    }
  }

  const paging: Paging = { hasMore, hasFailed: hasMore && failedAfter === last, loadMore };
  const rows = withoutRepeats(pages.flatMap(({ reviews }) => reviews ?? []));
  return { load, rows, paging, totalCount: last?.pagination?.totalCount };
}
