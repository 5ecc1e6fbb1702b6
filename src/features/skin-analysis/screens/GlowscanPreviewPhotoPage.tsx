import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/use-app-selector';
import { catalogueText, useContent } from '../content';
import { ReadyPanel } from '../photo/ReadyPanel';
import { useGalleryUpload } from '../photo/use-gallery-upload';
import { Selfie } from '../stage/Selfie';
import { Stage, StageFoot } from '../stage/Stage';
import { Viewfinder } from '../stage/Viewfinder';

function proceed() {
  InsiderTracker.sendEvent(InsiderStringKey.glowscan_try_on, { action: 'N/A' });
  FaEventLog.sendFAEventLog(FaEventName.SL_QUIZ_START);
  NavigationService.push('GlowscanQuestionsPage');
}

/** The photo of the gallery that the image service has accepted. Another one replaces it on the same page. */
export default function GlowscanPreviewPhotoPage() {
  const { text } = useContent('GLOWSCAN_PHOTO_MODULE');
  const image = useAppSelector(({ glowscan }) => glowscan.glowscanImage);
  const { isUploading, pickAndUpload } = useGalleryUpload();
  return (
    <Stage title={catalogueText('glowscan_scan_header_label')}>
      <Viewfinder>
        <Selfie uri={image} isWhole />
      </Viewfinder>
      <StageFoot>
        <ReadyPanel text={text} onContinue={proceed} onRetake={pickAndUpload} isRetaking={isUploading} />
      </StageFoot>
    </Stage>
  );
}
