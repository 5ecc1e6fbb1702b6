import { StyleSheet, View } from 'react-native';
import type { SkinConcern } from '@/records/skin-analysis';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { getAcneReports } from '../helper/catalogue';
import { concernText } from './words';

/** The kinds of acne, instead of a score. */
export function AcneReport({ concern }: { concern: SkinConcern }) {
  const entries = getAcneReports('GLOWSCAN_CONCERN', 'ACNE_REPORT_TYPE_');
  if (entries.length === 0) return null;
  return (
    <>
      <SideScroll tabIndex={0} contentContainerStyle={styles.row}>
        {entries
          .filter(({ heading, message, buttonText }) => heading && message && buttonText)
          .map(({ messageCode, heading, message, buttonText }) => (
            <View key={messageCode} style={styles.cell}>
              <CustomText variant="captionStrong" style={styles.centred}>
                {heading}
              </CustomText>
              <AppImage source={{ uri: message }} style={styles.picture} />
              <CustomText variant="caption" color="textSecondary" style={styles.centred}>
                {buttonText}
              </CustomText>
            </View>
          ))}
      </SideScroll>
      <CustomText variant="body">{concernText('DESCRIPTION', concern)}</CustomText>
    </>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.smaller },
  cell: {
    width: 98,
    alignItems: 'center',
    gap: Spacing.smaller,
    padding: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.page,
  },
  picture: { width: 64, height: 64, borderRadius: 32 },
  centred: { textAlign: 'center' },
});
