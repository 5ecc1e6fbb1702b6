import { DateUtils } from '@/basics/date-utils';
import type { EdenredVoucher, EdenredVoucherList, VoucherBarcode } from '@/records/wallet';

/** The provider also lists vouchers that can only be used at the checkout. */
export const inWallet = (list: EdenredVoucherList | undefined): EdenredVoucher[] =>
  list?.vouchers?.filter(({ voucherSourceType }) => voucherSourceType === 'E_WALLET') ?? [];

export const titleOf = ({ name, description }: EdenredVoucher): string => name || description || '';

/** Identifies a record in its list, even after the list was reloaded. */
export const keyOf = ({ voucherCode }: EdenredVoucher, position: number): string => voucherCode || `#${position}`;

export function faceValue(vouchers: EdenredVoucher[]): string {
  const sum = vouchers.reduce((total, { value = 0 }) => total + value, 0);
  return `${vouchers.at(-1)?.currency?.symbol ?? ''}${Math.round(sum * 100) / 100}`;
}

/** The selection after a press. One coupon replaces another; vouchers toggle, up to the till's maximum. */
export function afterPress(selected: string[], key: string, rule: { isCoupon: boolean; maxSelect: number }): string[] {
  if (rule.isCoupon) return [key];
  if (selected.includes(key)) return selected.filter((one) => one !== key);
  return selected.length < rule.maxSelect ? [...selected, key] : selected;
}

export type CodeRequest = { code: string; qty: number }[];

export const entryPerVoucher = (vouchers: EdenredVoucher[]): CodeRequest =>
  vouchers.flatMap(({ promotionId }) => (promotionId ? [{ code: promotionId, qty: 1 }] : []));

export function entryPerPromotion(vouchers: EdenredVoucher[]): CodeRequest {
  const counts = new Map<string, number>();
  for (const { code } of entryPerVoucher(vouchers)) counts.set(code, (counts.get(code) ?? 0) + 1);
  return [...counts].map(([code, qty]) => ({ code, qty }));
}

/** A single voucher is its own code. */
export const ownCode = ({ voucherCode, endDate, currency, valueFormatted, value }: EdenredVoucher): VoucherBarcode => ({
  code: voucherCode,
  expireDate: endDate,
  mergeAmt: { currencyIso: currency?.isocode, formattedValue: valueFormatted, value },
});

/** In milliseconds; 0 when it is invalid. */
export const expiryOf = ({ expireDate }: VoucherBarcode): number =>
  DateUtils.convertISO8601ToTimestamp(expireDate) || 0;

/** A setting in minutes as milliseconds: five minutes unless it is a positive number. */
export const lifetimeOf = (minutes: string | undefined): number => (Number(minutes) > 0 ? Number(minutes) : 5) * 60_000;

const identityOf = ({ activationCode, code }: EdenredVoucher) => activationCode || code;

export function findCoupon(listed: EdenredVoucher[], wanted: EdenredVoucher): EdenredVoucher | undefined {
  const identity = identityOf(wanted);
  return identity ? listed.find((one) => identityOf(one) === identity) : undefined;
}
