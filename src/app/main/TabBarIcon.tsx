import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { MarketHelper } from '@/config/market-helper';
import { useLoop } from '@/ui/media/use-loop';
import { useMotion } from '@/ui/media/use-playing';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import type { TabDrawing } from './tab-drawings';

const cycle = 900;
const inputRange = [0, 0.25, 0.5, 0.75, 1];

interface Props {
  isFocused: boolean;
  source: TabDrawing;
  isLoop?: boolean;
  autoPlay?: boolean;
  speed?: number;
}

/** A tab's icon: animated when its tab comes to the front, still again when it leaves. */
export function TabBarIcon({ isFocused, source, isLoop = false, autoPlay = false, speed = 1 }: Props) {
  const duration = cycle / speed;
  const plays = useMotion() && (isFocused || autoPlay);
  const loop = useLoop(duration, plays && isLoop);
  const [once] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!plays || isLoop) return;
    Animated.timing(once, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' }).start();
    return () => once.setValue(0);
  }, [plays, isLoop, duration, once]);

  const progress = isLoop ? loop : once;
  const move =
    source.motion === 'tilt'
      ? { rotate: progress.interpolate({ inputRange, outputRange: ['0deg', '12deg', '0deg', '-12deg', '0deg'] }) }
      : { translateY: progress.interpolate({ inputRange, outputRange: [0, -4, 0, -4, 0] }) };
  const moving = { transform: [move] };

  if (!isFocused || !MarketHelper.isShowHKExpressLayout()) {
    return <Animated.View style={moving}>{source.draw({ size: Theme.zeplinSize(30), isFocused })}</Animated.View>;
  }
  return (
    <View style={styles.circle}>
      <Animated.View style={moving}>{source.draw({ size: Theme.zeplinSize(34), isFocused })}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
