import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';

/** A redemption cannot be undone, and its code is valid for minutes only. */
export function confirmRedeem(redeem: () => void): void {
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.DIALOG,
    message: I18n.translate('promotion_mcoupon_alertMessage_redeem'),
    leftBtnTxt: I18n.translate('promotion_mcoupon_alertButton_cancel'),
    rightBtnTxt: I18n.translate('promotion_mcoupon_alertButton_redeem'),
    onRightBtnPress: redeem,
  });
}
