import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useCanAnimate } from '@/ui/media/use-can-animate';
import { useLoop } from '@/ui/media/use-loop';

const spring = ['#FFB199', '#FFE08A', '#B9E4A6', '#F9A8C0', '#FFD2B8'];
const palettes: Partial<Record<string, string[]>> = {
  DAZZLING_SUMMER: ['#C3B5EE', '#A9DAF5', '#F3B6CB', '#B6E6DD', '#D8DDF8'],
  AMBER_FALL: ['#D9825B', '#E8B54E', '#9FA35C', '#B5603F', '#F0CFA0'],
  ENCHANTED_WINTER: ['#B0397A', '#6F8FE0', '#BFE3F7', '#D23A55', '#8B7BE0'],
};

const balls = [
  { size: 64, top: 44, right: 18 },
  { size: 36, top: 14, right: 70 },
  { size: 24, top: 12, right: 20 },
  { size: 28, top: 112, right: 12 },
  { size: 16, top: 66, right: 92 },
];

const moments = Array.from({ length: 13 }, (_, at) => at / 12);

/** The floating colours of a season. It fills its parent. */
export function SeasonAnimation({ seasonalResult = '' }: { seasonalResult: string | undefined }) {
  const box = useRef<View>(null);
  const time = useLoop(1500, useCanAnimate(box));
  const colours = palettes[seasonalResult] ?? spring;
  const bob = (phase: number) =>
    time.interpolate({ inputRange: moments, outputRange: moments.map((at) => 4 * Math.sin(2 * Math.PI * at + phase)) });
  return (
    <View ref={box} collapsable={false} style={StyleSheet.absoluteFill}>
      {balls.map(({ size, ...place }, at) => (
        <Animated.View
          key={size}
          style={[
            styles.ball,
            place,
            { width: size, height: size, backgroundColor: colours[at], transform: [{ translateY: bob(at * 2) }] },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', borderRadius: 32, boxShadow: 'inset 4px 5px 10px rgba(255, 255, 255, 0.6)' },
});
