import type { ReviewPagination } from '@/records/review';
import { type Paged, usePages } from '@/ui/states/use-pages';

interface Answer<Row> {
  reviews?: Row[];
  pagination?: ReviewPagination;
}

interface Pages<Row> extends Paged {
  rows: Row[];
  totalCount?: number;
}

/** A review that was written in the meantime moves the last of one page to the next. */
function withoutRepeats<Row extends object>(rows: Row[]): Row[] {
  const seen = new Set<unknown>();
  return rows.filter((row) => {
    const id = ('id' in row && row.id) || row;
    return !seen.has(id) && seen.add(id);
  });
}

/** `usePages` for lists of reviews, whose pages are counted from 0. */
export function useReviewPages<Row extends object>(
  request: (page: number) => Promise<Answer<Row>>,
  key?: string | number,
) {
  async function extend({ nextPage: page = 0, rows }: Pages<Row>): Promise<Pages<Row>> {
    const { reviews, pagination } = { ...(await request(page)) };
    return {
      rows: withoutRepeats([...rows, ...(reviews ?? [])]),
      totalCount: pagination?.totalCount,
      nextPage: pagination?.hasNext ? page + 1 : undefined,
    };
  }
  const { load, ...paging } = usePages(extend, { rows: [] }, key);
  return { load, rows: load.data?.rows ?? [], paging, totalCount: load.data?.totalCount };
}
