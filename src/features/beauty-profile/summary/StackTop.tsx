import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const border = ['#EDD9F2', '#AEE0E2', '#E9DAF1', '#9DE8E6'] as const;

interface Props {
  /** The same value as for the brief boxes, which must slide under this card. */
  briefDataLength: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white card with a gradient border on top of a stack of brief boxes. */
export const StackTop = ({ briefDataLength, style, children }: Props) => (
  <LinearGradient colors={border} start={[0, 0]} end={[1, 1]} style={[styles.frame, { zIndex: briefDataLength + 2 }]}>
    <View style={[styles.card, style]}>{children}</View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  frame: { padding: Spacing.tiny, borderRadius: 15 },
  card: { padding: Spacing.small, borderRadius: 13, backgroundColor: Palette.surface },
});
