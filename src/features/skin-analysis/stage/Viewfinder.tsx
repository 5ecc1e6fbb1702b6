import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingView } from '@/ui/media/LoopingView';
import { useMotionAllowed } from '@/ui/media/use-can-animate';
import { Palette } from '@/ui/tokens/design-tokens';

const GLOW = 70;
const RADIUS = 28;
const turns = ['0deg', '90deg', '180deg', '270deg'];
const places = [
  { top: 0, left: 0 },
  { top: 0, right: 0 },
  { bottom: 0, right: 0 },
  { bottom: 0, left: 0 },
];

/** A line of light that moves downwards. With reduced motion it is static. */
function Sweep({ height }: { height: number }) {
  const frames = useMemo(
    () =>
      [
        [0, -GLOW],
        [1, height],
      ] as const,
    [height],
  );
  const light = <LinearGradient colors={['rgba(53, 204, 192, 0)', 'rgba(53, 204, 192, 0.45)']} style={styles.fills} />;
  if (!useMotionAllowed()) return <View style={[styles.sweep, { top: height * 0.56 - GLOW }]}>{light}</View>;
  return (
    <LoopingView property="translateY" frames={frames} duration={2600} style={styles.sweep}>
      {light}
    </LoopingView>
  );
}

/** Four corners around a picture of 3 by 4, as large as its container allows. */
export function Viewfinder({ children, isScanning }: { children: ReactNode; isScanning?: boolean }) {
  const [height, setHeight] = useState(0);
  return (
    <View
      style={styles.place}
      onLayout={({ nativeEvent: { layout } }) => {
        // A covered screen reports no size.
        if (layout.height > 0) setHeight(Math.min(layout.height, (layout.width * 4) / 3));
      }}
    >
      <View style={[styles.finder, { height, width: (height * 3) / 4 }]}>
        <View style={styles.window}>
          {children}
          {isScanning && <Sweep height={height} />}
        </View>
        {turns.map((rotate, at) => (
          <View key={rotate} style={[styles.corner, places[at], { transform: [{ rotate }] }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  place: {
    flex: 1,
    minHeight: 180,
    marginHorizontal: 28,
    marginVertical: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  finder: { position: 'absolute', padding: 9 },
  window: { flex: 1, overflow: 'hidden', borderRadius: RADIUS - 8, backgroundColor: 'rgba(53, 204, 192, 0.22)' },
  sweep: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: GLOW,
    borderBottomWidth: 2,
    borderColor: Palette.brand,
  },
  corner: {
    position: 'absolute',
    width: 46,
    height: 46,
    borderTopWidth: 3,
    borderLeftWidth: 3,
    borderTopLeftRadius: RADIUS,
    borderColor: Palette.brand,
  },
});
