import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from '@/ui/mouse-drag';

/** A row that runs off the screen, for fingers and for a mouse. */
export function SideScroll(props: ScrollViewProps) {
  const row = useRef<ScrollView>(null);
  useMouseDrag(row, { axis: 'x' });
  return <ScrollView ref={row} horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false} {...props} />;
}
