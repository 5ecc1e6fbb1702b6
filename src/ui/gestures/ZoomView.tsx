import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { Size } from '@/basics/geometry';
import { moved, noZoom, type Zoom, zoomed } from '@/ui/gestures/zoom';

const DOUBLE_TAP_SCALE = 2.5;

interface Props {
  size: Size;
  /** The parent sets it to false to reset the zoom. */
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
  /** A picture that fills its parent. */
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
    // Android's scroll view would take two fingers for a swipe before they have moved enough for a pinch. This gesture is
    // active as soon as there are two, and keeps them from the scroll view until all are gone.
    const hold = Gesture.Pan()
      .runOnJS(true)
      .enabled(Platform.OS === 'android')
      .minPointers(2)
      .minDistance(0);
    return Gesture.Simultaneous(pinch, drag, doubleTap, hold);
  }, [isZoomed, shown]);

  const transform = [...shown.offset.getTranslateTransform(), { scale: shown.scale }];
  return (
    <GestureDetector gesture={gesture} touchAction="pan-x">
      <View collapsable={false} style={[styles.frame, size]}>
        <Animated.View testID="zoomed" style={[size, { transform }]}>
          <View
            collapsable={false}
            style={isZoomed && Platform.OS !== 'web' ? styles.detailed : StyleSheet.absoluteFill}
          >
            {children}
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  /**
   * Twice the size in the same space. Phones keep no more pixels of a picture than its view has, and all those of a large
   * photo could end the app.
   */
  detailed: {
    position: 'absolute',
    top: '-50%',
    right: '-50%',
    bottom: '-50%',
    left: '-50%',
    transform: [{ scale: 0.5 }],
  },
});
