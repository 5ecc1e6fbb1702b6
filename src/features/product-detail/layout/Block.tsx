import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  children: ReactNode;
  /** Continues the previous block, without a band between them. */
  isJoined?: boolean;
  /** For content that extends to the edges: a strip, list rows. */
  isFullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The frame of a block: white, with the page's margins and a grey band above it. */
export function Block({ children, isJoined, isFullWidth, style, testID }: Props) {
  return (
    <View testID={testID} style={[styles.block, !isJoined && styles.apart, !isFullWidth && styles.margins, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: Palette.surface, paddingBottom: Spacing.small },
  apart: { marginTop: Spacing.smaller, paddingTop: Spacing.small },
  margins: { paddingHorizontal: Spacing.base },
});
