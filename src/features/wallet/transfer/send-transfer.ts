import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { Routes } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { change } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { underOverlay } from '@/store/under-overlay';

/** Never rejects. A refusal only has a message when the catalogue contains the backend's reason. */
export const sendTransfer = (transfer: VoucherTransfer): Promise<Routes['EWalletCouponShareSendPage']> =>
  underOverlay(async () => {
    const outcome = await change((done, failed) =>
      EWalletActions.transferCouponOrVoucherToAnotherMember(transfer, done, failed),
    );
    if (outcome.kind === 'done') return { isSuccess: true, errorMsg: '' };
    if (outcome.kind === 'unconfirmed') {
      return { isSuccess: false, errorMsg: I18n.translate('general_message_unconfirmed') };
    }
    const code = firstReason(outcome.error)?.msgCode;
    return { isSuccess: false, errorMsg: code ? MessageCatalogue.getMessage(`RC_${code}`) : '' };
  });
