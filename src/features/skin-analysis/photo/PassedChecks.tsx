/*
 * Shows a fixed row of check names, each underlined in the brand's colour.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { StageColors } from '../stage/Stage';

/**
 * The codes are keys of the message catalogue. If a message is empty, the app's own translation is
 * used: FACE_POSITION becomes "glowscan_check_face_position".
 */
const checks = ['LIGHTING', 'FACE_POSITION', 'LOOK_STRAIGHT'];

/** The checks that the scan page has made. */
export const PassedChecks = () => (
  <View style={styles.row}>
    {checks.map((code) => (
      <CustomText key={code} variant="captionStrong" style={styles.check}>
        {MessageCatalogue.getMessage(code) || I18n.translate(`glowscan_check_${code.toLowerCase()}`)}
      </CustomText>
    ))}
  </View>
);

/**
 * flex gives the checks equal widths, however long their names are.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.smaller, marginBottom: Spacing.smallest },
  check: {
    flex: 1,
    paddingBottom: Spacing.smaller,
    borderBottomWidth: 2,
    borderColor: Palette.brand,
    color: StageColors.softText,
    textAlign: 'center',
  },
});
