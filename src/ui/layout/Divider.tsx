import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Palette, Spacing } from '../tokens/design-tokens';

interface Props {
  /** A line from edge to edge, one that keeps the page's margins, or a band between the sections of a white page. */
  kind?: 'line' | 'inset' | 'band';
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ kind = 'line', style }: Props) => <View style={[styles[kind], style]} />;

const line = { height: Spacing.hairline, backgroundColor: Palette.divider };
const styles = StyleSheet.create({
  line,
  inset: { ...line, marginHorizontal: Spacing.base },
  band: { height: Spacing.smaller, backgroundColor: Palette.page },
});
