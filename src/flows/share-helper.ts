import { Dialogs } from '@/alerts/dialogs';
import { share } from '@/platform/share';

/** Opens the system's share sheet. Cancelling it or failing tells the caller nothing. */
export const ShareHelper = {
  async openShare(message: string, title = ''): Promise<void> {
    const isCopied = await share(message, title);
    if (isCopied) Dialogs.showLocal('ui_label_linkCopied');
  },
};
