import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/basics/geometry';
import { I18n } from '@/config/language/i18n';
import { keyPresses } from '@/ui/gestures/key-presses';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const LENGTH = 120;
const THUMB = 18;

/** The strength of a colour, from 0 at the lower end to 1 at the upper. It is at the stage's right edge. */
export function StrengthSlider({ value, onChange }: { value: number; onChange(value: number): void }) {
  const start = useRef({ pageY: 0, value });
  const change = (to: number) => onChange(Math.round(clamp(to, 0, 1) * 100) / 100);
  const [more, less] = [() => change(value + 0.1), () => change(value - 0.1)];
  function begin({ nativeEvent: { pageY, locationY } }: GestureResponderEvent): void {
    start.current = { pageY, value: 1 - (locationY - THUMB) / LENGTH };
    change(start.current.value);
  }
  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={I18n.translate('tryOn_strength')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(value * 100)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? more() : less())}
      {...keyPresses({ ArrowUp: more, ArrowRight: more, ArrowDown: less, ArrowLeft: less })}
      onStartShouldSetResponder={() => true}
      onResponderGrant={begin}
      onResponderMove={({ nativeEvent }) =>
        change(start.current.value + (start.current.pageY - nativeEvent.pageY) / LENGTH)
      }
      style={[styles.slider, styles.still]}
    >
      <View style={styles.track}>
        <View style={[styles.filled, { height: value * LENGTH }]} />
        <View style={[styles.thumb, { bottom: value * LENGTH - THUMB / 2 }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {
    position: 'absolute',
    right: Spacing.smallest,
    top: '50%',
    marginTop: -LENGTH / 2 - THUMB,
    width: Spacing.touch,
    paddingVertical: THUMB,
    alignItems: 'center',
  },
  // A browser would scroll the page with the finger, or select text with the mouse.
  still: { touchAction: 'none', cursor: 'pointer', userSelect: 'none' } as ViewStyle,
  track: {
    width: 6,
    height: LENGTH,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: 3,
    backgroundColor: Palette.scrim,
    pointerEvents: 'none',
  },
  filled: { width: 6, borderRadius: 3, backgroundColor: Palette.brand },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Palette.surface,
    boxShadow: '0 1px 4px rgba(12, 51, 58, 0.45)',
  },
});
