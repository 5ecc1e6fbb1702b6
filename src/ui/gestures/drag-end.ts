import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Reports the offset of a row after a horizontal drag. Spread the returned props over the row. */
export function useDragEnd(
  _row: RefObject<ScrollView | null>,
  tell?: (offset: number) => void,
): Pick<ScrollViewProps, 'onScrollEndDrag'> {
  return { onScrollEndDrag: ({ nativeEvent }) => tell?.(nativeEvent.contentOffset.x) };
}
