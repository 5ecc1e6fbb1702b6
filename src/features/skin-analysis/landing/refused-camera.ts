/*
 * Shows an alert for a shopper who has refused the camera, with the upload as the right button.
 */
import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { hasSettings, openSettings } from '@/platform/open-address';
import { catalogueText } from '../content';

/** Offers the gallery, and on a phone its settings. */
export function explainRefusedCamera(uploadLabel: string, upload: () => void): void {
  // Without settings to open, the left button reads "cancel" and has no handler of its own.
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    title: catalogueText('glowscan_camera_permission_denied_title'),
    message: catalogueText('glowscan_camera_permission_denied_content'),
    leftBtnTxt: I18n.translate(hasSettings ? 'permission_setting' : 'general_cancel'),
    onLeftBtnPress: hasSettings ? openSettings : undefined,
    rightBtnTxt: uploadLabel,
    onRightBtnPress: upload,
  });
}
