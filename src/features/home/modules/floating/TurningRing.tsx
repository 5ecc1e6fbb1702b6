import { Animated, StyleSheet } from 'react-native';
import { useMotionAllowed } from '@/ui/media/use-can-animate';
import { useLoop } from '@/ui/media/use-loop';
import { Colors } from '@/ui/tokens/design-tokens';

const TURN = 4000;

/** A ring that rotates around its content. */
export function TurningRing({ size }: { size: number }) {
  const turn = useLoop(TURN, useMotionAllowed());
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={[styles.ring, { borderRadius: size / 2, transform: [{ rotate }] }]} />;
}

const styles = StyleSheet.create({
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderTopColor: Colors.strongPink,
    borderRightColor: Colors.purpleBlue,
    borderBottomColor: Colors.strongPink,
    borderLeftColor: Colors.sunflowerYellow,
  },
});
