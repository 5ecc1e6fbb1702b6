import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useDragEnd } from '../gestures/drag-end';
import { useMouseDrag } from '../gestures/mouse-drag';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Called when the shopper has scrolled the row to this offset. */
  onDragEnd?: (offset: number) => void;
}

/** A horizontally scrolling row, for fingers and for a mouse. */
export function SideScroll({ ref, onDragEnd, ...props }: Props) {
  const row = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => row.current as ScrollView, []);
  useMouseDrag(row, { axis: 'x' });
  const dragEnd = useDragEnd(row, onDragEnd);
  return (
    <ScrollView
      ref={row}
      horizontal
      // An iPhone scrolls the page up after a tap on its status bar only if no other view in sight wants that, too.
      scrollsToTop={false}
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      // As the page around it: otherwise the first tap would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      {...dragEnd}
      {...props}
    />
  );
}
