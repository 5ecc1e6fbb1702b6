import { act, renderHook } from '@testing-library/react-native';
import { useScrollPosition } from './use-scroll-position';

test('each search keeps its scroll position; a new one begins at its first product', () => {
  jest.useFakeTimers();
  const scrollToOffset = jest.fn();
  const list = { current: { getFirstItemOffset: () => 500, scrollToOffset } as never };
  const start = { search: 'A', hasProducts: true };
  const { result, rerender } = renderHook((shown: typeof start) => useScrollPosition(list, shown), {
    initialProps: start,
  });
  /** The search is shown, where the shopper then scrolls to a position. */
  const show = (search: string, hasProducts: boolean, position: number) => {
    scrollToOffset.mockClear();
    rerender({ search, hasProducts });
    act(() => jest.runAllTimers());
    result.current.offset.current = position;
    return scrollToOffset.mock.calls.map(([{ offset }]) => offset);
  };
  result.current.firstViewHeight.current = 40;
  result.current.offset.current = 700;

  expect(show('B', false, 0)).toEqual([]);
  expect(show('B', true, 0)).toEqual([460]);
  expect(show('A', true, 900)).toEqual([700]);
  // It was left above its products.
  expect(show('B', true, 460)).toEqual([460]);
  // Its products were dropped meanwhile.
  expect(show('A', false, 460)).toEqual([]);
  expect(show('A', true, 460)).toEqual([460]);
  jest.useRealTimers();
});
