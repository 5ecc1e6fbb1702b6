import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { MAXIMUM_SAVED_LOOK, readLooks } from './saved-looks';

/** Whether there is space for another look. If not, the shopper is told so, and `onOk` may open the saved looks. */
export async function hasRoomForLook(isHair: boolean, onOk?: () => void): Promise<boolean> {
  const looks = await readLooks(isHair).catch(() => []);
  if (looks.length < MAXIMUM_SAVED_LOOK) return true;
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.DIALOG,
    title: I18n.translate('tintly_error_cannotTakeMorePhotoTitle'),
    message: I18n.translate('tintly_error_cannotTakeMorePhotoDesc'),
    leftBtnTxt: I18n.translate('general_ok'),
    rightBtnTxt: I18n.translate('general_cancel'),
    onLeftBtnPress: onOk,
  });
  return false;
}
