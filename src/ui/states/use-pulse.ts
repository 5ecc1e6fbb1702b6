import { useMemo } from 'react';
import type { Animated } from 'react-native';
import { useLoop } from '../media/use-loop';

/** Slow at the ends and fast in between. */
const breath = { inputRange: [0, 0.1, 0.4, 0.5, 0.6, 0.9, 1], outputRange: [1, 0.95, 0.45, 0.4, 0.45, 0.95, 1] };

/** An opacity that rises and falls for as long as something is in progress. */
export function usePulse(isOn = true): Animated.AnimatedInterpolation<number> {
  const time = useLoop(1200, isOn);
  return useMemo(() => time.interpolate(breath), [time]);
}
