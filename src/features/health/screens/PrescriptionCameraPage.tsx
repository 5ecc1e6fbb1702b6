import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { useCameraAccess } from '@/flows/use-camera-access';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { hasSettings } from '@/platform/open-address';
import { StillCamera, type StillCameraHandle } from '@/platform/still-camera';
import { UXCam } from '@/platform/uxcam';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Screen } from '@/ui/layout/Screen';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const PHOTO_BYTES = 1_048_576;

const preview = (uri: string, type: string) => NavigationService.navigate('PrescriptionPreviewPage', { uri, type });

function choosePhoto(): void {
  let wasPicked = false;
  const onPicked = () => {
    wasPicked = true;
  };
  const handlePhoto = ([photo]: ImageRecord[]) => {
    if (!photo?.path) Dialogs.showLocal('form_photo_unreadable');
    else if (/hei[cf]/i.test(photo.type)) Dialogs.showApiError('enquiry_image_type');
    else if (photo.size > PHOTO_BYTES) Dialogs.showApiError('RC_R7D1084');
    else preview(photo.path, photo.type);
  };
  // Cancelling rejects too, but before a photo was picked.
  void GalleryHelper.openGallery(1, PHOTO_BYTES, onPicked, handlePhoto, () => wasPicked && handlePhoto([]));
}

/** Takes a photo of a prescription. Without a camera one can still be chosen from the library. */
export default function PrescriptionCameraPage({ navigation }: ScreenProps<'PrescriptionCameraPage'>) {
  const camera = useRef<StillCameraHandle>(null);
  const { access, onCameraError } = useCameraAccess(hasSettings);
  const [hasStarted, setStarted] = useState(false);
  const isReady = access === 'allowed' && hasStarted;
  const [isTorchOn, setTorchOn] = useState(false);
  const bottom = useBottomInset();

  // The shopper may have left before the photo was there.
  const takePhoto = () =>
    camera.current?.takePicture({ quality: 0.3 }).then(
      ({ uri }) => navigation.isFocused() && preview(uri, 'image/jpeg'),
      () => navigation.isFocused() && Dialogs.showLocal('search_camera_label_no_photo'),
    );

  const torch = {
    icon: isTorchOn ? Images.btn_flashOn() : Images.btn_flashOff(),
    label: I18n.translate(isTorchOn ? 'prescription_button_torchOff' : 'prescription_button_torchOn'),
    onPress: () => setTorchOn(!isTorchOn),
  };
  return (
    <Screen
      title={I18n.translate('prescription_title')}
      tone="petrol"
      actions={isReady ? [torch] : []}
      groundColor={Palette.action}
      scrolls={false}
      reachesEnd
    >
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.view}>
        {access === 'allowed' && (
          <StillCamera ref={camera} isTorchOn={isTorchOn} onReady={() => setStarted(true)} onError={onCameraError} />
        )}
        {access === 'none' && (
          <CustomText variant="body" color="textOnDark" style={styles.notice}>
            {I18n.translate('prescription_camera_missing')}
          </CustomText>
        )}
      </View>
      <View style={[styles.controls, { marginBottom: bottom }]}>
        <IconButton
          icon={Images.icon_gallery()}
          label={I18n.translate('search_camera_button_album')}
          tintColor={Palette.textOnDark}
          onPress={choosePhoto}
          style={styles.place}
        />
        <CustomTouchableOpacity
          aria-label={I18n.translate('search_camera_button_shutter')}
          disabled={!isReady}
          onPress={takePhoto}
          style={[styles.place, styles.shutter, !isReady && styles.off]}
        />
        <View style={styles.place} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, justifyContent: 'center' },
  notice: { padding: Spacing.larger, textAlign: 'center' },
  controls: { flexDirection: 'row', justifyContent: 'space-between', padding: Spacing.larger },
  place: { width: 60, height: 60 },
  shutter: { borderRadius: 30, borderWidth: 4, borderColor: Palette.brand, backgroundColor: Palette.surface },
  off: { opacity: 0.4 },
});
