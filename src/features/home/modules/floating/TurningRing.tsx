import { StyleSheet } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';
import { Colors } from '@/ui/tokens/design-tokens';

const turn = [
  [0, 0],
  [1, 360],
] as const;

/** A ring that rotates around its content. */
export const TurningRing = ({ size }: { size: number }) => (
  <LoopingView property="rotate" frames={turn} duration={4000} style={[styles.ring, { borderRadius: size / 2 }]} />
);

const styles = StyleSheet.create({
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderTopColor: Colors.strongPink,
    borderRightColor: Colors.purpleBlue,
    borderBottomColor: Colors.strongPink,
    borderLeftColor: Colors.sunflowerYellow,
  },
});
