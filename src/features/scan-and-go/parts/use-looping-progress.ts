import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform } from 'react-native';

/** A value that runs from 0 to 1 in `duration`, repeatedly. With reduced motion it is static. */
export function useLoopingProgress(duration: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let isMounted = true;
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration, isInteraction: false, useNativeDriver: Platform.OS !== 'web' }),
    );
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => isMounted && !isReduced && loop.start());
    return () => {
      isMounted = false;
      loop.stop();
    };
  }, [progress, duration]);
  return progress;
}
