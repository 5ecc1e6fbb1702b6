import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDragEnd } from '../gestures/drag-end';
import { useMouseDrag } from '../gestures/mouse-drag';

interface Props extends ScrollViewProps {
  /** The shopper has moved the row to this offset. */
  onDragEnd?: (offset: number) => void;
}

/** A row that runs off the screen, for fingers and for a mouse. */
export function SideScroll({ onDragEnd, ...props }: Props) {
  const row = useRef<ScrollView>(null);
  useMouseDrag(row, { axis: 'x' });
  const dragEnd = useDragEnd(row, onDragEnd);
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      {...dragEnd}
      {...props}
    />
  );
}
