import { Dialogs } from '@/alerts/dialogs';
import { share } from '@/platform/share';

/** Opens the system's share sheet. The caller is not told whether it was cancelled or failed. */
export const ShareHelper = {
  async openShare(message: string, title = ''): Promise<void> {
    const isCopied = await share(message, title);
    if (isCopied) Dialogs.showLocal('ui_label_linkCopied');
  },
};
