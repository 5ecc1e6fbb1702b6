import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { withCameraOnPhones } from '@/flows/with-camera';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { osVersion } from '@/platform/device';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FinderScreen } from '../look/FinderScreen';
import { Scanner } from '../scan/Scanner';
import { isUnsupportedSystem, type Selfie } from '../scan/scan-rules';

type Props = ScreenProps<'FoundationFinderCameraPage'>;

export default function FoundationFinderCameraPage({ route: { params }, navigation }: Props) {
  const [isGranted, setGranted] = useState(Platform.OS !== 'android');
  const isRefused = isUnsupportedSystem(Platform.OS, osVersion());
  const isInFront = useIsInFront();

  useEffect(() => {
    FaEventLog.sendFAEventLog(FaEventName.FOUNDATION_CAMERA);
    if (isRefused) {
      Dialogs.showLocalWithTitle('modiface_error', 'foundationFinder_cameraPage_deviceVersionNotSuppotError', {
        onOneBtnPress: NavigationService.goBack,
      });
    } else withCameraOnPhones(() => setGranted(true));
  }, [isRefused]);

  async function proceed(selfie: Selfie): Promise<void> {
    if (!selfie.avater_url.includes('data:')) await AppImage.preload([{ uri: selfie.avater_url }]);
    if (!navigation.isFocused()) return;
    // Going back from the questions must not start another scan.
    NavigationService.replace('FoundationFinderQuestionPage', { ...params, ...selfie });
  }

  // A covered page has no scanner: the camera goes off.
  return (
    <FinderScreen
      title={I18n.translate('foundation_title')}
      color={Palette.page}
      scrolls={false}
      contentStyle={styles.stage}
    >
      {isInFront && isGranted && !isRefused && <Scanner isEmulator={params.isEmulator} onScanned={proceed} />}
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  stage: { overflow: 'hidden', borderTopLeftRadius: Spacing.rounded.base, borderTopRightRadius: Spacing.rounded.base },
});
