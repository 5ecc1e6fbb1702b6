import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from './failed-change-text';

/** Says why something that the app did by itself is not done, and does it again if the shopper wants. */
export function offerRetry(failure: unknown, refusedText: string, tryAgain: () => void): void {
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: failedChangeText(failure, refusedText),
    leftBtnTxt: I18n.translate('general_dismiss'),
    rightBtnTxt: I18n.translate('shell_loadFailed_button_retry'),
    onRightBtnPress: tryAgain,
  });
}
