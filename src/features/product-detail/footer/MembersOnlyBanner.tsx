import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

function signIn(): void {
  FaTracker.setSelectionLog(FaEventName.LOGIN_PAGE, {});
  askToSignIn(null);
}

/** Tells a guest that pre-orders are for members. */
export const MembersOnlyBanner = () => (
  <View style={styles.banner}>
    <AppImage source={Images.icon_pointrove()} style={styles.icon} />
    <CustomText variant="caption" style={styles.text}>
      {I18n.translate('pdp_label_pointroveMemberOnly')}
    </CustomText>
    <Button isSmall label={I18n.translate('pdp_label_pointroveMemberOnly_login')} onPress={signIn} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    padding: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.accentTint,
  },
  icon: { width: 28, height: 28 },
  text: { flex: 1 },
});
