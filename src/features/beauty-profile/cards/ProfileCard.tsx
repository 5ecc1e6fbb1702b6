/*
 * Draws a rounded, padded surface with an optional heading row above whatever content it is given.
 * It holds no state and loads nothing, so a parent that has nothing to show has to leave the whole
 * card out.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /**
   * Without a title the heading row is not drawn, and an action passed along does not appear
   * either.
   */
  title?: ReactNode;
  /** A link beside the title. */
  action?: { label: string; onPress: () => void };
  children?: ReactNode;
  /**
   * Applied after the card's own style, so it can replace the background, for instance with the
   * colour of the year.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The frame of a card on the beauty profile. It has its own margins, so that an empty card leaves no gap. */
export function ProfileCard({ title, action, children, style, testID }: Props) {
  return (
    <View testID={testID} style={[styles.card, style]}>
      {!!title && (
        <View style={styles.head}>
          <CustomText role="heading" variant="title" style={styles.title}>
            {title}
          </CustomText>
          {action && (
            <Button kind="plain" isSmall label={action.label} onPress={action.onPress} style={styles.action} />
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: Spacing.base,
    marginHorizontal: Spacing.base,
    padding: Spacing.base,
    gap: Spacing.small,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
    boxShadow: '0 4px 16px rgba(12, 51, 58, 0.07)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  title: { flex: 1 },
  action: { marginRight: -Spacing.smaller },
});
