import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { easedInterpolation } from '@/ui/media/eased-interpolation';
import { DrawingView } from '@/ui/pictures/DrawingView';
import { splashName, splashRounds, splashSign } from '@/ui/pictures/start-pages';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';

const DURATION = 3000;
const page = { width: 375, height: 812 };
const { x, y, radius } = splashSign;
const petals = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const;

interface Props {
  isTw: boolean;
}

/** A round around its middle. */
const disc = (left: number, top: number, size: number, backgroundColor: string) => ({
  position: 'absolute' as const,
  left: left - size,
  top: top - size,
  width: 2 * size,
  height: 2 * size,
  borderRadius: size,
  backgroundColor,
});

/** Runs from 0 to 1. With reduced motion it jumps to the end. */
function useTime(isLooping: boolean, onFinish?: () => void): Animated.Value {
  const [time] = useState(() => new Animated.Value(isLooping ? 1 : 0));
  useEffect(() => {
    let animation: Animated.CompositeAnimation | undefined;
    let isGone = false;
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (isGone) return;
      if (isReduced) return time.setValue(1);
      const useNativeDriver = Platform.OS !== 'web';
      const turn = { toValue: 1, duration: DURATION, easing: Easing.linear, useNativeDriver, isInteraction: false };
      const run = Animated.timing(time, turn);
      if (isLooping) time.setValue(0);
      animation = isLooping ? Animated.loop(run) : run;
      animation.start(({ finished }) => finished && onFinish?.());
    });
    return () => {
      isGone = true;
      animation?.stop();
    };
  }, [isLooping, onFinish, time]);
  return time;
}

/** The shop's logo, which looks the same after each quarter turn: the last frame equals the still picture. */
function Scene({ time, isTw, isOpening }: Props & { time: Animated.Value; isOpening: boolean }) {
  const move = (inputRange: number[], outputRange: number[]) =>
    time.interpolate({
      ...easedInterpolation(inputRange, outputRange, Easing.inOut(Easing.quad)),
      extrapolate: 'clamp',
    });
  /** Grows from nothing, overshoots a little and settles, while the page opens. */
  const pop = (from: number) => [{ scale: isOpening ? move([from, from + 0.09, from + 0.14], [0, 1.15, 1]) : 1 }];
  const quarters = isOpening ? move([0, 0.22, 0.55, 1], [-1, 0, 0, 1]) : move([0.2, 0.8], [0, 1]);
  const turn = quarters.interpolate({ inputRange: [-1, 1], outputRange: ['-90deg', '90deg'] });
  const drift = (distance: number) => [{ translateY: move([0, 0.5, 1], [0, distance, 0]) }];
  const scale = Math.max(ScreenDimensions.screenWidth / page.width, ScreenDimensions.screenHeight / page.height);

  return (
    <View style={styles.ground} aria-hidden>
      <View style={[styles.page, { transform: [{ scale }] }]}>
        {splashRounds.map((round, index) => (
          <Animated.View
            key={round.color + round.x}
            style={[disc(round.x, round.y, round.radius, round.color), { transform: drift(index % 2 ? -14 : 14) }]}
          />
        ))}
        <Animated.View style={[disc(x, y, radius, 'transparent'), { transform: [{ rotate: turn }] }]}>
          {petals.map(([right, down], index) => (
            <Animated.View
              key={`${right} ${down}`}
              style={[
                disc(radius * (1 + right * 0.52), radius * (1 + down * 0.52), radius * 0.5, splashSign.petal),
                { transform: pop(0.01 + index * 0.025) },
              ]}
            />
          ))}
          <Animated.View style={[disc(radius, radius, radius * 0.3, splashSign.heart), { transform: pop(0.13) }]} />
        </Animated.View>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            isOpening && {
              opacity: move([0.08, 0.2], [0, 1]),
              transform: [{ translateY: move([0.08, 0.24], [14, 0]) }],
            },
          ]}
        >
          <DrawingView drawing={splashName(isTw)} />
        </Animated.View>
      </View>
    </View>
  );
}

/** The opening animation: the logo unfolds, once. */
export function AppLoadingA({ isTw, onAnimationFinish }: Props & { onAnimationFinish?: () => void }) {
  return <Scene time={useTime(false, onAnimationFinish)} isTw={isTw} isOpening />;
}

/** Continues from there and loops for as long as the start takes. */
export function SplashLoopAnimation({ isTw }: Props) {
  return <Scene time={useTime(true)} isTw={isTw} isOpening={false} />;
}

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: splashSign.ground,
  },
  page: { ...page, flexShrink: 0 },
});
