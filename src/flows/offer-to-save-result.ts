import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';

/**
 * The app saves a guest's beauty result after the sign-in. Tells that it was refused; when nobody knows whether it was
 * saved, the shopper may save it again.
 */
export function offerToSaveResult(failure: unknown, save: () => void): void {
  if (isRefusal(failure)) {
    Dialogs.showLocalWithTitle('formUpdate_error_title', 'formUpdate_error_message');
    return;
  }
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: I18n.translate('skinResult_maybe_saved'),
    leftBtnTxt: I18n.translate('general_dismiss'),
    rightBtnTxt: I18n.translate('shell_loadFailed_button_retry'),
    onRightBtnPress: save,
  });
}
