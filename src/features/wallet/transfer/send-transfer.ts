import { MessageCatalogue } from '@/config/language/message-catalogue';
import { underOverlay } from '@/flows/under-overlay';
import type { Routes } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { ask } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';

type RawError = { response?: { data?: { errors?: { msgCode?: string }[] } } };

/** Never rejects. A failure has a message only when the catalogue knows the backend's reason. */
export async function sendTransfer(transfer: VoucherTransfer): Promise<Routes['EWalletCouponShareSendPage']> {
  try {
    await underOverlay(() =>
      ask((done, failed) => EWalletActions.transferCouponOrVoucherToAnotherMember(transfer, done, failed)),
    );
    return { isSuccess: true, errorMsg: '' };
  } catch (error) {
    const code = (error as RawError | undefined)?.response?.data?.errors?.[0]?.msgCode;
    return { isSuccess: false, errorMsg: code ? MessageCatalogue.getMessage(`RC_${code}`) : '' };
  }
}
