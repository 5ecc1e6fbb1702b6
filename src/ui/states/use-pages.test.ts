import { act, renderHook } from '@testing-library/react-native';
import { usePages } from './use-pages';

test('no further page is requested while the list reloads, so that the old list cannot replace the new one', async () => {
  const answers: (() => void)[] = [];
  const extend = jest.fn(
    (held: { rows: string[]; nextPage?: number }) =>
      new Promise<typeof held>((resolve) => {
        const name = `answer ${answers.length}`;
        answers.push(() => resolve({ rows: [...held.rows, name], nextPage: 1 }));
      }),
  );
  const { result } = renderHook(() => usePages(extend, { rows: [] }));
  const answer = (index: number) => act(async () => answers[index]?.());
  const rows = () => result.current.load.data?.rows;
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
