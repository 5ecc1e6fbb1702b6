import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { MarketHelper } from '@/config/market-helper';
import { LoopingView } from '@/ui/media/LoopingView';
import { useMotionAllowed } from '@/ui/media/use-can-animate';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import type { Motion, TabDrawing } from './tab-drawings';

const cycle = 900;
const inputRange = [0, 0.25, 0.5, 0.75, 1];
const degrees = [0, 12, 0, -12, 0];
const heights = [0, -4, 0, -4, 0];
const framesOf = (values: number[]) => values.map((value, at) => [inputRange[at] ?? 0, value] as const);
const loops = {
  tilt: { property: 'rotate', frames: framesOf(degrees) },
  jump: { property: 'translateY', frames: framesOf(heights) },
} as const;

interface Props {
  isFocused: boolean;
  source: TabDrawing;
  isLoop?: boolean;
  autoPlay?: boolean;
  speed?: number;
}

interface MovingProps {
  motion: Motion;
  duration: number;
  isPlaying: boolean;
  children: ReactNode;
}

function MovesOnce({ motion, duration, isPlaying, children }: MovingProps) {
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isPlaying) return;
    Animated.timing(time, { toValue: 1, duration, useNativeDriver: Platform.OS !== 'web' }).start();
    return () => time.setValue(0);
  }, [isPlaying, duration, time]);
  const moving = useMemo(() => {
    const turns = degrees.map((value) => `${value}deg`);
    return motion === 'tilt'
      ? { transform: [{ rotate: time.interpolate({ inputRange, outputRange: turns }) }] }
      : { transform: [{ translateY: time.interpolate({ inputRange, outputRange: heights }) }] };
  }, [motion, time]);
  return <Animated.View style={moving}>{children}</Animated.View>;
}

/** A tab's icon: animated when its tab comes to the front, still again when it leaves. */
export function TabBarIcon({ isFocused, source, isLoop = false, autoPlay = false, speed = 1 }: Props) {
  const duration = cycle / speed;
  const isPlaying = useMotionAllowed() && (isFocused || autoPlay);
  const isInCircle = isFocused && MarketHelper.isShowHKExpressLayout();
  const drawing = source.draw({ size: Theme.zeplinSize(isInCircle ? 34 : 30), isFocused });
  const icon = isLoop ? (
    <LoopingView {...loops[source.motion]} duration={duration} isOn={isPlaying}>
      {drawing}
    </LoopingView>
  ) : (
    <MovesOnce motion={source.motion} duration={duration} isPlaying={isPlaying}>
      {drawing}
    </MovesOnce>
  );
  return isInCircle ? <View style={styles.circle}>{icon}</View> : icon;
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
