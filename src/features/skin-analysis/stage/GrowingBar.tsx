import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { Palette } from '@/ui/tokens/design-tokens';
import { StageColors } from './Stage';

interface Props {
  label: string;
  /** The target of the animation from the current value: 0 to 1. */
  to: number;
  duration: number;
  onArrival?: () => void;
}

export function GrowingBar({ label, to, duration, onArrival }: Props) {
  const [share] = useState(() => new Animated.Value(0));
  const arrive = useRef(onArrival);
  arrive.current = onArrival;
  useEffect(() => {
    const useNativeDriver = Platform.OS !== 'web';
    const growth = Animated.timing(share, { toValue: to, duration, easing: Easing.linear, useNativeDriver });
    growth.start(({ finished }) => finished && arrive.current?.());
    return growth.stop;
  }, [share, to, duration]);
  return (
    <View accessible role="progressbar" aria-label={label} style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ scaleX: share }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: StageColors.line },
  bar: { flex: 1, transformOrigin: 'left', backgroundColor: Palette.brand },
});
