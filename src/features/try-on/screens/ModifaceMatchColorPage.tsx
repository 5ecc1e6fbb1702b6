import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { matchShade } from '@/platform/try-on/analysis';
import { colorAt } from '@/platform/try-on/pixels';
import type { Point } from '@/platform/try-on/types';
import { StorageKey } from '@/store/local-storage';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { useLoad } from '@/ui/states/page-load';
import { Palette, Theme } from '@/ui/tokens/design-tokens';
import { ColorPicker } from '../camera/ColorPicker';
import { pickFromAlbum } from '../camera/camera-access';
import { Hint, Shutter } from '../camera/controls';
import { Stage } from '../camera/Stage';
import { Tutorial } from '../camera/Tutorial';
import { useCamera } from '../camera/use-camera';
import { makeUpRoute } from '../make-up/make-up-route';
import { report } from '../make-up/reports';
import { eveningLook, TryOnImages } from '../pictures';
import { loadMakeUp } from '../requests';

/** The initial position of the pointer, where the lips usually are. */
const START: Point = { x: 0.47, y: 0.62 };

/** Finds the make-up whose shade matches a point of a photo. */
export default function ModifaceMatchColorPage({ navigation }: ScreenProps<'modiface_ar_color_page'>) {
  const camera = useCamera(navigation, 'back');
  const load = useLoad(() => loadMakeUp());
  const [photo, setPhoto] = useState<string>();
  const [point, setPoint] = useState(START);
  const [color, setColor] = useState<string>();

  useEffect(() => {
    if (!photo) return;
    let isLatest = true;
    colorAt(photo, point).then(
      (found) => isLatest && setColor(found),
      () => undefined,
    );
    return () => {
      isLatest = false;
    };
  }, [photo, point]);

  const show = useOneAtATime(async (take: () => Promise<string | undefined> | undefined, event: string) => {
    const uri = await take()?.catch(() => undefined);
    if (!uri) return;
    report(event);
    setPoint(START);
    setColor(undefined);
    setPhoto(uri);
  });
  const takePhoto = () => show(() => camera.view.current?.takePhoto(), FaEventName.MODIFACE_AR_PICKER_START_TAKE_PHOTO);
  const openAlbum = () => show(pickFromAlbum, FaEventName.MODIFACE_AR_PICKER_START_GALLERY);

  const match = useOneAtATime(async () => {
    const picked = photo && (await colorAt(photo, point).catch(() => undefined));
    if (!camera.isInFront()) return;
    if (!picked) return Dialogs.showLocal('color_picker_detect_fail');
    const [product] = matchShade(picked, load.data ?? []);
    if (!product) return Dialogs.showLocal('modiface_noproduct');
    FaEventLog.sendARPickerCaptureColorEventLog(product.color ?? '');
    navigation.push(makeUpRoute(), { productCode: product, isColorPickerMode: true });
    setPhoto(undefined);
  });

  const retake = () => setPhoto(undefined);
  useSystemBack(retake, !!photo);

  const album = { icon: TryOnImages.album(), label: I18n.translate('selectphoto_title'), onPress: openAlbum };
  return (
    <Screen
      title={I18n.translate('tintly_color_picker')}
      onBack={photo ? retake : undefined}
      actions={photo ? undefined : [album]}
      load={load}
      scrolls={false}
      groundColor={photo ? undefined : Palette.action}
      button={!!photo && { label: I18n.translate('tryOn_find_shade'), onPress: match }}
    >
      {photo ? (
        <View key="photo" style={styles.fills}>
          <ColorPicker {...{ photo, point, color }} onPick={setPoint} />
          <Hint variant="bodyLarge" text={I18n.translate('picker_tutorial_3')} />
          <Tutorial
            storageKey={StorageKey.MODIFACE_MATCHCOLOR_PICKCOLOR_FIRST_LAUNCH}
            text={I18n.translate('picker_tutorial_2')}
            picture={<AppImage source={TryOnImages.pipette()} style={styles.pipette} />}
          />
        </View>
      ) : (
        <View key="camera" style={styles.fills}>
          <Stage
            camera={camera}
            look={camera.source === 'model' ? eveningLook : {}}
            controls={<Shutter disabled={!camera.isReady} onPress={takePhoto} />}
          />
          {camera.source && (
            <Tutorial
              storageKey={StorageKey.MODIFACE_MATCHCOLOR_TAKEPHOTO_FIRST_LAUNCH}
              text={I18n.translate('picker_tutorial_1')}
            />
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  pipette: { width: Theme.zeplinSize(96), height: Theme.zeplinSize(104) },
});
