import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTabBarHeight, useTopInset } from '@/ui/layout/use-insets';
import type { ImageSource } from '@/ui/media/image-source';
import { Theme } from '@/ui/tokens/design-tokens';
import { frameLeft } from '@/ui/tokens/screen-dimensions';
import { EdgeButton } from './EdgeButton';
import { useHomeScroll } from './home-scrolls';
import { type SnapLines, snapToEdge } from './snap-to-edge';

export interface ButtonPosition {
  left: number;
  top: number;
}

interface Props {
  /** The button is shown whole. Otherwise only a tab at the edge is, which opens it. */
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
  tab: { label: string; picture: ImageSource };
  /** Gets the window's width and the place of the tab bar, for positions relative to them. */
  start: (width: number, tabBar: number) => ButtonPosition;
  snapLines: (width: number) => SnapLines;
  /** A drag is not a press: presses are handled by `press`. */
  children: (press: (act: () => void) => () => void, position: ButtonPosition) => ReactNode;
}

/**
 * It may appear when the page is already in use: for a moment, presses still reach what it covers. In milliseconds.
 */
const PASSES_PRESSES_FOR = 700;

/**
 * A floating button. It covers what is below, so it shrinks to the edge when the page scrolls, and waits there until it
 * is pressed. One finger moves it; when released, it settles inside the screen.
 */
export function Draggable({ isOpen, setOpen, tab, start, snapLines, children }: Props) {
  const width = Theme.deviceWidth;
  const { height } = useWindowDimensions();
  const tabBarHeight = useTabBarHeight();
  const topInset = useTopInset();
  const [chosen, setChosen] = useState(() => start(width, height - tabBarHeight));
  // Clear of the status bar; and when the window becomes lower, as by a browser's address bar, of the tab bar.
  const settled = (atX: number, atY: number) => snapToEdge(atX, atY, { width, height, tabBarHeight }, snapLines(width));
  const position = { left: chosen.left, top: Math.max(topInset, Math.min(chosen.top, settled(0, height).top)) };
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setNew(false), PASSES_PRESSES_FOR);
    return () => clearTimeout(timer);
  }, []);
  const isDragged = useRef(false);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  const begin = () => {
    isDragged.current = true;
  };
  const settle = (atX: number, atY: number) => {
    setChosen(settled(atX - frameLeft(), atY));
    x.value = 0;
    y.value = 0;
    // A browser fires the click after the drag.
    setTimeout(() => {
      isDragged.current = false;
    });
  };
  const actions = useRef({ begin, settle });
  actions.current = { begin, settle };
  const drag = useMemo(() => {
    const onBegin = () => actions.current.begin();
    const onEnd = (atX: number, atY: number) => actions.current.settle(atX, atY);
    return Gesture.Pan()
      .maxPointers(1)
      .onStart(() => {
        scheduleOnRN(onBegin);
      })
      .onUpdate(({ translationX, translationY }) => {
        x.value = translationX;
        y.value = translationY;
      })
      .onEnd(({ absoluteX, absoluteY }) => {
        scheduleOnRN(onEnd, absoluteX, absoluteY);
      });
  }, [x, y]);

  useHomeScroll(isOpen, setOpen);

  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.value }, { translateY: y.value }] }));
  const press = (act: () => void) => () => {
    if (!isDragged.current) act();
  };
  if (!isOpen) {
    const side = position.left < width / 3 ? 'left' : 'right';
    return (
      <View style={[styles.button, { top: position.top, [side]: 0 }]}>
        <EdgeButton
          aria-label={tab.label}
          aria-expanded={false}
          picture={tab.picture}
          side={side}
          onPress={() => setOpen(true)}
        />
      </View>
    );
  }
  return (
    <GestureDetector gesture={drag}>
      <Animated.View pointerEvents={isNew ? 'none' : 'box-none'} style={[styles.button, position, moved]}>
        {children(press, position)}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute' } });
