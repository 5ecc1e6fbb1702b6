import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanScanMessage } from '@/records/skin-analysis';
import { dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { ScanFrame } from '@/ui/media/ScanFrame';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { catalogueText, useContent } from '../content';
import { PassedChecks } from '../photo/PassedChecks';
import { ReadyPanel } from '../photo/ReadyPanel';
import { GrowingBar } from '../stage/GrowingBar';
import { Selfie } from '../stage/Selfie';
import { Stage, StageFoot } from '../stage/Stage';
import { Viewfinder } from '../stage/Viewfinder';

const CHECK_TIME = 2000;

/** The service's web page takes the selfie. Once it has one the page is unmounted, which switches the camera off. */
export default function GlowscanScanPage() {
  const { text } = useContent('GLOWSCAN_PHOTO_MODULE');
  const [shot, setShot] = useState<{ image: string; annotation: GlowscanScanMessage; isChecked: boolean }>();
  const title = catalogueText('glowscan_scan_header_label');

  const keep = (annotation: GlowscanScanMessage) =>
    setShot({ image: `data:image/jpeg;base64,${annotation.imageurl}`, annotation, isChecked: false });

  // All three each time: a shopper who comes back to this page may have analysed a photo of the gallery since.
  function proceed({ image, annotation }: NonNullable<typeof shot>) {
    dispatch(SkinAnalysisActions.setGlowscanImage(image));
    dispatch(SkinAnalysisActions.setGlowscanPhotoType('WEBVIEW'));
    dispatch(SkinAnalysisActions.setSkinAnnotation(annotation));
    FaEventLog.sendFAEventLog(FaEventName.SL_QUIZ_START);
    NavigationService.push('GlowscanQuestionsPage');
  }

  if (!shot) {
    const url = BuConfigFlags.getGlowscanWebViewUrl();
    return (
      <Stage title={title}>
        <ScanFrame url={url} label={title} onScanned={keep} onClose={NavigationService.goBack} />
      </Stage>
    );
  }
  const checking = text('photoConfirmQualitySeflieCheck');
  return (
    <Stage title={title}>
      <Viewfinder isScanning={!shot.isChecked}>
        <Selfie uri={shot.image} />
      </Viewfinder>
      <StageFoot>
        <View style={styles.panel}>
          {shot.isChecked ? (
            <>
              <PassedChecks />
              <ReadyPanel text={text} onContinue={() => proceed(shot)} onRetake={() => setShot(undefined)} />
            </>
          ) : (
            <>
              <CustomText variant="title" color="textOnDark" style={styles.centred}>
                {checking}
              </CustomText>
              <GrowingBar
                label={checking}
                to={1}
                duration={CHECK_TIME}
                onArrival={() => setShot({ ...shot, isChecked: true })}
              />
            </>
          )}
        </View>
      </StageFoot>
    </Stage>
  );
}

const styles = StyleSheet.create({
  // As high as the ready panel, so that the photo keeps its size.
  panel: { minHeight: 200, justifyContent: 'center', gap: Spacing.small },
  centred: { textAlign: 'center' },
});
