import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { FRAME } from '@/platform/try-on/layers';
import { DrawingView } from '@/ui/pictures/DrawingView';
import type { Drawing } from '@/ui/pictures/drawing';
import { Palette } from '@/ui/tokens/design-tokens';

/** Time to line the face up, in milliseconds. */
export const SCAN_TIME = 3000;

/** Once around the face, from the top and counter-clockwise. */
const RING = 'M180 92a108 138 0 0 0 0 276a108 138 0 0 0 0-276';
const RING_LENGTH = 776;

const ring = (share: number): Drawing => ({
  ...FRAME,
  shapes: [
    ['path', { d: `M0 0H360V480H0Z${RING}`, fillRule: 'evenodd', fill: Palette.scrim }],
    ['path', { d: RING, fill: 'none', stroke: Palette.surface, strokeWidth: 2, strokeDasharray: '8 7' }],
    [
      'path',
      {
        d: RING,
        fill: 'none',
        stroke: Palette.brand,
        strokeWidth: 6,
        strokeDasharray: `${share * RING_LENGTH} ${RING_LENGTH}`,
      },
    ],
  ],
});

/** Shows where to place the face, and fills up during the scan. */
export function ScanRing({ isScanning }: { isScanning: boolean }) {
  const progress = useRef(new Animated.Value(0)).current;
  const [share, setShare] = useState(0);
  useEffect(() => {
    const listener = progress.addListener(({ value }) => setShare(value));
    progress.setValue(0);
    const easing = Easing.inOut(Easing.quad);
    const filling = Animated.timing(progress, { toValue: 1, duration: SCAN_TIME, easing, useNativeDriver: false });
    if (isScanning) filling.start();
    return () => {
      filling.stop();
      progress.removeListener(listener);
    };
  }, [isScanning, progress]);
  return (
    <View style={StyleSheet.absoluteFill}>
      <DrawingView drawing={ring(share)} fit="cover" />
    </View>
  );
}
