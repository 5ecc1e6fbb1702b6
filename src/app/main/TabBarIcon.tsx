import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { MarketHelper } from '@/config/market-helper';
import { Colors, Theme } from '@/ui/design-tokens';
import type { TabDrawing } from './tab-drawings';

const cycle = 900;

interface Props {
  isFocused: boolean;
  source: TabDrawing;
  isLoop?: boolean;
  autoPlay?: boolean;
  speed?: number;
}

/** A tab's picture: moves when its tab comes to the front and stands still again when it leaves. */
export function TabBarIcon({ isFocused, source, isLoop = false, autoPlay = false, speed = 1 }: Props) {
  const progress = useSharedValue(0);
  const plays = isFocused || autoPlay;
  useEffect(() => {
    progress.value = 0;
    if (plays) {
      const once = withTiming(1, { duration: cycle / speed });
      progress.value = isLoop ? withRepeat(once, -1) : once;
    }
    return () => cancelAnimation(progress);
  }, [plays, isLoop, speed, progress]);

  const { motion } = source;
  const moving = useAnimatedStyle(() => {
    const wave = Math.sin(progress.value * Math.PI * 2);
    if (motion === 'tilt') return { transform: [{ rotate: `${wave * 12}deg` }] };
    return { transform: [{ translateY: -Math.abs(wave) * 4 }] };
  });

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
