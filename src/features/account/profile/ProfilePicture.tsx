import { StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import { ask } from '@/store/ask';
import { ProfileActions } from '@/store/profile/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import type { TakenPhoto } from '../routes';

/** The member's picture. A new one is saved as soon as it is taken, apart from the form. */
export function ProfilePicture() {
  const uri = useAppSelector(({ profile }) => profile.profileImage?.image);
  const request = useOneRequest();
  const callback = ({ fileBase64, fileExtension }: TakenPhoto) =>
    request(
      () => ask((done, failed) => ProfileActions.postProfileImageUpdate(fileBase64, fileExtension, done, failed)),
      (response) =>
        Dialogs.showLocal(failedChangeText({ response }, I18n.translate('myAccountDetail_photo_not_saved'))),
    );
  return (
    <CustomTouchableOpacity
      aria-label={I18n.translate('myAccountDetail_button_photo')}
      onPress={() => NavigationService.navigate('my_account_setting_profilepicture', { callback })}
      style={styles.frame}
    >
      <AppImage
        ref={UXCam.occludeSensitiveView}
        source={uri ? { uri } : AccountImages.ic_default_profile()}
        resizeMode="cover"
        webp={false}
        style={styles.picture}
      />
      <AppImage source={Images.icon_takeProfilePic()} style={styles.camera} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginTop: Spacing.large },
  picture: { width: 96, height: 96, borderRadius: 48, borderWidth: 1, borderColor: Palette.fill },
  camera: { position: 'absolute', right: -Spacing.smallest, bottom: 0, width: 32, height: 32 },
});
