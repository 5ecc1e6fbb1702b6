import { useState } from 'react';
import { Animated, Platform } from 'react-native';

const useNativeDriver = Platform.OS !== 'web';

/** A vertical offset, and a function that animates it in a fifth of a second. */
export function useAnimatedOffset(start: number) {
  const [y] = useState(() => new Animated.Value(start));
  const slideTo = (toValue: number, onEnd?: () => void) =>
    Animated.timing(y, { toValue, duration: 200, useNativeDriver }).start(({ finished }) => finished && onEnd?.());
  return { y, slideTo };
}
