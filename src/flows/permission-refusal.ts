import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { hasSettings, openSettings } from '@/platform/open-address';

const texts = {
  camera: ['permission_camera_title', 'permission_camera_content'],
  album: ['permission_album_title', 'permission_album_content'],
} as const;

/** Explains why nothing happens without the permission, and offers to open the settings where there are any. */
export function explainRefusal(permission: keyof typeof texts): void {
  const [title, message] = texts[permission];
  const toSettings = {
    leftBtnTxt: I18n.translate('permission_confirm'),
    rightBtnTxt: I18n.translate('permission_setting'),
    onRightBtnPress: openSettings,
  };
  Dialogs.showLocalWithTitle(title, message, hasSettings ? toSettings : {});
}
