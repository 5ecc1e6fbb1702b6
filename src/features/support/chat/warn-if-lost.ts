import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { Delivery } from '@/platform/chat/types';

/** Shows that a text or photo did not reach the chat, or may not have. Returns whether it has surely arrived. */
export async function warnIfLost(delivery: Promise<Delivery>): Promise<boolean> {
  const outcome = await delivery;
  if (outcome === 'done') return true;
  const text = outcome === 'refused' ? 'liveChatRoom_toast_notSent' : 'general_message_unconfirmed';
  Toast.show(I18n.translate(text), { duration: 3000 });
  return false;
}
