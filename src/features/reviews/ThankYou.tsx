/*
 * Shows a thank-you message with a picture, and under it one button for each entry of `ways`. The
 * buttons follow the order of the object's keys, so that order decides which one is primary: of
 * two the second, and a single one is primary itself. The two texts form one accessible element
 * with the role of an alert.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { OrderReviewIcons } from './pictures';

/** Says that a review has arrived. `ways` are its buttons, by the keys of their texts; the last is the main one. */
export const ThankYou = ({ ways }: { ways: Record<string, () => void> }) => (
  <View style={styles.panel}>
    <View style={styles.message}>
      <View accessible role="alert" style={styles.texts}>
        <CustomText variant="title">{I18n.translate('order_review_hk_thank')}</CustomText>
        <CustomText variant="body" color="textSecondary">
          {I18n.translate('order_review_hk_review')}
        </CustomText>
      </View>
      <AppImage source={OrderReviewIcons.ic_thank} resizeMode="contain" style={styles.picture} />
    </View>
    <View style={styles.buttons}>
      {Object.entries(ways).map(([key, onPress], index, { length }) => (
        <Button
          key={key}
          label={I18n.translate(key)}
          kind={index === length - 1 ? 'primary' : 'secondary'}
          isSmall
          onPress={onPress}
        />
      ))}
    </View>
  </View>
);

/**
 * The texts take the width that the picture leaves. The buttons wrap, so long translations move to
 * a new row instead of being squeezed.
 */
const styles = StyleSheet.create({
  panel: { padding: Spacing.base, gap: Spacing.smaller, backgroundColor: Palette.accentTint },
  message: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1 },
  picture: { width: 65, height: 65 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
});
