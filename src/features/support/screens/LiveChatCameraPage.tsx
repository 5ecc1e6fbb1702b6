import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { CameraPage } from '@/flows/CameraPage';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { Delivery } from '@/platform/chat/types';
import { StillCamera, type StillCameraHandle } from '@/platform/still-camera';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { useBottomInset } from '@/ui/layout/use-insets';
import { Images } from '@/ui/pictures/images';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { warnIfLost } from '../chat/warn-if-lost';
import { ZendeskChat } from '../chat/zendesk-chat';

/** Milliseconds for which the photo is shown before it is sent. */
const GLANCE = 1000;

/** Sends one photo into the chat that is open beneath it, and closes. */
export default function LiveChatCameraPage({ navigation }: ScreenProps<'LiveChatCameraPage'>) {
  const camera = useRef<StillCameraHandle>(null);
  const [photoPath, setPhotoPath] = useState<string>();
  const paddingBottom = useBottomInset() + Spacing.larger;

  function closeAfter(delivery: Promise<Delivery>): void {
    void warnIfLost(delivery);
    if (navigation.isFocused()) NavigationService.goBack();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for the photo
  useEffect(() => {
    if (!photoPath) return;
    const timer = setTimeout(() => closeAfter(ZendeskChat.uploadImageByPath(photoPath)), GLANCE);
    // A shopper who goes back in the meantime does not want it sent.
    return () => clearTimeout(timer);
  }, [photoPath]);

  const takePhoto = () =>
    camera.current?.takePicture({ quality: 0.5 }).then(
      ({ uri }) => setPhotoPath(uri),
      // A camera that was closed in the meantime gives no photo, and needs no words.
      () => camera.current && Toast.show(I18n.translate('search_camera_label_no_photo'), { duration: 2000 }),
    );

  const isTaken = photoPath !== undefined;
  return (
    <CameraPage>
      {({ flash, onCameraError }) => (
        <View style={styles.page}>
          <StillCamera ref={camera} isTorchOn={flash} isPaused={isTaken} onError={onCameraError} />
          <View style={[styles.foot, { paddingBottom }]}>
            <IconButton
              icon={Images.icon_gallery()}
              label={I18n.translate('search_camera_button_album')}
              tintColor={Palette.textOnDark}
              onPress={() => isTaken || ZendeskChat.selectImage(closeAfter)}
            />
            <CustomTouchableOpacity
              aria-label={I18n.translate('search_camera_button_shutter')}
              disabled={isTaken}
              onPress={takePhoto}
              style={styles.shutter}
            />
            <View style={styles.counterweight} />
          </View>
        </View>
      )}
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  // White controls need a dark background, whatever the camera sees.
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.larger,
    backgroundColor: Colors.black50,
  },
  shutter: {
    width: 80,
    height: 80,
    borderRadius: 40,
    borderWidth: 5,
    borderColor: Palette.accent,
    backgroundColor: Palette.surface,
  },
  counterweight: { width: Spacing.touch },
});
