import { AlertEvents } from '@/alerts/alert-events';
import { Toast } from '@/alerts/toast';
import { firstReason, isRefusal, type Refusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { showFailure, showLocalRefusal } from '@/flows/show-failure';

const outOfStock = () => MessageCatalogue.getMessage('addToBag.outOfStock.message');

function stockMessage({ subject, message }: Refusal): string | undefined {
  if (!subject) return outOfStock() || message;
  return MessageCatalogue.getMessage('addToBag.insufficientStock.message').replace('Item ID', () => subject) || message;
}

const popUp = (message: string) =>
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message,
    oneBtnTxt: I18n.translate('general_ok'),
  });

export const showOutOfStock = (): void => Toast.show(outOfStock() || I18n.translate('pdp_label_oos'));

/** Why the bag did not change. Some refusals of the service contain no error. */
export function showRefusal(failure?: unknown): void {
  if (showLocalRefusal(failure)) return;
  // It may have changed all the same.
  if (failure && !isRefusal(failure)) {
    showFailure(failure);
    return;
  }
  const error = firstReason(failure) ?? {};
  const { msgCode } = error;
  const isShort = error.type === 'InsufficientStockError';
  const isNamed = msgCode === 'E111042' || msgCode === 'E117002';
  const reason = msgCode && (isNamed || !isShort) ? MessageCatalogue.getMessage(msgCode, isNamed) : '';
  if (reason) popUp(reason);
  if (reason && msgCode !== 'E117002') return;
  Toast.show((isShort && stockMessage(error)) || I18n.translate('failed'));
}
