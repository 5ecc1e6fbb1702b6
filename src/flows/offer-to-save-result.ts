import { AlertEvents } from '@/alerts/alert-events';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';

/** The app saves a guest's beauty result after the sign-in. Says why it did not, and saves it if the shopper wants. */
export function offerToSaveResult(failure: unknown, save: () => void): void {
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: I18n.translate(isRefusal(failure) ? 'skinResult_not_saved' : 'skinResult_maybe_saved'),
    leftBtnTxt: I18n.translate('general_dismiss'),
    rightBtnTxt: I18n.translate('shell_loadFailed_button_retry'),
    onRightBtnPress: save,
  });
}
