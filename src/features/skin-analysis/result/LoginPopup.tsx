import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { RouteName } from '@/navigation/routes';
import { askToSignIn } from '@/navigation/sign-in';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { messageOr } from './words';

interface Props {
  isLoggedIn: boolean;
  /** The close button was pressed. */
  popupCallback: () => void;
  /** Opened again, with `updateResult`, once a guest has signed in. */
  afterLoginToPage: RouteName;
  /** Replaces the link's usual action. */
  onFollow?: () => void;
}

/** Tells a member that the result is in their beauty profile, and invites a guest to keep it there. */
export function LoginPopup({ isLoggedIn, popupCallback, afterLoginToPage, onFollow }: Props) {
  function follow() {
    if (isLoggedIn) return NavigationService.push('GlowscanBeautyProfilePage', { isBackToHome: true });
    dispatch(LoginActions.setAfterLoginToPage(afterLoginToPage));
    askToSignIn(null, { screenName: `LoginFrom${afterLoginToPage}` });
  }
  const picture = isLoggedIn
    ? Images.glowscan_beautyProfil_hueroom_tick()
    : BeautyImages.glowscan_beautyProfil_hueroom_save_score();
  return (
    <View style={styles.bar}>
      <AppImage source={picture} resizeMode="contain" style={styles.picture} />
      <CustomTouchableOpacity role="link" onPress={onFollow ?? follow} style={styles.words}>
        <CustomText variant="caption">
          {messageOr(isLoggedIn ? 'BP.HUEROOM_SAVED_PROFILE' : 'BP.HUEROOM_SAVE_NOW')}
        </CustomText>
        <CustomText variant="bodyStrong" color="accent" style={styles.link}>
          {messageOr(isLoggedIn ? 'BP.HUEROOM_VIEW_PROFILE' : 'BP.HUEROOM_LOGIN_NOW')}
        </CustomText>
      </CustomTouchableOpacity>
      <IconButton icon={Images.otp_cross()} label={I18n.translate('skinResult_hide')} onPress={popupCallback} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.smallest,
    paddingLeft: Spacing.base,
    paddingRight: Spacing.smallest,
    backgroundColor: Palette.warningTint,
  },
  picture: { width: 30, height: 30 },
  words: { flex: 1, minHeight: Spacing.touch, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});
