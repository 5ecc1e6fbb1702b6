/*
 * Slides a band of translucent white sideways across its parent, by a distance taken from the
 * banner's width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import { useLoop } from '@/ui/media/use-loop';

const light = ['#FFFFFF00', '#FFFFFF80', '#FFFFFF00'] as const;

/** A light that moves across a banner in a second, and then pauses. */
export function BannerShine({ width }: { width: number }) {
  // The crossing takes the first third of 3000 ms; for the other 2000 ms the light rests one width
  // to the right.
  const translateX = useLoop(3000).interpolate({ inputRange: [0, 1 / 3, 1], outputRange: [-width, width, width] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.shine, { transform: [{ translateX }] }]}>
      <LinearGradient colors={light} start={[0, 0.45]} end={[1, 0.55]} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ shine: { pointerEvents: 'none' } });
