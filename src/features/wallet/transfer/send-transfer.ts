import { Dialogs } from '@/alerts/dialogs';
import { asList } from '@/basics/as-list';
import { firstReason, isRefusal, messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { type Loss, lossOf, wasAccepted } from '@/flows/lost-form';
import type { Routes } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { ask, change } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { underOverlay } from '@/store/under-overlay';

/** Transfers whose result is unknown, by the code of what was given away. */
const unconfirmed = new Map<string, { transfer: VoucherTransfer; loss: Loss }>();

const isGone = (code: string) => async (): Promise<boolean> => {
  const list = await ask((done, failed) => EWalletActions.getListOfBothCouponAndVoucherOfAUser({}, done, failed));
  return !asList(list.vouchers).some(({ voucherCode }) => voucherCode === code);
};

/** Who has got it, when the answer to an earlier transfer to somebody else was lost. */
async function earlierRecipient({ ticketNo, type, value }: VoucherTransfer): Promise<string | undefined> {
  const earlier = unconfirmed.get(ticketNo);
  if (!earlier || (earlier.transfer.type === type && earlier.transfer.value === value)) return undefined;
  const hasArrived = await wasAccepted(earlier.loss, isGone(ticketNo));
  unconfirmed.delete(ticketNo);
  return hasArrived ? earlier.transfer.value : undefined;
}

/**
 * Returns what the result page shows; undefined when nobody knows yet whether the voucher was given away. The member has
 * been told then, and can press again. A refusal only has a message when the catalogue contains the backend's reason.
 */
export const sendTransfer = (transfer: VoucherTransfer): Promise<Routes['EWalletCouponShareSendPage'] | undefined> =>
  underOverlay(async () => {
    try {
      const earlier = await earlierRecipient(transfer);
      if (earlier)
        return { isSuccess: true, errorMsg: I18n.translate('eWallet_transfer_firstAttempt', { R1: earlier }) };
      await give(transfer);
      return { isSuccess: true, errorMsg: '' };
    } catch (failure) {
      if (isRefusal(failure)) {
        const code = firstReason(failure)?.msgCode;
        return { isSuccess: false, errorMsg: code ? MessageCatalogue.getMessage(`RC_${code}`) : '' };
      }
      const message = messageOf(failure);
      Dialogs.showApiError(message ?? I18n.translate('general_message_unconfirmed'));
      return undefined;
    }
  });

async function give(transfer: VoucherTransfer): Promise<void> {
  unconfirmed.delete(transfer.ticketNo);
  const outcome = await change((done, failed) =>
    EWalletActions.transferCouponOrVoucherToAnotherMember(transfer, done, failed),
  );
  if (outcome.kind === 'done') return;
  const loss = lossOf(outcome.error);
  if (loss) unconfirmed.set(transfer.ticketNo, { transfer, loss });
  throw outcome.error;
}
