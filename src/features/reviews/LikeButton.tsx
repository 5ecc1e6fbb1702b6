/*
 * Draws a like button entirely from its props: it keeps no count or state of its own, so a press
 * changes nothing until the parent passes new values. For assistive technology it is a checkbox
 * that is ticked when liked.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { OrderReviewIcons } from './pictures';

interface Props {
  count: number;
  isLiked: boolean;
  /**
   * Called without arguments; the press event is not handed on.
   */
  onPress: () => void;
}

/** A thumb with the number of likes, or with the word while there are none. */
export function LikeButton({ count, isLiked, onPress }: Props) {
  const word = I18n.translate('myAccount_ratings_givenReviews_like_btn');
  // One name colours both the text and the icon, so it must be a key of `Palette` as well as a
  // colour of `CustomText`.
  const color = isLiked ? 'text' : 'textSecondary';
  return (
    <CustomTouchableOpacity
      role="checkbox"
      aria-checked={isLiked}
      aria-label={count > 0 ? `${word}, ${count}` : word}
      onPress={() => onPress()}
      style={styles.button}
    >
      <AppImage
        source={isLiked ? OrderReviewIcons.ic_liked_black : OrderReviewIcons.ic_liked}
        tintColor={Palette[color]}
        style={styles.icon}
      />
      <CustomText variant="captionStrong" color={color}>
        {count > 0 ? String(count) : word}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: Spacing.touch,
    minHeight: Spacing.touch,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
  },
  icon: { width: 18, height: 18 },
});
