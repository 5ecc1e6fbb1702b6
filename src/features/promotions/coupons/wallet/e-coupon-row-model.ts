import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { VoucherRecord } from '@/records/coupon';
import { isReady, standingOf } from '@/rules/coupons/coupon-status';

export const ECOUPONSTATUS = { UNUSED: 'UNUSED', USED: 'USED', EXPIRED: 'EXPIRED' } as const;

/** The texts of a wallet row; empty where the record has no value. */
export interface ECouponRowModel {
  /** Undefined while it is unknown. */
  couponStatus?: keyof typeof ECOUPONSTATUS;
  /** The days left, "used" or "expired". */
  couponStatusTitle: string;
  couponName: string;
  couponPrice: string;
  couponDesc: string;
  couponExpireDate: string;
  /** When it was used. */
  couponUserRecord: string;
  couponOrderNo: string;
  couponTnc: string;
}

const dated = (label: string, date?: string) =>
  date ? `${I18n.translate(label)} ${formatDate(date, 'YYYY/MM/DD')}` : '';

function whileUsable({ endDate, terms = '' }: VoucherRecord, serverTime?: number): Partial<ECouponRowModel> {
  if (serverTime === undefined) return {};
  if (!(DateUtils.convertISO8601ToTimestamp(endDate) > serverTime)) return { couponTnc: terms };
  const days = DateUtils.dateDiffWithDays(serverTime, endDate) + 1;
  const unit = I18n.translate(days === 1 ? 'ecoupon_n_evoucher_label_day_left' : 'ecoupon_n_evoucher_label_days_left');
  return { couponStatus: ECOUPONSTATUS.UNUSED, couponStatusTitle: `${days} ${unit}`, couponTnc: terms };
}

function onceOver(record: VoucherRecord): Partial<ECouponRowModel> {
  const { voucherSourceType, limitations, description, terms, discountValue } = record;
  const isUsed = standingOf(record) === 'used';
  return {
    couponStatus: isUsed ? ECOUPONSTATUS.USED : ECOUPONSTATUS.EXPIRED,
    couponStatusTitle: I18n.translate(isUsed ? 'ecoupon_n_evoucher_label_used' : 'ecoupon_n_evoucher_label_expired'),
    ...(voucherSourceType === 'E_WALLET' && {
      couponDesc: [limitations || description, terms, discountValue].filter(Boolean).join(' '),
    }),
  };
}

/** Days are counted by the server's clock, and not at all until its time is known. */
export function rowModelOf(record: VoucherRecord, serverTime?: number): ECouponRowModel {
  return {
    couponStatusTitle: '',
    couponName: record.name ?? '',
    couponPrice: record.valueFormatted ?? '',
    couponDesc: record.description ?? '',
    couponExpireDate: dated('ecoupon_n_evoucher_label_valid_until', record.endDate),
    couponUserRecord: dated('ecoupon_n_evoucher_label_used_record', record.redeemingStartTimeWithTimeZone),
    couponOrderNo: record.order?.displayCode ?? '',
    couponTnc: '',
    ...(record.status && (isReady(record) ? whileUsable(record, serverTime) : onceOver(record))),
  };
}
