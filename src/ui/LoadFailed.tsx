import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { CustomText } from './CustomText';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';
import { Colors, Theme, Typography } from './design-tokens';

/** Says that something could not be shown, and offers another try. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <CustomText role="heading" style={styles.title}>
        {I18n.translate('shell_loadFailed_title')}
      </CustomText>
      <CustomText style={styles.text}>{I18n.translate('shell_loadFailed_label_description')}</CustomText>
      <CustomTouchableOpacity role="button" onPress={onRetry} style={styles.button}>
        <CustomText style={styles.label}>{I18n.translate('shell_loadFailed_button_retry')}</CustomText>
      </CustomTouchableOpacity>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: zeplinSize(32),
    backgroundColor: Colors.background.white,
  },
  title: { fontSize: Typography.zeplin.font18, fontFamily: Typography.fontFamily.medium, textAlign: 'center' },
  text: {
    marginTop: zeplinSize(8),
    fontSize: Typography.zeplin.font14,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
  button: {
    marginTop: zeplinSize(24),
    paddingVertical: zeplinSize(12),
    paddingHorizontal: zeplinSize(32),
    borderRadius: zeplinSize(22),
    backgroundColor: Colors.black,
  },
  label: { fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium, color: Colors.white },
});
