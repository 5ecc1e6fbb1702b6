import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useGreyScale } from './use-grey-scale';

/** Android and browsers support the filter; other phones show the colours. */
const grey = Platform.OS === 'web' ? { filter: 'grayscale(1)' } : { filter: [{ grayscale: 1 }] };

/** Shows its content in grey during a period of mourning. */
export function GrayViewFilter({ children }: { children: ReactNode }) {
  const isGrey = useGreyScale();
  return <View style={[styles.fill, isGrey && (grey as object)]}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
