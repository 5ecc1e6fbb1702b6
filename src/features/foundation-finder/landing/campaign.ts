import { DateUtils } from '@/basics/date-utils';
import type { FoundationFinderCampaign } from '@/records/foundation-finder';
import type { StaticContent } from '../routes';

const dateOf = (text?: string) => DateUtils.convertDateStringToDate(text, DateUtils.YYYYMMDDHHMMSS);

/** The first of the campaigns that runs now. */
export const currentCampaign = (campaigns: FoundationFinderCampaign[], now: Date) =>
  campaigns.find(({ campaign }) => {
    const [start, end] = [dateOf(campaign?.startDate), dateOf(campaign?.endDate)];
    return start && end && DateUtils.checkTimeisBetween(now, start, end);
  });

export const contentOf = (campaign?: FoundationFinderCampaign): StaticContent =>
  Object.fromEntries((campaign?.staticContent ?? []).map(({ key, value }) => [key, value]));
