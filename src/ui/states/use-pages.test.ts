import { act, renderHook } from '@testing-library/react-native';
import { usePages } from './use-pages';

interface Held {
  rows: string[];
  nextPage?: number;
}

/** A list whose requests are answered by their index. */
function list() {
  const answers: (() => void)[] = [];
  const extend = jest.fn(
    (held: Held) =>
      new Promise<Held>((resolve) => {
        const name = `answer ${answers.length}`;
        answers.push(() => resolve({ rows: [...held.rows, name], nextPage: 1 }));
      }),
  );
  const { result } = renderHook(() => usePages(extend, { rows: [] }));
  const answer = (index: number) => act(async () => answers[index]?.());
  const rows = () => result.current.load.data?.rows;
  return { extend, result, answer, rows };
}

test('no further page is requested while the list reloads, so that the old list cannot replace the new one', async () => {
  const { extend, result, answer, rows } = list();
  await answer(0);

  await act(async () => {
    void result.current.load.refresh();
    void result.current.loadMore();
  });
  expect(extend).toHaveBeenCalledTimes(2);
  await answer(1);
  expect(rows()).toEqual(['answer 1']);

  await act(async () => void result.current.loadMore());
  await answer(2);
  expect(rows()).toEqual(['answer 1', 'answer 2']);
});

test('a further page does not undo a change of the rows that was made while it was loading', async () => {
  const { result, answer, rows } = list();
  await answer(0);
  await act(async () => {
    void result.current.loadMore();
    result.current.load.replace({ rows: ['changed'], nextPage: 1 });
  });
  await answer(1);
  await answer(2);
  expect(rows()).toEqual(['changed', 'answer 2']);
});

test('after a failure only the shopper asks for the page again, not a list that still scrolls', async () => {
  const extend = jest.fn(async (held: Held): Promise<Held> => {
    if (held.rows.length === 1) throw new Error('No connection');
    return { rows: ['first'], nextPage: 1 };
  });
  const { result } = renderHook(() => usePages(extend, { rows: [] }));
  await act(async () => {});
  const { loadMore } = result.current;
  await act(async () => {
    await loadMore();
    await loadMore();
  });
  expect([extend.mock.calls.length, result.current.more]).toEqual([2, 'failed']);
  await act(async () => void result.current.loadMore());
  expect(extend).toHaveBeenCalledTimes(3);
});

test('a renewal keeps the pages that are shown, and ends when the list closes', async () => {
  let version = 'old';
  const extend = jest.fn(
    async ({ rows, nextPage = 0 }: Held): Promise<Held> => ({
      rows: [...rows, `${version} ${nextPage}`],
      nextPage: nextPage + 1,
    }),
  );
  const { result, unmount } = renderHook(() => usePages(extend, { rows: [] }));
  const rows = () => result.current.load.data?.rows;
  await act(async () => {});
  await act(() => result.current.loadMore());
  version = 'new';
  await act(() => result.current.renew());
  expect(rows()).toEqual(['new 0', 'new 1']);

  // The shopper reaches the end meanwhile.
  await act(async () => {
    const renewal = result.current.renew();
    for (let scroll = 0; scroll < 3; scroll += 1) void result.current.loadMore();
    await renewal;
  });
  expect(rows()).toEqual(['new 0', 'new 1', 'new 2']);

  extend.mockClear();
  act(() => void result.current.renew());
  unmount();
  await act(async () => {});
  expect(extend).toHaveBeenCalledTimes(1);
});
