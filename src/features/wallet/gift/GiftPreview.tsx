import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { CardFace } from '../cards/CardFace';

interface Props {
  picture?: string;
  message?: string;
  senderName?: string;
}

/** A gift card with its giver's note behind it. */
export const GiftPreview = ({ picture, message, senderName }: Props) => (
  <View style={styles.pile}>
    <CardFace isSmall kind="gift" picture={picture} style={styles.face} />
    {!!(message || senderName) && (
      <View style={styles.note}>
        {!!message && (
          <CustomText variant="bodyLarge" shouldUxcamBlur>
            “{message}”
          </CustomText>
        )}
        {!!senderName && (
          <CustomText variant="bodyStrong" color="textSecondary" shouldUxcamBlur style={styles.sender}>
            {senderName}
          </CustomText>
        )}
      </View>
    )}
  </View>
);

const width = Theme.zeplinSize(275);
const styles = StyleSheet.create({
  pile: { alignSelf: 'center' },
  face: { width },
  note: {
    width,
    marginTop: -Spacing.larger,
    marginLeft: Spacing.larger,
    padding: Spacing.base,
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.warningTint,
  },
  sender: { textAlign: 'right' },
});
