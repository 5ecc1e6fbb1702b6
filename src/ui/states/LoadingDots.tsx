import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoopingView } from '../media/LoopingView';
import { Colors, Theme } from '../tokens/design-tokens';

const { zeplinSize } = Theme;
const CYCLE = 3000;
const hues = [Colors.primary, Colors.secondary, Colors.strongPink];
// Each dot hops twice in a cycle, a little after the one before it.
const dots = hues.map((hue, index) => {
  const later = index * 0.06;
  const hop = (start: number) => [
    [start + later, 0] as const,
    [start + 0.08 + later, -9] as const,
    [start + 0.16 + later, 0] as const,
  ];
  return { hue, frames: [[0, 0] as const, ...hop(0.02), ...hop(0.52), [1, 0] as const] };
});

/** The loading animation: three dots that hop in turn. */
export function LoadingDots({ isPlaying, style }: { isPlaying?: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.box, style]}>
      {dots.map(({ hue, frames }) => (
        <LoopingView
          key={hue}
          isProgress
          isOn={isPlaying}
          property="translateY"
          frames={frames}
          duration={CYCLE}
          style={[styles.dot, { backgroundColor: hue }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: zeplinSize(80),
    height: zeplinSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zeplinSize(6),
  },
  dot: { width: zeplinSize(11), height: zeplinSize(11), borderRadius: zeplinSize(6) },
});
