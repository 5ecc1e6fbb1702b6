import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';
import { Colors } from '@/ui/design-tokens';
import { useMotion } from '@/ui/use-playing';

const TURN = 4000;

/** A ring that turns around what lies in it. */
export function TurningRing({ size }: { size: number }) {
  const hasMotion = useMotion();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!hasMotion) return;
    const round = Animated.timing(turn, {
      toValue: 1,
      duration: TURN,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [hasMotion, turn]);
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
