import { DateUtils } from '@/basics/date-utils';
import type { Mission, MissionCampaign } from '@/records/mission';

const kindsBySequence = ['coin', 'coupon', 'gear', 'coin', 'coupon'] as const;

/** The picture of a mission's reward. The last mission has the big gift; others after the fifth have none. */
export const rewardKind = ({ sequence }: Mission, isLast: boolean) =>
  isLast ? 'biggift' : kindsBySequence[sequence - 1];

/** A mission's rewards in one line. */
export function rewardLine({ rewards = [] }: Mission): string {
  if (rewards.length <= 1) return [rewards[0]?.detail, rewards[0]?.detail2].filter(Boolean).join(' ');
  const texts = rewards.map(({ detail, detail2 }) => `${detail ?? ''}${detail2 ?? ''}`);
  return `${texts.slice(0, -1).join('')} + ${texts.at(-1)}`;
}

/** The index of the initial mission: one with a reward to claim, else the next one to do. */
export function nextMission(missions: Mission[]): number {
  const indexes = ['CAN_CLAIM', 'OPEN'].map((wanted) => missions.findIndex(({ status }) => status === wanted));
  return indexes.find((index) => index >= 0) ?? 0;
}

/** A card may be opened without the date of the end: its missions then stay open. */
export const hasEnded = ({ campaignEndDate }: MissionCampaign, now: number): boolean =>
  DateUtils.convertISO8601ToTimestamp(campaignEndDate) <= now;

/** Whether the home and the account tab show the campaign: it has missions, and a known end that is still to come. */
export const isRunning = ({ missions = [], campaignEndDate }: MissionCampaign, now: number): boolean =>
  missions.length > 0 && now < DateUtils.convertISO8601ToTimestamp(campaignEndDate);
