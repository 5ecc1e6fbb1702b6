import { StyleSheet } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';

const opacities = [0, 0.2, 0.1, 0];
const scales = [0.9, 1.15, 1.4, 1.65];
/** Each ring ends where the next begins, so that the loop is seamless. */
const between = (values: number[], index: number) =>
  [
    [0, values[index] ?? 0],
    [1, values[index + 1] ?? 0],
  ] as const;
const rings = [0, 1, 2].map((index) => ({ fade: between(opacities, index), growth: between(scales, index) }));

/** Rings that expand from the middle of their parent, behind a result. */
export function Ripples({ color, size }: { color: string; size: number }) {
  const ring = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  return rings.map(({ fade, growth }) => (
    <LoopingView key={growth[0][1]} property="opacity" frames={fade} duration={4000} style={styles.layer}>
      <LoopingView property="scale" frames={growth} duration={4000} style={ring} />
    </LoopingView>
  ));
}

const styles = StyleSheet.create({ layer: { position: 'absolute', pointerEvents: 'none' } });
