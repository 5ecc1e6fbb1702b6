import { useEffect, useId, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Stop } from 'react-native-svg';
import { clamp } from '@/basics/geometry';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';

const SIZE = 99;
const TRACK = 10;
const STROKE = 5;
const CENTRE = SIZE / 2;
const RADIUS = (SIZE - TRACK) / 2;
const ROUND = 2 * Math.PI * RADIUS;
const slowingDown = { duration: 4500, easing: Easing.out(Easing.poly(5)) };

/** Animated up to the value, unless motion is reduced. */
function useFilling(fill: number, pace: Props['pace'] = slowingDown): number {
  const [shown, show] = useState(0);
  const [value] = useState(() => new Animated.Value(0));
  const { duration, easing } = pace;
  useEffect(() => {
    const listener = value.addListener((now) => show(now.value));
    const filling = { toValue: fill, duration, easing, useNativeDriver: false, isInteraction: false };
    if (fill > 0) Animated.timing(value, filling).start();
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => (isReduced || !fill) && value.setValue(fill));
    return () => {
      value.stopAnimation();
      value.removeListener(listener);
    };
  }, [fill, value, duration, easing]);
  return shown;
}

interface Props {
  /** 0 to 100. */
  fill: number;
  label: string;
  /** A number is shown larger than a word. */
  isFigure?: boolean;
  colors: readonly [start: string, end: string];
  pace?: { duration: number; easing: (time: number) => number };
}

/** A ring that fills clockwise from the top. */
export function ProgressRing({ fill, label, isFigure, colors: [start, end], pace }: Props) {
  const share = useFilling(clamp(fill || 0, 0, 100), pace) / 100;
  const gradient = `ring${useId().replace(/\W/g, '')}`;
  const circle = { cx: CENTRE, cy: CENTRE, r: RADIUS, fill: 'none' };
  const angle = 2 * Math.PI * share;
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient} x1="1" y1="1" x2="0" y2="0">
            <Stop offset="0" stopColor={start} />
            <Stop offset="1" stopColor={end} />
          </LinearGradient>
        </Defs>
        <Circle {...circle} r={RADIUS - TRACK / 2} fill={Palette.surface} />
        <Circle {...circle} stroke={Palette.surface} strokeOpacity={0.55} strokeWidth={TRACK} />
        {share > 0 && (
          <G transform={`rotate(-90 ${CENTRE} ${CENTRE})`}>
            <Circle
              {...circle}
              stroke={`url(#${gradient})`}
              strokeWidth={STROKE}
              strokeLinecap="round"
              strokeDasharray={`${ROUND * share} ${ROUND}`}
            />
            <Circle cx={CENTRE + RADIUS} cy={CENTRE} r={4} fill="#000000" fillOpacity={0.2} />
            <Circle
              cx={CENTRE + RADIUS * Math.cos(angle)}
              cy={CENTRE + RADIUS * Math.sin(angle)}
              r={4}
              fill="none"
              stroke={Palette.surface}
              strokeWidth={2}
            />
          </G>
        )}
      </Svg>
      <CustomText
        variant={isFigure ? 'display' : 'title'}
        color={fill ? 'text' : 'textMuted'}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.label}
      >
        {label}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: 65, textAlign: 'center' },
});
