import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { MCouponRecord } from '@/records/coupon';

/** Sent when a coupon was redeemed, and again when its code has expired: both change the member's lists. */
export const REDEEM_EVENT = 'onRedeemSuccess';

export const isRedeemable = ({ userRedeemTimes = 0, redemptionLimit = 0 }: MCouponRecord): boolean =>
  userRedeemTimes < redemptionLimit;

/** Whether the coupon was redeemed between two loads. */
export const isRedeemedSince = (before: MCouponRecord, now: MCouponRecord): boolean =>
  now.id === before.id && (now.userRedeemTimes ?? 0) > (before.userRedeemTimes ?? 0);

/** Until when the code of the last redemption is valid, in milliseconds. */
export const codeDeadline = ({ redeemingEndTimeWithTimeZone: end }: MCouponRecord): number | undefined =>
  (end && DateUtils.convertISO8601ToTimestamp(end)) || undefined;

export const redeemTimesLine = ({ userRedeemTimes = 0, redemptionLimit = 0 }: MCouponRecord): string =>
  `${I18n.translate('promotion_mcoupon_label_redeemTimes')} (${userRedeemTimes}/${redemptionLimit})`;

export const validUntilLine = ({ validUtilDate }: MCouponRecord): string =>
  validUtilDate
    ? `${I18n.translate('promotion_mcoupon_label_validUntil')} ${formatDate(validUtilDate, 'DD/MM/YYYY')}`
    : '';
