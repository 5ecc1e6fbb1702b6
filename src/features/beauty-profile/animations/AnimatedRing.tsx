import { Animated, StyleSheet } from 'react-native';
import { useLoop } from '@/ui/media/use-loop';

/** Expands from behind a tag and fades, repeatedly. It has the size of its parent. */
export function AnimatedRing() {
  const time = useLoop(1010);
  const scale = time.interpolate({ inputRange: [0, 1], outputRange: [0, 1.8] });
  const opacity = time.interpolate({ inputRange: [0, 0.9, 1], outputRange: [0.9, 0, 0] });
  return <Animated.View style={[StyleSheet.absoluteFill, styles.ring, { opacity, transform: [{ scale }] }]} />;
}

const styles = StyleSheet.create({
  ring: { borderWidth: 10, borderColor: '#8FDAFF', borderRadius: 16, pointerEvents: 'none' },
});
