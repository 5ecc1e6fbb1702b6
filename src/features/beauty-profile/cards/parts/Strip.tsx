import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SideScroll } from '@/ui/layout/SideScroll';
import { Spacing } from '@/ui/tokens/design-tokens';

/** A row that scrolls to the edges of a card, ignoring the card's padding. */
export const Strip = (props: ComponentProps<typeof SideScroll>) => (
  <SideScroll decelerationRate="fast" style={styles.strip} contentContainerStyle={styles.content} {...props} />
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -Spacing.base },
  content: { paddingHorizontal: Spacing.base, gap: Spacing.smaller },
});
