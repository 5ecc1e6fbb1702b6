import { useEffect, useState } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { scanLook } from '@/platform/try-on/analysis';
import { StorageKey } from '@/store/local-storage';
import { Screen } from '@/ui/layout/Screen';
import { Palette } from '@/ui/tokens/design-tokens';
import { pickFromAlbum } from '../camera/camera-access';
import { Hint, RoundButton } from '../camera/controls';
import { Stage } from '../camera/Stage';
import { Tutorial } from '../camera/Tutorial';
import { useCamera } from '../camera/use-camera';
import { report } from '../make-up/reports';
import { eveningLook, TryOnImages } from '../pictures';
import { ModifaceDialog } from '../snap/ModifaceDialog';
import { SCAN_TIME, ScanRing } from '../snap/ScanRing';

type Step = 'tutorial' | 'scanning' | 'album' | 'noFace';

function reportAlbum(): void {
  FaEventLog.sendSnapGalleryEventLog();
  CrashReporting.setContext('Modiface', { step: 'snap from the album' });
}

function reportClosed(): void {
  report(FaEventName.MODIFACE_AR_BACK_LANDING);
  CrashReporting.setContext('Modiface', { step: 'snap closed' });
}

/** Scans the make-up of another face, with the back camera or in a photo. */
export default function ModifaceSnapPage({ navigation }: ScreenProps<'modiface_ar_snap_page'>) {
  const camera = useCamera(navigation, 'back');
  const [step, setStep] = useState<Step>('tutorial');
  const [openedAt] = useState(Date.now);
  const isScanning = step === 'scanning' && camera.isReady;

  async function scan(photo: Promise<string | undefined> | undefined, isWanted = () => true): Promise<void> {
    const scanned = await photo?.then((uri) => (uri ? scanLook(uri) : undefined)).catch(() => undefined);
    if (!isWanted()) return;
    // Covered by another page: it scans again when the shopper returns.
    if (!camera.isInFront()) return setStep('scanning');
    if (!scanned) return setStep('noFace');
    FaEventLog.sendSnapToScanFaceEventLog(Math.floor((Date.now() - openedAt) / 1000));
    navigation.replace('ModifaceSnapCameraPage', { scanned });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: one scan each time that scanning begins
  useEffect(() => {
    if (!isScanning) return;
    let isWanted = true;
    const timer = setTimeout(() => scan(camera.view.current?.takePhoto(), () => isWanted), SCAN_TIME);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isScanning]);

  useEffect(() => reportClosed, []);

  async function scanFromAlbum(): Promise<void> {
    if (step !== 'scanning') return;
    setStep('album');
    const photo = await pickFromAlbum(reportAlbum);
    if (photo) await scan(Promise.resolve(photo));
    else setStep('scanning');
  }

  return (
    <Screen title={I18n.translate('snap_title')} scrolls={false} groundColor={Palette.action}>
      <Stage
        camera={camera}
        look={camera.source === 'model' ? eveningLook : {}}
        controls={
          <RoundButton icon={TryOnImages.album()} label={I18n.translate('selectphoto_title')} onPress={scanFromAlbum} />
        }
      >
        <ScanRing isScanning={isScanning} />
        {isScanning && <Hint isRaised variant="body" text={I18n.translate('snap_tutorial_2')} />}
      </Stage>
      {camera.source && (
        <Tutorial
          storageKey={StorageKey.MODIFACE_SNAP_FIRST_LAUNCH}
          text={I18n.translate('snap_tutorial_1')}
          delay={1000}
          onOver={() => setStep('scanning')}
        />
      )}
      {step === 'noFace' && (
        <ModifaceDialog
          title={I18n.translate('warning_Image_title')}
          description={I18n.translate('warning_Image_content')}
          okText={I18n.translate('warning_Image_confirm')}
          onOk={() => setStep('scanning')}
        />
      )}
    </Screen>
  );
}
