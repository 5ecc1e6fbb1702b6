import { DateUtils } from '@/basics/date-utils';
import { serverNow } from '@/config/server-clock';
import type { FoundationFinderCampaign } from '@/records/foundation-finder';
import { ask } from '@/store/ask';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import type { StaticContent } from '../routes';

const dateOf = (text?: string) => DateUtils.convertDateStringToDate(text, DateUtils.YYYYMMDDHHMMSS);

/** The first of the campaigns that runs now. */
export const currentCampaign = (campaigns: FoundationFinderCampaign[], now: Date) =>
  campaigns.find(({ campaign }) => {
    const [start, end] = [dateOf(campaign?.startDate), dateOf(campaign?.endDate)];
    return start && end && DateUtils.checkTimeisBetween(now, start, end);
  });

export async function loadCampaign(): Promise<FoundationFinderCampaign | undefined> {
  const { data } = await ask((done, failed) => FoundationFinderActions.getFoundationFinderCampaign({}, done, failed));
  return currentCampaign(Array.isArray(data) ? data : [], new Date(serverNow()));
}

export const contentOf = (campaign?: FoundationFinderCampaign): StaticContent =>
  Object.fromEntries((campaign?.staticContent ?? []).map(({ key, value }) => [key, value]));
