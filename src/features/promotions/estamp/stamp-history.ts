import type { EStampCampaign, EStampHistoryRecord } from '@/records/estamp-campaign';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';

const PAGE_SIZE = 10;
/** The backend sends no total, so one large page is used to count the records. */
const MOST_RECORDS = 100;

/** Returns one page of the records; pages count from 1. */
export type HistorySource = (page: number, pageSize: number) => Promise<EStampHistoryRecord[]>;

export interface StampHistory {
  records: EStampHistoryRecord[];
  total: number;
  nextPage: number;
  updatedAt: number;
}

export const historyOf =
  (campaignId: EStampCampaign, isIn: boolean): HistorySource =>
  async (page, pageSize) => {
    const { results = [] } = await ask<{ results?: EStampHistoryRecord[] }>((isSuccessCallBack, isFailCallBack) =>
      LoginActions.getUserEstampCampaignsHistory({
        campaignId,
        isIn,
        page,
        pageSize,
        isSuccessCallBack,
        isFailCallBack,
      }),
    );
    return results;
  };

/** Ends with the last page according to the total, even if the pages contained fewer records than were counted. */
export const hasMore = ({ records, total, nextPage }: StampHistory): boolean =>
  records.length < total && nextPage <= Math.ceil(total / PAGE_SIZE);

/** The history with its next records. Empty pages are skipped. */
export async function withNextPage(history: StampHistory, source: HistorySource): Promise<StampHistory> {
  if (!hasMore(history)) return history;
  const page = await source(history.nextPage, PAGE_SIZE);
  const records = [...history.records, ...page];
  const longer = { ...history, records, nextPage: history.nextPage + 1, updatedAt: Date.now() };
  return page.length > 0 ? longer : withNextPage(longer, source);
}

export async function openHistory(source: HistorySource): Promise<StampHistory> {
  const total = (await source(1, MOST_RECORDS)).length;
  return withNextPage({ records: [], total, nextPage: 1, updatedAt: Date.now() }, source);
}
