import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useIsInFront } from './use-is-in-front';

/**
 * Props with which a `FlatList` requests its next page as soon as less than `nearEnd` of its own height is left below.
 * It calls `loadMore` repeatedly, which must ignore calls while a page is loading. Pass undefined after a failure, so
 * that the shopper decides about the next try.
 */
export function useInfiniteScroll(loadMore: (() => void) | undefined, nearEnd = 0.5) {
  // In a browser a covered list has no height, so it is always at its end.
  const isInFront = useIsInFront();
  const onEndReached = () => {
    if (isInFront) loadMore?.();
  };
  return {
    onEndReached,
    onEndReachedThreshold: nearEnd,
    // The list only registers new rows when the app is idle, and misses an end that is reached before that.
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (below <= nearEnd * layoutMeasurement.height) onEndReached();
    },
  };
}
