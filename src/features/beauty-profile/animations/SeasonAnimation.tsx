/*
 * Lets five coloured balls bob over the parent, in the palette of the given season. The paths are
 * calculated once when the module loads, and one check on the surrounding box starts or stops the
 * balls together.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';
import { useCanAnimate } from '@/ui/media/use-can-animate';

/**
 * Also used for a missing or unknown season. Colours are matched to balls by position, so a
 * palette needs five.
 */
const spring = ['#FFB199', '#FFE08A', '#B9E4A6', '#F9A8C0', '#FFD2B8'];
const palettes: Partial<Record<string, string[]>> = {
  DAZZLING_SUMMER: ['#C3B5EE', '#A9DAF5', '#F3B6CB', '#B6E6DD', '#D8DDF8'],
  AMBER_FALL: ['#D9825B', '#E8B54E', '#9FA35C', '#B5603F', '#F0CFA0'],
  ENCHANTED_WINTER: ['#B0397A', '#6F8FE0', '#BFE3F7', '#D23A55', '#8B7BE0'],
};

/**
 * Sizes must differ, because the size serves as the React key.
 */
const balls = [
  { size: 64, top: 44, right: 18 },
  { size: 36, top: 14, right: 70 },
  { size: 24, top: 12, right: 20 },
  { size: 28, top: 112, right: 12 },
  { size: 16, top: 66, right: 92 },
];

const moments = Array.from({ length: 13 }, (_, at) => at / 12);
/**
 * The path covers one full sine period, so its end meets its start without a jump. The phase
 * shifts the balls apart: the first starts at 0, the second at 4 * sin(2), about 3.6.
 */
const bobs = balls.map((_, phase) => moments.map((at) => [at, 4 * Math.sin(2 * Math.PI * at + phase * 2)] as const));

/** The floating colours of a season. It fills its parent. */
export function SeasonAnimation({ seasonalResult = '' }: { seasonalResult: string | undefined }) {
  const box = useRef<View>(null);
  const isPlaying = useCanAnimate(box);
  const colours = palettes[seasonalResult] ?? spring;
  return (
    <View ref={box} collapsable={false} style={StyleSheet.absoluteFill}>
      {balls.map(({ size, ...place }, at) => (
        <LoopingView
          key={size}
          property="translateY"
          frames={bobs[at] ?? []}
          duration={1500}
          isOn={isPlaying}
          style={[styles.ball, place, { width: size, height: size, backgroundColor: colours[at] }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ball: { position: 'absolute', borderRadius: 32, boxShadow: 'inset 4px 5px 10px rgba(255, 255, 255, 0.6)' },
});
