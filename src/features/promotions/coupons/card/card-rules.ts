import { DateUtils } from '@/basics/date-utils';
import type { GrabCouponVoucher } from '@/records/coupon';
import { standingOf } from '@/rules/coupons/coupon-status';

const DAY = 86_400_000;

/** Truncated: 20 hours ago is still today. NaN without a date, for which every comparison is false. */
const daysUntil = (date: string | undefined, now: number) =>
  Math.trunc((DateUtils.convertISO8601ToTimestamp(date) - now) / DAY);
const isWithin = (days: number, from: number, to: number) => days >= from && days <= to;

export function tagOf(
  coupon: GrabCouponVoucher,
  now: number,
  { isJustForYou, isDisabled }: { isJustForYou?: boolean; isDisabled?: boolean } = {},
) {
  const { endDate, couponCreationDate, startDate } = coupon;
  if (isJustForYou) return 'justForYou';
  if (!isDisabled && isWithin(daysUntil(endDate, now), 0, 3)) return 'expiring';
  if (!isDisabled && isWithin(daysUntil(couponCreationDate ?? startDate, now), -3, 0)) return 'new';
  const standing = standingOf(coupon);
  return standing === 'ready' ? undefined : standing;
}

/** In its last three days, today included. */
export const isInLastDays = ({ endDate }: GrabCouponVoucher, now: number): boolean =>
  isWithin(daysUntil(endDate, now) + 1, 0, 3);

/** Splits a title at the search text, taken literally and case-insensitively. The matches are at the odd indices. */
export function splitAtMatches(title: string, searchText: string): string[] {
  if (!searchText) return [title];
  const literal = searchText.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return title.split(new RegExp(`(${literal})`, 'i'));
}

export const titleOf = ({ name, description }: GrabCouponVoucher): string => name ?? description ?? '';
