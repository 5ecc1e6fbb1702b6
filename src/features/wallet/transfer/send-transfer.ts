import { Dialogs } from '@/alerts/dialogs';
import { firstReason } from '@/basics/outcome';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { Routes } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { change } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { underOverlay } from '@/store/under-overlay';

/**
 * Returns what the result page shows; undefined when nobody knows yet whether the voucher was given away. The member has
 * been told then, and can press again. A refusal only has a message when the catalogue contains the backend's reason.
 */
export const sendTransfer = (transfer: VoucherTransfer): Promise<Routes['EWalletCouponShareSendPage'] | undefined> =>
  underOverlay(async () => {
    const outcome = await change((done, failed) =>
      EWalletActions.transferCouponOrVoucherToAnotherMember(transfer, done, failed),
    );
    if (outcome.kind === 'done') return { isSuccess: true, errorMsg: '' };
    if (outcome.kind === 'unconfirmed') {
      Dialogs.showLocal('general_message_unconfirmed');
      return undefined;
    }
    const code = firstReason(outcome.error)?.msgCode;
    return { isSuccess: false, errorMsg: code ? MessageCatalogue.getMessage(`RC_${code}`) : '' };
  });
