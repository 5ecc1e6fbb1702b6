import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoop } from '../media/use-loop';
import { Colors, Theme } from '../tokens/design-tokens';

const { zeplinSize } = Theme;
const CYCLE = 3000;
const hues = [Colors.primary, Colors.secondary, Colors.strongPink];
// Each dot hops twice in a cycle, a little after the one before it.
const hops = (index: number) => [0.02, 0.1, 0.18, 0.52, 0.6, 0.68].map((at) => at + index * 0.06);
const heights = [0, 0, -9, 0, 0, -9, 0, 0];

/** The loading animation: three dots that hop in turn. */
export function LoadingDots({ style }: { style?: StyleProp<ViewStyle> }) {
  const time = useLoop(CYCLE);
  return (
    <View style={[styles.box, style]}>
      {hues.map((backgroundColor, index) => {
        const translateY = time.interpolate({ inputRange: [0, ...hops(index), 1], outputRange: heights });
        return (
          <Animated.View key={backgroundColor} style={[styles.dot, { backgroundColor, transform: [{ translateY }] }]} />
        );
      })}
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
