import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { StillCamera, type StillCameraHandle } from '@/platform/still-camera';
import { BackButton } from '@/ui/buttons/BackButton';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { useBottomInset, useTopInset } from '@/ui/layout/use-insets';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { photoOfCamera, photoOfLibrary } from '../profile/photo-files';
import type { TakenPhoto } from '../routes';

const CAPTURE = { quality: 0.5, width: 400 };
/** A larger photo of the library, in bytes, is scaled down to a quarter of its width and height. */
const LIBRARY_LIMIT = 90_000;
const LIBRARY_SCALE = 0.25;

const Control = ({ icon, name, onPress }: { icon: ImageSource; name: string; onPress(): void }) => (
  <IconButton icon={icon} label={I18n.translate(name)} tintColor={Palette.textOnDark} onPress={onPress} />
);

/** Returns one photo to its opener, from the camera or from the library. */
export default function TakeProfileImage({ route, navigation }: ScreenProps<'my_account_setting_profilepicture'>) {
  const camera = useRef<StillCameraHandle>(null);
  const hasLeft = useRef(false);
  const [access, setAccess] = useState<'asking' | 'granted' | 'none'>('asking');
  const [isTorchOn, setTorchOn] = useState(false);
  const [isBackCamera, setBackCamera] = useState(true);
  const [isPaused, setPaused] = useState(false);
  const paddingTop = useTopInset();
  const paddingBottom = useBottomInset() + Spacing.base;

  useEffect(() => {
    Permissions.requestCameraPermission(
      () => setAccess('granted'),
      () => setAccess('none'),
      true,
    );
  }, []);

  function leave(photo?: TakenPhoto): void {
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    setPaused(true);
    NavigationService.goBack();
    // The overlay of what the opener does with the photo belongs to the opener's page.
    if (photo) route.params?.callback?.(photo);
  }

  function fail(): void {
    Toast.show(I18n.translate('myAccount_camera_failed'), { duration: 2000 });
    leave();
  }

  const takePicture = () =>
    camera.current?.takePicture(CAPTURE).then(
      (still) => leave(photoOfCamera(still)),
      // A camera that was closed in the meantime gives no photo: the shopper has left, or reads that it doesn't work.
      () => camera.current && fail(),
    );
  const takeChosen = ([record]: ImageRecord[]) => (record?.path ? leave(photoOfLibrary(record)) : fail());
  const openGallery = () => GalleryHelper.openGallery(1, LIBRARY_LIMIT, null, takeChosen, () => leave(), LIBRARY_SCALE);

  function switchCamera(): void {
    setBackCamera(!isBackCamera);
    // The other camera may work where this one has not.
    if (access === 'none') Permissions.checkCameraPermission(() => setAccess('granted'), null);
  }

  const hasCamera = access === 'granted';
  return (
    <View testID="TakeProfileImage" style={styles.page}>
      <StatusBar barStyle="light-content" />
      {hasCamera && (
        <StillCamera
          ref={camera}
          facing={isBackCamera ? 'back' : 'front'}
          {...{ isTorchOn, isPaused }}
          onError={() => setAccess('none')}
        />
      )}
      <View style={[styles.bar, { paddingTop }]}>
        <BackButton color={Palette.textOnDark} onPress={() => leave()} />
        <Control
          icon={isTorchOn ? Images.icon_flash() : Images.icon_flash_off()}
          name="search_scan_button_torch"
          onPress={() => setTorchOn(!isTorchOn)}
        />
      </View>
      {access === 'none' && (
        <CustomText role="alert" variant="bodyLarge" color="textOnDark" style={styles.notice}>
          {I18n.translate('myAccount_camera_unavailable')}
        </CustomText>
      )}
      <View style={[styles.bar, styles.foot, { paddingBottom }]}>
        <Control icon={Images.icon_gallery()} name="search_camera_button_album" onPress={openGallery} />
        <CustomTouchableOpacity
          disabled={!hasCamera}
          onPress={takePicture}
          style={[styles.capture, !hasCamera && styles.disabled]}
        >
          <View style={styles.shutter} />
          <CustomText variant="caption" color="textOnDark">
            {I18n.translate('camera_label_camera')}
          </CustomText>
        </CustomTouchableOpacity>
        <Control icon={Images.icon_switch_cam()} name="myAccount_camera_button_switch" onPress={switchCamera} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.black },
  // White controls need a dark background, whatever the camera sees.
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.smallest,
    backgroundColor: Colors.black50,
  },
  foot: { paddingTop: Spacing.base, paddingHorizontal: Spacing.larger },
  notice: { padding: Spacing.larger, textAlign: 'center' },
  capture: { alignItems: 'center', gap: Spacing.smaller },
  disabled: { opacity: 0.45 },
  shutter: {
    width: 68,
    height: 68,
    borderRadius: 34,
    borderWidth: 5,
    borderColor: Palette.accent,
    backgroundColor: Palette.surface,
  },
});
