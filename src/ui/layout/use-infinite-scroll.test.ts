import { renderHook } from '@testing-library/react-native';
import { useInfiniteScroll } from './use-infinite-scroll';

/** A list 500 points high. */
const scrolled = (below: number) =>
  ({
    nativeEvent: {
      contentSize: { height: 2000 },
      contentOffset: { y: 1500 - below },
      layoutMeasurement: { height: 500 },
    },
  }) as never;

test('scrolling near the end loads more, even if the list does not report its end', () => {
  const loadMore = jest.fn();
  const { result } = renderHook(() => useInfiniteScroll(loadMore, 0.2));
  result.current.onScroll(scrolled(101));
  expect(loadMore).not.toHaveBeenCalled();
  result.current.onScroll(scrolled(100));
  expect(loadMore).toHaveBeenCalledTimes(1);
});
