import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';

/** Tells the shopper of a text or photo that did not reach the chat. Answers whether it has arrived. */
export async function tellIfLost(delivery: Promise<boolean>): Promise<boolean> {
  const hasArrived = await delivery;
  if (!hasArrived) Toast.show(I18n.translate('liveChatRoom_toast_notSent'), { duration: 3000 });
  return hasArrived;
}
