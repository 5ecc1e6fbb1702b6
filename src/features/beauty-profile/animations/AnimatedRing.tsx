import { StyleSheet } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';

const growing = [
  [0, 0],
  [1, 1.8],
] as const;
const fading = [
  [0, 0.9],
  [0.9, 0],
  [1, 0],
] as const;
const fill = StyleSheet.absoluteFill;

/** Expands from behind a tag and fades, repeatedly. It has the size of its parent. */
export const AnimatedRing = () => (
  <LoopingView property="opacity" frames={fading} duration={1010} style={[fill, styles.layer]}>
    <LoopingView property="scale" frames={growing} duration={1010} style={[fill, styles.ring]} />
  </LoopingView>
);

const styles = StyleSheet.create({
  layer: { pointerEvents: 'none' },
  ring: { borderWidth: 10, borderColor: '#8FDAFF', borderRadius: 16 },
});
