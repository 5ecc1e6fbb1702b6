import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { EdenredVoucher } from '@/records/wallet';
import { faceValue, titleOf } from './voucher-rules';

const DATE = 'YYYY/MM/DD';

export const expiryLine = ({ endDate }: EdenredVoucher): string =>
  endDate ? `${I18n.translate('eWallet_EWalletCR_label_couponDate')} ${formatDate(endDate, DATE)}` : '';

export const spokenName = (voucher: EdenredVoucher): string =>
  [titleOf(voucher), faceValue([voucher]), expiryLine(voucher)].filter(Boolean).join(', ');

/** The texts of the code's page. */
export interface VoucherInfo {
  title: string;
  value?: string;
  conditions?: string;
  /** Several vouchers have no common ones. */
  details?: { validity: string; stores?: string };
}

export function getVoucherInfo(vouchers: EdenredVoucher[]): VoucherInfo {
  const [only] = vouchers;
  if (!only || vouchers.length > 1) {
    return {
      title: '',
      value: I18n.translate('ewallet_qrcode_page_price_prefix', { R1: faceValue(vouchers) }),
      conditions: I18n.translate('ewallet_voucher_qr_code_selected', { R1: vouchers.length }),
    };
  }
  const validity = [only.startDate, only.endDate].flatMap((date) => (date ? [formatDate(date, DATE)] : [])).join(' - ');
  return {
    title: titleOf(only),
    value: only.discountValue,
    conditions: only.excludeCategory?.replace(/\\n/g, '\n'),
    details: { validity, stores: only.joinStores },
  };
}
