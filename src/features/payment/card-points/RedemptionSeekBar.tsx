import { LinearGradient } from 'expo-linear-gradient';
import { useMemo, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { keyPresses } from '@/ui/gestures/key-presses';
import { PanGesture } from '@/ui/gestures/pan-gesture';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { amountAt, type Bounds, positionOf, stepFrom } from './amounts';

interface Props {
  bounds: Bounds;
  value: number;
  onSpotPress(amount: number): void;
  /** False while a finger is on the bar: the surrounding scroll view should not scroll. */
  setScrollEnabled(isEnabled: boolean): void;
}

const THUMB = 28;
const dollars = (amount: number) => `$${amount.toFixed(2)}`;

/** Chooses an amount by a press, a drag, the arrow keys or a screen reader's swipe. */
export function RedemptionSeekBar(props: Props) {
  const { bounds, value, onSpotPress } = props;
  const bar = useRef<View>(null);
  // The gesture is created once, and reads the latest values.
  const latest = useRef(props);
  latest.current = props;
  const gesture = useMemo(() => {
    let follow: ((travel: number) => void) | undefined;
    return PanGesture.initPan(
      (_x, _y, pageX) => {
        follow = undefined;
        latest.current.setScrollEnabled(false);
        bar.current?.measureInWindow((left, _top, width) => {
          if (!width) return;
          follow = (travel) =>
            latest.current.onSpotPress(amountAt((pageX + travel - left) / width, latest.current.bounds));
          follow(0);
        });
      },
      (travel) => follow?.(travel),
      () => latest.current.setScrollEnabled(true),
    );
  }, []);

  const up = () => onSpotPress(stepFrom(value, 1, bounds));
  const down = () => onSpotPress(stepFrom(value, -1, bounds));
  const toEnds = { Home: () => onSpotPress(bounds.min), End: () => onSpotPress(bounds.max) };
  return (
    <View>
      <View
        accessible
        focusable
        role="slider"
        aria-label={I18n.translate('check_out_citi_amount')}
        aria-valuemin={bounds.min}
        aria-valuemax={bounds.max}
        aria-valuenow={value}
        aria-valuetext={dollars(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? up() : down())}
        {...keyPresses({ ArrowRight: up, ArrowUp: up, ArrowLeft: down, ArrowDown: down, ...toEnds })}
        {...gesture.panHandlers}
        style={[styles.slider, heldStill]}
      >
        <View ref={bar} collapsable={false} style={styles.bar}>
          <LinearGradient colors={[Palette.brand, Palette.action]} start={[0, 0]} end={[1, 0]} style={styles.track} />
          <View style={[styles.thumb, { left: `${positionOf(value, bounds) * 100}%` }]}>
            <AppImage source={Images.seekBarPoint()} style={styles.knob} />
          </View>
        </View>
      </View>
      <View aria-hidden style={styles.ends}>
        <CustomText variant="caption" color="textSecondary">
          {dollars(bounds.min)}
        </CustomText>
        <CustomText variant="caption" color="textSecondary">
          {dollars(bounds.max)}
        </CustomText>
      </View>
    </View>
  );
}

// A browser would scroll the page with the finger.
const heldStill = { touchAction: 'none', cursor: 'pointer' } as ViewStyle;

const styles = StyleSheet.create({
  slider: { height: Spacing.touch, justifyContent: 'center', paddingHorizontal: THUMB / 2 },
  bar: { height: THUMB, justifyContent: 'center', pointerEvents: 'none' },
  track: { height: 6, borderRadius: 3 },
  thumb: { position: 'absolute', marginLeft: -THUMB / 2 },
  knob: { width: THUMB, height: THUMB },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
});
