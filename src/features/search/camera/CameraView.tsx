import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { StillCamera, type StillCameraHandle } from '@/platform/still-camera';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ModeBar } from '../scan/ModeBar';
import { choosePhoto } from './choose-photo';

interface Props {
  flash: boolean;
  onCameraError: () => void;
  /** A JPEG in base64, without a "data:" prefix. */
  gotPicture: (base64String: string) => void;
  changeCameraMode: () => void;
}

/** Enough to recognise a product, and quick to upload. */
const CAPTURE = { width: 800, quality: 0.3 };
/** Milliseconds for which the photo stays frozen. */
const PAUSE = 3000;

/** Takes a photo of a product, or lets the shopper choose one. */
export function CameraView({ flash, onCameraError, gotPicture, changeCameraMode }: Props) {
  const camera = useRef<StillCameraHandle>(null);
  const [isPaused, setPaused] = useState(false);

  useEffect(() => {
    if (!isPaused) return;
    const timer = setTimeout(() => setPaused(false), PAUSE);
    return () => clearTimeout(timer);
  }, [isPaused]);

  const takePhoto = () =>
    camera.current?.takePicture(CAPTURE).then(
      ({ base64 }) => {
        setPaused(true);
        gotPicture(base64);
      },
      // A camera that was closed in the meantime gives no photo, and needs no words.
      () => camera.current && Toast.show(I18n.translate('search_camera_label_no_photo'), { duration: 2000 }),
    );

  return (
    <View style={styles.page}>
      <StillCamera ref={camera} isTorchOn={flash} isPaused={isPaused} onError={onCameraError} />
      <View style={styles.foot}>
        <CustomText variant="body" color="textOnDark" style={styles.hint}>
          {I18n.translate('search_camera_label_photo_hint')}
        </CustomText>
      </View>
      <ModeBar mode="photo" onPhoto={takePhoto} onBarcode={changeCameraMode} />
      <IconButton
        icon={Images.icon_gallery()}
        label={I18n.translate('search_camera_button_album')}
        tintColor={Palette.textOnDark}
        onPress={() => choosePhoto(gotPicture)}
        style={styles.album}
      />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  // White texts need a dark background, whatever the camera sees.
  foot: { height: zeplinSize(200), backgroundColor: Colors.black50 },
  hint: { margin: Spacing.base, textAlign: 'center' },
  album: { position: 'absolute', left: Spacing.larger, bottom: zeplinSize(82) },
});
