import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { keyPresses } from '@/ui/gestures/key-presses';
import { PanGesture } from '@/ui/gestures/pan-gesture';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { draggedAmount, filledFraction } from './amounts';

interface Props {
  /** Its name for screen readers. */
  label: string;
  amount: number;
  limit: number;
  onChange(amount: number): void;
}

const THUMB = 28;
/** The number of steps with which keys and screen readers cross the track. */
const STEPS = 20;

/** Chooses a whole amount up to a limit. A touch anywhere on the track drags the thumb from where it is. */
export function RedemptionSlider({ label, amount, limit, onChange }: Props) {
  const trackLength = useRef(0);
  // The gesture is created once and reads the latest values.
  const now = useRef({ amount, limit, onChange });
  now.current = { amount, limit, onChange };
  const [gesture] = useState(() => {
    let start = 0;
    return PanGesture.initPan(
      () => (start = now.current.amount),
      (travel) => now.current.onChange(draggedAmount(start, travel, trackLength.current, now.current.limit)),
      () => {},
    );
  });

  const shown = Math.min(amount, limit);
  const step = (direction: number) => () =>
    onChange(Math.max(0, Math.min(limit, shown + direction * Math.ceil(limit / STEPS))));
  const [more, less] = [step(1), step(-1)];
  const filled = `${filledFraction(amount, limit) * 100}%` as const;
  return (
    <View
      {...gesture.panHandlers}
      {...keyPresses({
        ArrowRight: more,
        ArrowUp: more,
        ArrowLeft: less,
        ArrowDown: less,
        Home: () => onChange(0),
        End: () => onChange(limit),
      })}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={limit}
      aria-valuenow={shown}
      aria-disabled={limit === 0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? more() : less())}
      style={[styles.slider, styles.still, limit === 0 && styles.locked]}
    >
      <View
        // A covered screen has no size in a browser.
        onLayout={({ nativeEvent }) => (trackLength.current = nativeEvent.layout.width || trackLength.current)}
        style={styles.track}
      >
        <View style={[styles.filled, { width: filled }]} />
        <View style={[styles.thumb, { left: filled }]}>
          <AppImage source={Images.redemption_point()} tintColor={Palette.accent} style={styles.coins} />
        </View>
      </View>
    </View>
  );
}

const BAR = 4;
const styles = StyleSheet.create({
  slider: { height: Spacing.touch, paddingHorizontal: THUMB / 2, justifyContent: 'center' },
  // A browser would scroll the page with the finger, or select text with the mouse.
  still: { touchAction: 'pan-y', cursor: 'pointer', userSelect: 'none' } as ViewStyle,
  locked: { opacity: 0.45 },
  track: { height: BAR, borderRadius: BAR / 2, backgroundColor: Palette.border, pointerEvents: 'none' },
  filled: { height: BAR, borderRadius: BAR / 2, backgroundColor: Palette.accent },
  thumb: {
    position: 'absolute',
    top: (BAR - THUMB) / 2,
    marginLeft: -THUMB / 2,
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Palette.accent,
    borderRadius: THUMB / 2,
    backgroundColor: Palette.surface,
  },
  coins: { width: 16, height: 16 },
});
