import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { keyPresses } from '@/ui/gestures/key-presses';
import { PanGesture } from '@/ui/gestures/pan-gesture';
import { AppImage } from '@/ui/media/AppImage';
import { LoopingView } from '@/ui/media/LoopingView';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { Palette } from '@/ui/tokens/design-tokens';

const THUMB = 52;
const SHINE_TIME = 3500;
/** The share of the distance after which a released thumb counts as arrived. */
const ENOUGH = 0.9;

interface Props {
  label: string;
  children: ReactNode;
  barColor: string;
  trailColor: string;
  disabled: boolean;
  onEnd: () => void;
}

/** Confirms by a slide from left to right; the thumb then stays at the end. Keyboards and screen readers press it. */
export function SlideToPay({ label, children, barColor, trailColor, disabled, onEnd }: Props) {
  const [width, setWidth] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const reach = Math.max(1, width - THUMB);
  const confirm = useRef(() => {});
  confirm.current = () => {
    if (disabled) return;
    offset.setValue(reach);
    onEnd();
  };
  const pan = useMemo(() => {
    let travel = 0;
    const move = (to: number) => {
      travel = Math.min(reach, Math.max(0, to));
      offset.setValue(travel);
    };
    const release = () => {
      if (travel >= reach * ENOUGH) confirm.current();
      else Animated.timing(offset, { toValue: 0, duration: 150, useNativeDriver: false }).start();
    };
    return PanGesture.initPan(() => move(0), move, release);
  }, [offset, reach]);
  const across = useMemo(
    () =>
      [
        [0, -width],
        [1, width],
      ] as const,
    [width],
  );
  const press = () => confirm.current();

  return (
    <View
      accessible
      role="button"
      tabIndex={0}
      aria-label={label}
      aria-disabled={disabled}
      accessibilityActions={[{ name: 'activate' }]}
      onAccessibilityAction={press}
      {...keyPresses({ Enter: press, ' ': press })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, { backgroundColor: barColor }, disabled && styles.disabled]}
    >
      <Animated.View
        style={[styles.content, { opacity: offset.interpolate({ inputRange: [0, reach], outputRange: [1, 0] }) }]}
      >
        {children}
      </Animated.View>
      <LoopingView property="translateX" frames={across} duration={SHINE_TIME} style={styles.shine}>
        <AppImage source={PageImages.layerWhite()} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </LoopingView>
      <Animated.View style={[styles.trail, { width: Animated.add(offset, THUMB), backgroundColor: trailColor }]}>
        <View {...(!disabled && pan.panHandlers)} testID="slide-thumb" style={[styles.thumb, draggedByTouch]}>
          <AppImage source={Images.btn_slide_arrow()} tintColor={Palette.textOnDark} style={styles.arrow} />
        </View>
      </Animated.View>
    </View>
  );
}

// A browser would treat the drag as scrolling, or select the text.
const draggedByTouch = (Platform.OS === 'web' ? { touchAction: 'none', userSelect: 'none' } : {}) as ViewStyle;

const styles = StyleSheet.create({
  bar: { height: THUMB, overflow: 'hidden', borderRadius: THUMB / 2 },
  disabled: { opacity: 0.45 },
  content: {
    ...StyleSheet.absoluteFill,
    left: THUMB,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  shine: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  trail: { alignItems: 'flex-end', borderRadius: THUMB / 2 },
  thumb: { width: THUMB, height: THUMB, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 22, height: 22 },
});
