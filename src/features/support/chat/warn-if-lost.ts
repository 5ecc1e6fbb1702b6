import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';

/** Shows that a text or photo did not reach the chat. Returns whether it has arrived. */
export async function warnIfLost(delivery: Promise<boolean>): Promise<boolean> {
  const hasArrived = await delivery;
  if (!hasArrived) Toast.show(I18n.translate('liveChatRoom_toast_notSent'), { duration: 3000 });
  return hasArrived;
}
