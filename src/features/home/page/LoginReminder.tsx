import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import { Button } from '@/ui/buttons/Button';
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
      <Button
        isSmall
        label={I18n.translate('homepage_loginReminder_button')}
        testId={TestIds.yellowBarLoginBtn}
        onPress={() => askToSignIn(null)}
      />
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
});
