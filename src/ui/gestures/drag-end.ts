import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Tells where a drag to the side has left a row. Spread what it gives over the row. */
export function useDragEnd(
  _row: RefObject<ScrollView | null>,
  tell?: (offset: number) => void,
): Pick<ScrollViewProps, 'onScrollEndDrag'> {
  return { onScrollEndDrag: ({ nativeEvent }) => tell?.(nativeEvent.contentOffset.x) };
}
