import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/i18n';
import { openSettings } from '@/platform/open-address';
import { Permissions } from './permissions';

/** Goes on with the camera once the shopper allows it; a refusal is explained. */
export function withCamera(next: () => void): void {
  Permissions.requestCameraPermission(next, () =>
    Dialogs.showLocalWithTitle('permission_camera_title', 'permission_camera_content', {
      leftBtnTxt: I18n.translate('permission_confirm'),
      rightBtnTxt: I18n.translate('permission_setting'),
      onRightBtnPress: openSettings,
    }),
  );
}
