import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useGreyScale } from './use-grey-scale';

const filter = Platform.select<object>({
  web: { filter: 'grayscale(1)' },
  android: { filter: [{ grayscale: 1 }] },
  // iPhones know no such filter: there a grey layer over the content takes its colours away.
  default: {},
});

/** Shows its content in grey during a period of mourning. */
export function GrayViewFilter({ children }: { children: ReactNode }) {
  const isGrey = useGreyScale();
  return (
    <View style={[styles.fill, isGrey && filter]}>
      {children}
      {isGrey && Platform.OS === 'ios' && <View style={styles.grey} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grey: { ...StyleSheet.absoluteFill, backgroundColor: 'grey', mixBlendMode: 'saturation', pointerEvents: 'none' },
});
