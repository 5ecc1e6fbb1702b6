import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { underOverlay } from '@/flows/under-overlay';
import type { Routes } from '@/navigation/routes';
import type { VoucherTransfer } from '@/records/wallet';
import { ask } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { loadCoupons, loadVouchers } from '../vouchers/requests';

type RawError = { response?: { data?: { errors?: { msgCode?: string }[] } } };

async function isStillHeld(ticketNo: string, isCoupon: boolean): Promise<boolean> {
  const list = await (isCoupon ? loadCoupons() : loadVouchers()).catch(() => undefined);
  return Boolean(list?.vouchers?.some(({ voucherCode }) => voucherCode === ticketNo));
}

/** Never rejects. A refusal only has a message when the catalogue contains the backend's reason. */
export const sendTransfer = (
  transfer: VoucherTransfer,
  isCoupon: boolean,
): Promise<Routes['EWalletCouponShareSendPage']> =>
  underOverlay(async () => {
    try {
      await ask((done, failed) => EWalletActions.transferCouponOrVoucherToAnotherMember(transfer, done, failed));
      return { isSuccess: true, errorMsg: '' };
    } catch (error) {
      const code = (error as RawError | undefined)?.response?.data?.errors?.[0]?.msgCode;
      if (code) return { isSuccess: false, errorMsg: MessageCatalogue.getMessage(`RC_${code}`) };
      if (await isStillHeld(transfer.ticketNo, isCoupon)) return { isSuccess: false, errorMsg: '' };
      // It may have arrived although the answer was lost: a plain "failed" would invite a second gift.
      return { isSuccess: false, errorMsg: I18n.translate('eWallet_EWalletCR_label_transfer_coupon_unconfirmed') };
    }
  });
