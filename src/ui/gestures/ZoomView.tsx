import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { Size } from '@/basics/geometry';
import { moved, noZoom, type Zoom, zoomed } from '@/ui/gestures/zoom';

const DOUBLE_TAP_SCALE = 2.5;

interface Props {
  size: Size;
  /** The parent sets it to false to reset the zoom. */
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  children: ReactNode;
}

/** Zooms its content by a pinch or a double tap. Only while it is zoomed does a drag move it instead of the page. */
export function ZoomView({ size, isZoomed, onZoomChange, children }: Props) {
  const zoom = useRef(noZoom);
  const [shown] = useState(() => ({ scale: new Animated.Value(1), offset: new Animated.ValueXY() }));
  const latest = useRef({ size, onZoomChange });
  latest.current = { size, onZoomChange };

  useEffect(() => {
    if (isZoomed) return;
    zoom.current = noZoom;
    shown.scale.setValue(1);
    shown.offset.setValue({ x: 0, y: 0 });
  }, [isZoomed, shown]);

  const gesture = useMemo(() => {
    const show = (next: Zoom) => {
      zoom.current = next;
      shown.scale.setValue(next.scale);
      shown.offset.setValue({ x: next.x, y: next.y });
    };
    const tell = () => latest.current.onZoomChange(zoom.current.scale > 1);
    const pinch = Gesture.Pinch()
      .runOnJS(true)
      .onChange(({ scaleChange, focalX: x, focalY: y }) =>
        show(zoomed(zoom.current, scaleChange, { x, y }, latest.current.size)),
      )
      .onEnd(tell);
    const drag = Gesture.Pan()
      .runOnJS(true)
      .enabled(isZoomed)
      .onChange(({ changeX: x, changeY: y }) => show(moved(zoom.current, { x, y }, latest.current.size)));
    const doubleTap = Gesture.Tap()
      .runOnJS(true)
      .numberOfTaps(2)
      .maxDistance(20)
      .onStart((point) => {
        show(zoom.current.scale > 1 ? noZoom : zoomed(noZoom, DOUBLE_TAP_SCALE, point, latest.current.size));
        tell();
      });
    return Gesture.Simultaneous(pinch, drag, doubleTap);
  }, [isZoomed, shown]);

  const transform = [...shown.offset.getTranslateTransform(), { scale: shown.scale }];
  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <View collapsable={false} style={[styles.frame, size]}>
        <Animated.View testID="zoomed" style={[size, { transform }]}>
          {children}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
