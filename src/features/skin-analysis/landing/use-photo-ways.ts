/*
 * Holds the actions of the guidelines page: take a selfie, upload a photo, or leave. A selfie
 * needs the camera permission first, and a refusal leads to an alert that offers the gallery
 * instead. An upload moves on after pickAndUpload has resolved with true. The ref hasStarted links
 * the actions, because leaving depends on whether a selfie or an upload was begun.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { AlertEvents } from '@/alerts/alert-events';
import { confirm } from '@/alerts/confirm';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import { hasSettings, openSettings } from '@/platform/open-address';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { catalogueText } from '../content';
import { useGalleryUpload } from '../photo/use-gallery-upload';
import type { SkinAnalyzerParams } from '../routes';

/** Offers the gallery, and on a phone its settings. */
function explainRefusedCamera(uploadLabel: string, upload: () => void): void {
  // Without settings to open, the right button becomes a plain "cancel" with no handler.
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    title: catalogueText('glowscan_camera_permission_denied_title'),
    message: catalogueText('glowscan_camera_permission_denied_content'),
    leftBtnTxt: uploadLabel,
    onLeftBtnPress: upload,
    rightBtnTxt: I18n.translate(hasSettings ? 'permission_setting' : 'general_cancel'),
    onRightBtnPress: hasSettings ? openSettings : undefined,
  });
}

/** The next page after the guidelines: the scan page, a photo of the gallery, or none. */
export function usePhotoWays(params: SkinAnalyzerParams | undefined, uploadLabel: string) {
  const navigation = useNavigation();
  // A ref, because nothing on the page is drawn from it and `leave` reads its latest value when
  // pressed.
  const hasStarted = useRef(false);
  const { isUploading, pickAndUpload } = useGalleryUpload();

  async function uploadFor(next: 'GlowscanPreviewPhotoPage' | 'GlowscanQuestionsPage') {
    // Reported before the picker opens, so a cancelled or failed upload counts as well.
    FaEventLog.sendFAEventLog(FaEventName.SL_UPLOAD_SELFIE);
    // False stands for no photo, a failure or a page that was left. In these cases the shopper
    // stays where they are.
    if (await pickAndUpload()) NavigationService.push(next);
  }

  const takeSelfie = useOneAtATime(() => {
    InsiderTracker.sendEvent(InsiderStringKey.glowscan_take_selfie, { action: 'take_selfie' });
    // The system's dialog may be answered after the shopper has left.
    return Permissions.requestCameraPermission(
      () => {
        // Without this check, a late answer would push the scan page on top of whatever page the
        // shopper has gone to.
        if (!navigation.isFocused()) return;
        FaEventLog.sendFAEventLog(FaEventName.SL_TAKE_SELFIE);
        hasStarted.current = true;
        NavigationService.push('GlowscanScanPage');
      },
      () => navigation.isFocused() && explainRefusedCamera(uploadLabel, () => uploadFor('GlowscanQuestionsPage')),
    );
  });

  function upload() {
    InsiderTracker.sendEvent(InsiderStringKey.glowscan_take_selfie, { action: 'upload_selfie' });
    hasStarted.current = true;
    // This way shows the photo for approval first, while the upload from the alert goes straight
    // to the questions.
    uploadFor('GlowscanPreviewPhotoPage');
  }

  // Asks first, then goes back, or opens the profile page if the shopper came from there and has
  // started.
  async function leave() {
    const isSure = await confirm({
      message: catalogueText('glowscan_quit_msg'),
      no: catalogueText('glowscan_btn_label_no'),
      yes: catalogueText('glowscan_btn_label_yes'),
    });
    if (!isSure) return;
    // A new profile page shows the result that may have been added.
    if (params?.fromBeautyProfile && hasStarted.current) {
      NavigationService.push('GlowscanBeautyProfilePage', { isBackToMyAccount: true });
    } else NavigationService.goBack();
  }

  return { takeSelfie, upload, isUploading, leave };
}
