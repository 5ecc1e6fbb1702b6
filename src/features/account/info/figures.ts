import type { VoucherRecord } from '@/records/coupon';
import type { TierProgress } from '@/records/points';
import { isReady } from '@/rules/coupons/coupon-status';
import { MemberType } from '@/session/member-session';
import type { InboxState } from '@/store/inbox/slice';

export const countUnread = (counts: InboxState['inboxCountInfoList']): number =>
  (counts ?? []).reduce((sum, { status, count }) => (status?.toLowerCase() === 'unread' ? sum + (count || 0) : sum), 0);

export const countReady = (records: VoucherRecord[]): number => records.filter(isReady).length;

const statutoryGroups = [
  [MemberType.seniorCitizen, 'SC'],
  [MemberType.personWithDisability, 'PWD'],
];

/** The discounts that Philippine law grants to these groups: "SC", "PWD", "SC/PWD" or the empty text. */
export const statutoryStatus = (groups: { uid?: string }[] = []): string =>
  statutoryGroups.flatMap(([group, label]) => (groups.some(({ uid }) => uid === group) ? [label] : [])).join('/');

/** The content of the tier bar. An elite member has a target only in the year in which the tier ends. */
export function tierBar(tier: TierProgress | undefined, memberType: MemberType, currentYear: number) {
  const progress = tier?.qualPeriodSpendingAmount?.value;
  const max = tier?.tierThreshold?.value;
  if (typeof progress !== 'number' || typeof max !== 'number') return undefined;
  if (memberType === MemberType.elite && Number(tier?.tierEndDate?.slice(0, 4)) !== currentYear) return undefined;
  return { progress, max, accountType: tier?.tierName };
}
