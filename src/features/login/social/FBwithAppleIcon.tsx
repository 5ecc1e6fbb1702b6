/*
 * Lays out up to two round buttons in a centred row and reports presses to its parent, without
 * signing in itself. Apple's button needs both the parent's wish and a device that supports it,
 * whereas Facebook's depends on the parent alone.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { appleButton } from '../pictures';
import { AppleSignInHelper } from './apple-sign-in-helper';

interface Props {
  /** Only effective on a phone that has Apple's sign-in. */
  shouldShowApple?: boolean;
  /**
   * Leaving it out hides the button, as undefined counts as false.
   */
  shouldShowFB?: boolean;
  /** Apple's button is white, for a dark background. */
  invertColor?: boolean;
  /**
   * Both handlers are called without the press event, so a parent may pass a function with
   * optional parameters of its own.
   */
  onApplePress(): void;
  onFBPress(): void;
}

/** The round buttons of the social networks. */
export const FBwithAppleIcon = ({ shouldShowApple, shouldShowFB, invertColor, onApplePress, onFBPress }: Props) => (
  <View style={styles.row}>
    {shouldShowApple && AppleSignInHelper.isDeviceSupportAppleSignIn() && (
      <CustomTouchableOpacity aria-label={I18n.translate('login_button_apple')} onPress={() => onApplePress()}>
        <AppImage source={appleButton(invertColor)} style={styles.circle} />
      </CustomTouchableOpacity>
    )}
    {shouldShowFB && (
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.buttonFacebook)}
        aria-label={I18n.translate('login_button_facebook')}
        onPress={() => onFBPress()}
      >
        <AppImage source={Images.button_login_facebook()} style={styles.circle} />
      </CustomTouchableOpacity>
    )}
  </View>
);

/**
 * The scaled size never falls below the touch size. If scaling gave 40 and the touch size were 44,
 * the circle would be 44 wide with a radius of 22.
 */
const side = Math.max(Spacing.touch, Theme.zeplinSize(50));
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.base },
  circle: { width: side, height: side, borderRadius: side / 2 },
});
