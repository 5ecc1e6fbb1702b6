/*
 * Checks how useReviewPages asks for pages, by holding every request open until the test answers
 * or fails it. openList renders the hook and records each request in the order it was made, so a
 * test can settle them in another order. The numbers in asked[n] count requests, not pages.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useReviewPages } from './use-review-pages';

/** A list whose requests are answered by hand. */
function openList() {
  const asked: { page: number; answer(ids: number[], hasNext?: boolean): Promise<void>; fail(): Promise<void> }[] = [];
  const request = (page: number) =>
    new Promise<{ reviews: { id: number }[]; pagination: { hasNext: boolean } }>((resolve, reject) => {
      asked.push({
        page,
        answer: (ids, hasNext = true) =>
          act(async () => resolve({ reviews: ids.map((id) => ({ id })), pagination: { hasNext } })),
        fail: () => act(async () => reject(new Error('No connection'))),
      });
    });
  const { result } = renderHook(() => useReviewPages(request));
  const reachEnd = () => act(() => void result.current.paging.loadMore());
  return { asked, result, reachEnd, ids: () => result.current.rows.map(({ id }) => id) };
}

test('each page is loaded once, again after a failure, and no row shows twice', async () => {
  const { asked, result, reachEnd, ids } = openList();
  await asked[0]?.answer([1, 2]);
  reachEnd();
  // The second call comes while page 1 is still loading and must not ask again, or the list of
  // pages would hold an extra 1.
  reachEnd();
  await asked[1]?.fail();
  expect(result.current.paging.more).toBe('failed');
  reachEnd();
  await asked[2]?.answer([2, 3], false);
  reachEnd();
  expect(asked.map(({ page }) => page)).toEqual([0, 1, 1]);
  expect(ids()).toEqual([1, 2, 3]);
});

test('a reload ignores the page that was loading, and starts again at the first page', async () => {
  const { asked, result, reachEnd, ids } = openList();
  await asked[0]?.answer([1]);
  reachEnd();
  act(() => void result.current.load.refresh());
  await asked[2]?.answer([7]);
  // The page from before the reload is answered last. If its row were still accepted, 2 would show
  // up beside 7.
  await asked[1]?.answer([2]);
  expect(ids()).toEqual([7]);
  reachEnd();
  await asked[3]?.answer([8]);
  expect(asked.map(({ page }) => page)).toEqual([0, 1, 0, 1]);
  expect(ids()).toEqual([7, 8]);
});
