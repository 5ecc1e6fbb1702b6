import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { PointBalance, TierProgress } from '@/records/points';
import { priceText } from '@/rules/product/currency';

interface Situation {
  isElite: boolean;
  hasOwnWords: boolean;
  now: Date;
}

/** A sentence, split so that its amount can be highlighted. */
export type Reminder = [before: string, amount?: string, after?: string];

const endsThisYear = ({ tierEndDate }: TierProgress, now: Date) =>
  !!tierEndDate && DateUtils.convertDateToYYYY(tierEndDate) === String(now.getFullYear());

/** An elite member whose tier is safe for this year has no target. */
export const hasTierGoal = (tier: TierProgress, { isElite, now }: Situation) => !isElite || endsThisYear(tier, now);

function taiwanReminder(tier: TierProgress, situation: Situation, left: string): string {
  const ofElite = hasTierGoal(tier, situation) ? 'eliteExtensionReminder' : 'toRenewBefore_eliteNonLastYear';
  const name = situation.isElite ? ofElite : 'memberUpgradeReminder';
  return I18n.translate(`myAccount_pointBalanceTransaction_label_${name}`)
    .replace('__$1__', () => formatDate(tier.tierEndDate, 'YYYY年MM月DD日') || '-')
    .replace('__$2__', () => left);
}

/** How much the member has to spend, and by when, to reach or keep the elite tier. */
export function tierReminder(tier: TierProgress, situation: Situation): Reminder {
  if (tier.tierThresholdLeft?.value === 0) return [I18n.translate('account_spend_reached')];
  const left = priceText(tier.tierThresholdLeft) ?? '0';
  if (situation.hasOwnWords) return [taiwanReminder(tier, situation, left)];
  const dates = { R2: formatDate(tier.tierEndDate) || '-', R3: formatDate(tier.qualPeriodEndDate) };
  if (!hasTierGoal(tier, situation)) return [I18n.translate('account_spend_case_1', { R1: left, ...dates })];
  const sentence = I18n.translate(situation.isElite ? 'account_spend_case_2' : 'account_spend_case_3', dates);
  const [before = '', ...rest] = sentence.split('{R1}');
  return rest.length > 0 ? [before, left, rest.join('{R1}')] : [before];
}

/** The batches with points left, the next to expire first. */
export const lotsOf = (balance?: PointBalance) =>
  (balance?.pointBalanceInformation?.entries ?? []).filter(({ pointsBalance }) => Number(pointsBalance) > 0);

const HONG_KONG_OFFSET = 8 * 3_600_000;

/** As DD/MM/YYYY, whatever the device's time zone. */
export const dayInHongKong = (now: Date) =>
  new Date(now.getTime() + HONG_KONG_OFFSET).toISOString().slice(0, 10).split('-').reverse().join('/');
