import { useEffect, useEffectEvent } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import { easedInterpolation } from '@/ui/media/eased-interpolation';
import { LoopingView, type LoopingViewProps } from '@/ui/media/LoopingView';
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

const eased = (moments: number[], values: number[]): LoopingViewProps['frames'] => {
  const { inputRange, outputRange } = easedInterpolation(moments, values, Easing.inOut(Easing.quad));
  return inputRange.map((moment, index) => [moment, outputRange[index] ?? 0]);
};

/** Grows from nothing, overshoots a little and settles. */
const pop = (from: number) => eased([0, from, from + 0.09, from + 0.14, 1], [0, 0, 1.15, 1, 1]);

// The logo looks the same after each quarter turn, so the last frames equal the still picture.
const drifts = [14, -14].map((distance) => eased([0, 0.5, 1], [0, distance, 0]));
const openingTurn = eased([0, 0.22, 0.55, 1], [-90, 0, 0, 90]);
const turn = eased([0, 0.2, 0.8, 1], [0, 0, 90, 90]);
const petalPops = petals.map((_, index) => pop(0.01 + index * 0.025));
const heartPop = pop(0.13);
const nameFade = eased([0, 0.08, 0.2, 1], [0, 0, 1, 1]);
const nameRise = eased([0, 0.08, 0.24, 1], [14, 14, 0, 0]);

/** The logo unfolds once while the page opens, and then turns over and over. */
function Scene({ isTw, isOpening }: Props & { isOpening: boolean }) {
  const once = { duration: DURATION, isOn: isOpening, isOnce: true };
  const scale = Math.max(ScreenDimensions.screenWidth / page.width, ScreenDimensions.screenHeight / page.height);

  return (
    <View style={styles.ground} aria-hidden>
      <View style={[styles.page, { transform: [{ scale }] }]}>
        {splashRounds.map((round, index) => (
          <LoopingView
            key={round.color + round.x}
            duration={DURATION}
            property="translateY"
            frames={drifts[index % 2] ?? []}
            style={disc(round.x, round.y, round.radius, round.color)}
          />
        ))}
        <LoopingView
          duration={DURATION}
          isOnce={isOpening}
          property="rotate"
          frames={isOpening ? openingTurn : turn}
          style={disc(x, y, radius, 'transparent')}
        >
          {petals.map(([right, down], index) => (
            <LoopingView
              key={`${right} ${down}`}
              {...once}
              property="scale"
              frames={petalPops[index] ?? []}
              style={disc(radius * (1 + right * 0.52), radius * (1 + down * 0.52), radius * 0.5, splashSign.petal)}
            />
          ))}
          <LoopingView
            {...once}
            property="scale"
            frames={heartPop}
            style={disc(radius, radius, radius * 0.3, splashSign.heart)}
          />
        </LoopingView>
        <LoopingView {...once} property="opacity" frames={nameFade} style={StyleSheet.absoluteFill}>
          <LoopingView {...once} property="translateY" frames={nameRise} style={StyleSheet.absoluteFill}>
            <DrawingView drawing={splashName(isTw)} />
          </LoopingView>
        </LoopingView>
      </View>
    </View>
  );
}

/** The opening animation. */
export function AppLoadingA({ isTw, onAnimationFinish }: Props & { onAnimationFinish: () => void }) {
  const onEnd = useEffectEvent(onAnimationFinish);
  useEffect(() => {
    const timer = setTimeout(() => onEnd(), DURATION);
    return () => clearTimeout(timer);
  }, []);
  return <Scene isTw={isTw} isOpening />;
}

/** Continues from there for as long as the start takes. */
export const SplashLoopAnimation = ({ isTw }: Props) => <Scene isTw={isTw} isOpening={false} />;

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
