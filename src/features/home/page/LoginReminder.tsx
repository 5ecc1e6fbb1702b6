import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { useGreyScale } from './use-grey-scale';

/** Tells guests what they miss. */
export function LoginReminder() {
  const isGrey = useGreyScale();
  return (
    <View style={[styles.bar, isGrey && styles.grey]}>
      <CustomText numberOfLines={2} style={styles.text}>
        {I18n.translate('homepage_loginReminder_text')}
      </CustomText>
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.yellowBarLoginBtn)}
        hitSlop={6}
        onPress={() => askToSignIn(null)}
        style={styles.button}
      >
        <CustomText style={styles.label}>{I18n.translate('homepage_loginReminder_button')}</CustomText>
      </CustomTouchableOpacity>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(12),
    paddingHorizontal: Spacing.base,
    backgroundColor: Colors.bottomBarYellow,
  },
  grey: { backgroundColor: Colors.grey },
  text: { flex: 1, fontSize: Typography.zeplin.font12 },
  button: {
    height: zeplinSize(28),
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(14),
    borderRadius: zeplinSize(14),
    backgroundColor: Colors.black,
  },
  label: { fontSize: Typography.zeplin.font12, fontFamily: Typography.fontFamily.medium, color: Colors.white },
});
