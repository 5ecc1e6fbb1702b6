import { useCallback, useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { Permissions } from '@/flows/permissions';
import { hasSettings, openSettings } from '@/platform/open-address';
import { DevicePermissions } from '@/platform/permissions';

export type CameraState = 'unknown' | 'allowed' | 'missing';

/**
 * Asks for the camera. On a phone a refusal closes the screen, and a camera that was refused before leads to the settings.
 * A browser has no such settings, and often no camera: there the codes are typed. `check` asks again for a shopper who
 * comes back from the settings.
 */
export function useCamera(leave: () => void) {
  const [camera, setCamera] = useState<CameraState>('unknown');
  // The system's question sends the app to the background and back, even if it shows no dialog.
  const isSettled = useRef(false);
  const lose = useCallback(() => setCamera('missing'), []);

  const check = useCallback(async () => {
    if (isSettled.current) return;
    isSettled.current = true;
    const before = await DevicePermissions.check('camera').catch(() => 'denied');
    const offerSettings = () =>
      Dialogs.showLocalWithTitle('permission_camera_title', 'permission_camera_content', {
        leftBtnTxt: I18n.translate('permission_confirm'),
        rightBtnTxt: I18n.translate('permission_setting'),
        onLeftBtnPress: leave,
        onRightBtnPress: () => {
          isSettled.current = false;
          openSettings();
        },
      });
    const refuse = before === 'blocked' ? offerSettings : leave;
    Permissions.requestCameraPermission(() => setCamera('allowed'), hasSettings ? refuse : lose);
  }, [leave, lose]);

  useEffect(() => void check(), [check]);
  return { camera, check, lose };
}
