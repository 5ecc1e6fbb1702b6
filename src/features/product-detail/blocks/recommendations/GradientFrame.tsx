import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const BORDER = 2;
const green = ['#2FE7CC', '#A5E43D'] as const;
const plain = [Palette.divider, Palette.divider] as const;

interface Props {
  children: ReactNode;
  /** The same frame in grey, for use beside a green one. */
  isPlain?: boolean;
  /** The style of the white inside. */
  style?: StyleProp<ViewStyle>;
}

export const GradientFrame = ({ children, isPlain, style }: Props) => (
  <LinearGradient colors={isPlain ? plain : green} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.frame}>
    <View style={[styles.inside, style]}>{children}</View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  frame: { padding: BORDER, borderRadius: Spacing.rounded.small },
  inside: { flexGrow: 1, borderRadius: Spacing.rounded.small - BORDER, backgroundColor: Palette.surface },
});
