import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { share } from '@/platform/share';

/** Opens the system's share sheet. The caller is not told whether it was cancelled or failed. */
export const ShareHelper = {
  async openShare(message: string, title = ''): Promise<void> {
    const isCopied = await share(message, title);
    if (isCopied) Toast.show(I18n.translate('ui_label_linkCopied'), { isDone: true });
  },
};
