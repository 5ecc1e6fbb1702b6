import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/tokens/design-tokens';

/** The blocks above the list: a heading, and a row that runs off the screen. */
export const stripStyles = StyleSheet.create({
  block: { gap: Spacing.smaller, paddingTop: Spacing.base },
  heading: { paddingHorizontal: Spacing.base },
  row: { gap: 10, paddingHorizontal: Spacing.base },
});
