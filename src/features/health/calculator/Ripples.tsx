import { Animated, StyleSheet } from 'react-native';
import { useLoop } from '@/ui/media/use-loop';

/** Rings that expand from the middle of their parent, behind a result. */
export function Ripples({ color, size }: { color: string; size: number }) {
  const time = useLoop(4000);
  const ring = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  // Each ring ends where the next begins, so that the loop is seamless.
  return [0, 1, 2].map((index) => {
    const between = (at: (step: number) => number) =>
      time.interpolate({ inputRange: [0, 1], outputRange: [at(index), at(index + 1)] });
    const motion = {
      opacity: between((step) => [0, 0.2, 0.1, 0][step] ?? 0),
      transform: [{ scale: between((step) => 0.9 + step * 0.25) }],
    };
    return <Animated.View key={index} style={[styles.ring, ring, motion]} />;
  });
}

const styles = StyleSheet.create({ ring: { position: 'absolute', pointerEvents: 'none' } });
