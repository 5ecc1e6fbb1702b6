import { DateUtils } from '@/basics/date-utils';
import type { EStampPeriod } from '@/records/product';

/** Below this many days the shopper is warned. */
const FEW_DAYS = 10;

export interface StampDeadline {
  kind: 'issuance' | 'redemption';
  date: string;
  /** Only when few are left. */
  daysLeft?: number;
}

/** Until when stamps are issued for a product and until when it can be bought with them, without past dates. */
export function stampDeadlines(period: EStampPeriod | undefined, now: Date): StampDeadline[] {
  const ends = [
    ['issuance', period?.estampEarnCampaignEndDate],
    ['redemption', period?.estampRedeemCampaignEndDate],
  ] as const;
  // The last day counts whole, also where the backend writes it without a time.
  const today = new Date(now).setHours(0, 0, 0, 0);
  return ends.flatMap(([kind, date]) => {
    const days = DateUtils.dateDiffWithDays(today, date);
    return date && days >= 0 ? [{ kind, date, daysLeft: days < FEW_DAYS ? days : undefined }] : [];
  });
}
