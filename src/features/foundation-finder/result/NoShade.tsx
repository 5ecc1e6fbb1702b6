/*
 * Fills the place of a shade with a picture, a heading and an explanation; it takes no props and
 * keeps no state, so it looks the same each time and leaves the decision to show it to the caller.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { FinderImages } from '../look/pictures';

/** Shown instead of a shade that was not found. */
export const NoShade = () => (
  <Card style={styles.card}>
    <AppImage source={FinderImages.foundationNone()} style={styles.picture} />
    <CustomText role="heading" variant="heading" style={styles.centred}>
      {I18n.translate('foundationFinder_resultPage_partialMatchHeading1')}
    </CustomText>
    <CustomText variant="body" color="textSecondary" style={styles.centred}>
      {I18n.translate('foundationFinder_resultPage_partialMatchHeading2')}
    </CustomText>
  </Card>
);

/**
 * Centring the card's children does not centre the lines of a wrapped text, so the texts also need
 * textAlign.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  picture: { width: 150, height: 120 },
  centred: { textAlign: 'center' },
});
