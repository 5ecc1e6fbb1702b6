import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { CrashReporting } from '@/analytics/crash-reporting';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenNavigation } from '@/navigation/routes';
import { canRecord } from '@/platform/try-on/TryOnView';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { hasRoomForLook } from '../looks/look-limit';
import { isHairLook, lookOf, type MediaType, productsOf, saveMyLook, type Worn } from '../looks/saved-looks';
import { useLooks } from '../looks/use-looks';
import { ModifaceProductList, STRIP_HEIGHT } from '../make-up/ModifaceProductList';
import { report, type TryOnMode } from '../make-up/reports';
import { TryOnImages } from '../pictures';
import { RoundButton, Shutter } from './controls';
import { Stage } from './Stage';
import { StrengthSlider } from './StrengthSlider';
import type { Camera } from './use-camera';
import { useCapture } from './use-capture';

interface Props {
  navigation: ScreenNavigation;
  camera: Camera;
  mode: TryOnMode;
  worn: Worn;
  strength: number;
  onStrength(strength: number): void;
}

/** The events of a saved photo and video. A look that was snapped is only photographed. */
const takenEvents: Record<Props['mode'], Partial<Record<MediaType, string>>> = {
  AR: { image: FaEventName.MODIFACE_AR_TAKE_PHOTO, video: FaEventName.MODIFACE_AR_FINISH_VIDEO },
  AR_HAIR: { image: FaEventName.MODIFACE_AR_TAKE_PHOTO, video: FaEventName.MODIFACE_AR_FINISH_VIDEO },
  AR_PICKER: { image: FaEventName.MODIFACE_AR_PICKER_TAKE_PHOTO, video: FaEventName.MODIFACE_AR_PICKER_FINISH_VIDEO },
  AR_SNAP: { image: FaEventName.MODIFACE_AR_SNAP_TAKE_PHOTO },
};

/** Shared by the live pages: the products in use, the face with them, and the shutter that saves the look. */
export function Studio({ navigation, camera, mode, worn, strength, onStrength }: Props) {
  const [isComparing, setIsComparing] = useState(false);
  const [mediaType, setMediaType] = useState<MediaType>('image');
  const isHair = isHairLook(worn);
  const isSnap = mode === 'AR_SNAP';
  const isVideo = mediaType === 'video';
  const products = productsOf(worn);
  const isWearing = products.length > 0;
  const saved = useLooks(isHair);
  const openLooks = () => navigation.replace('ModifaceMyLookPage', { isHair });

  const { press, seconds } = useCapture(camera, mediaType, {
    prepare: () => hasRoomForLook(isHair, isSnap ? undefined : openLooks),
    onRecording: () =>
      report(mode === 'AR_PICKER' ? FaEventName.MODIFACE_AR_PICKER_TAKE_VIDEO : FaEventName.MODIFACE_AR_TAKE_VIDEO),
    async store(uri) {
      const event = takenEvents[mode][mediaType];
      if (event) report(event);
      await saveMyLook(worn, uri, mediaType);
    },
    onStored: openLooks,
    onFailed: isVideo ? undefined : () => Dialogs.showLocal('modiface_take_photo_fail_title'),
  });
  const isRecording = seconds !== undefined;

  function toggleComparing(): void {
    CrashReporting.setContext('Modiface', { step: 'before and after' });
    setIsComparing(!isComparing);
  }

  const compare = isWearing && (
    <RoundButton
      icon={TryOnImages.compare()}
      label={I18n.translate(isComparing ? 'tryOn_compare_end' : 'tryOn_compare')}
      isOn={isComparing}
      onPress={toggleComparing}
    />
  );
  const controls = (
    <>
      <View style={styles.side}>
        {!isRecording && !isSnap && !!saved.data?.length && (
          <RoundButton
            icon={TryOnImages.album()}
            label={I18n.translate('modiface_my_look_title')}
            onPress={openLooks}
          />
        )}
      </View>
      <Shutter mediaType={mediaType} seconds={seconds} disabled={!camera.isReady} onPress={press} />
      <View style={styles.side}>
        {!isRecording && !isSnap && canRecord() && (
          <RoundButton
            icon={TryOnImages.video()}
            label={I18n.translate(isVideo ? 'tryOn_photo_mode' : 'tryOn_video_mode')}
            isOn={isVideo}
            onPress={() => setMediaType(isVideo ? 'image' : 'video')}
          />
        )}
      </View>
    </>
  );
  return (
    <>
      <ModifaceProductList selectedProducts={products} mode={mode} />
      {!isWearing && !isSnap && (
        // Reserves the strip's space, so that the face does not jump with the first colour.
        <View style={styles.invitation}>
          <CustomText variant="heading">{I18n.translate('tryOn_invitation_title')}</CustomText>
          <CustomText variant="caption" color="textSecondary" style={styles.centred}>
            {I18n.translate(camera.source === 'model' ? 'tryOn_invitation_model' : 'tryOn_invitation_camera')}
          </CustomText>
        </View>
      )}
      <Stage
        camera={camera}
        look={lookOf(worn)}
        isComparing={isComparing && isWearing}
        isLocked={isRecording}
        tools={compare}
        controls={controls}
      >
        {isWearing && <StrengthSlider value={strength} onChange={onStrength} />}
      </Stage>
    </>
  );
}

const styles = StyleSheet.create({
  side: { width: Spacing.touch },
  invitation: {
    minHeight: STRIP_HEIGHT,
    paddingHorizontal: Spacing.larger,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.page,
  },
  centred: { textAlign: 'center' },
});
