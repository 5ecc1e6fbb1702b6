import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { Colors } from '@/ui/tokens/design-tokens';

/** Products for adults are shown only after the shopper has confirmed their age. It asks again each time. */
export const WarningPopUp = {
  showWarningPopUp({ noCallback, yesCallback }: { noCallback?: () => void; yesCallback?: () => void } = {}): void {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      title: I18n.translate('adultContent_popup_warning_title'),
      message: I18n.translate('adultContent_popup_warning_message'),
      leftBtnTxt: I18n.translate('adultContent_popup_warning_no'),
      rightBtnTxt: I18n.translate('adultContent_popup_warning_yes'),
      backgroundColor: Colors.black90,
      onLeftBtnPress: () => noCallback?.(),
      onRightBtnPress: () => yesCallback?.(),
    });
  },
};
