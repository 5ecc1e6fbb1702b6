import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { Palette } from '@/ui/tokens/design-tokens';
import { Shutter } from '../camera/controls';
import { Stage } from '../camera/Stage';
import { useCamera } from '../camera/use-camera';
import { useCapture } from '../camera/use-capture';
import { useFlash } from '../camera/use-flash';
import { lookOf, saveMyLook } from '../looks/saved-looks';
import { TryOnImages } from '../pictures';

/** Replaces the photo or video of a saved look. It keeps its colours and its position in the list. */
export default function ModifaceRetakePage({ route, navigation }: ScreenProps<'ModifaceRetakePage'>) {
  const { selectedProduct: look, onSuccessCallBack } = route.params;
  const { mediaType } = look;
  const camera = useCamera(navigation);
  const flash = useFlash();
  const { press, seconds } = useCapture(camera, mediaType, {
    prepare: () => flash.light().then(() => true),
    async store(uri) {
      await saveMyLook(look, uri, mediaType, look.mediaFilePath);
      onSuccessCallBack();
    },
    onStored: () => navigation.goBack(),
  });
  const flashButton = {
    icon: flash.isOn ? TryOnImages.flashOn() : TryOnImages.flashOff(),
    label: I18n.translate(flash.isOn ? 'tryOn_flash_off' : 'tryOn_flash_on'),
    onPress: flash.toggle,
  };
  return (
    <Screen
      title={I18n.translate('camera_label_camera')}
      actions={mediaType === 'image' ? [flashButton] : undefined}
      scrolls={false}
      groundColor={Palette.action}
      overlay={flash.isLit && <View style={[StyleSheet.absoluteFill, styles.flash]} />}
    >
      <Stage
        camera={camera}
        look={lookOf(look)}
        isLocked={seconds !== undefined}
        controls={
          <Shutter
            {...{ mediaType, seconds }}
            disabled={!camera.isReady}
            onPress={() => press().finally(flash.putOut)}
          />
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ flash: { zIndex: 20, backgroundColor: Palette.surface } });
