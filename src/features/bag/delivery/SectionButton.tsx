/*
 * Draws a full-width row with an icon, a title, optional notes and a chevron, all of it one touch
 * target. The caller supplies the content and the press handler, and the row keeps no state. Notes
 * are keyed by their own text, so the notes of one button should differ from each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  icon: ImageSource;
  title: ReactNode;
  /** Smaller lines under the title, masked in session recordings. Empty ones are left out. */
  notes?: string[];
  /** For a dark background. */
  isOffer?: boolean;
  /**
   * Without an id, the spread below adds no props.
   */
  testId?: string;
  /**
   * Called without the press event, so a handler with optional parameters does not receive the
   * event as its first argument.
   */
  onPress: () => void;
}

/** A card of the bag that is a single button to another page. */
export function SectionButton({ icon, title, notes = [], isOffer, testId, onPress }: Props) {
  // Applies to the icon and the chevron alike. Undefined leaves the pictures in their own colours.
  const tintColor = isOffer ? Palette.textOnDark : undefined;
  return (
    <CustomTouchableOpacity
      {...(testId && TestIds.testID(testId))}
      onPress={() => onPress()}
      style={[styles.button, isOffer && styles.offer]}
    >
      <AppImage source={icon} tintColor={tintColor} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong" color={isOffer ? 'textOnDark' : 'text'}>
          {title}
        </CustomText>
        {notes.filter(Boolean).map((note) => (
          <CustomText key={note} variant="caption" color="textSecondary" shouldUxcamBlur>
            {note}
          </CustomText>
        ))}
      </View>
      <AppImage source={Images.icon_arrow_gray()} tintColor={tintColor} style={styles.chevron} />
    </CustomTouchableOpacity>
  );
}

/** With a single line of text. */
export const SECTION_BUTTON_HEIGHT = 52;

/**
 * The height is a minimum, so notes or a title that wraps make the button taller than
 * `SECTION_BUTTON_HEIGHT`.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: SECTION_BUTTON_HEIGHT,
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  offer: { backgroundColor: Palette.action },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
  chevron: { width: 16, height: 16 },
});
