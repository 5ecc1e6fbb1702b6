import type { EStampCampaign, EStampHistoryRecord } from '@/records/estamp-campaign';
import { ask } from '@/store/ask';
import { LoginActions } from '@/store/login/actions';
import type { Paged } from '@/ui/states/use-pages';

const PAGE_SIZE = 10;
/** The backend sends no total, so one large page is used to count the records. */
const MOST_RECORDS = 100;

/** Returns one page of the records; pages count from 1. */
export type HistorySource = (page: number, pageSize: number) => Promise<EStampHistoryRecord[]>;

export interface StampHistory extends Paged {
  records: EStampHistoryRecord[];
  /** Undefined until they are counted. */
  total?: number;
  updatedAt?: number;
}

export const historyOf =
  (campaign: EStampCampaign, isIn: boolean): HistorySource =>
  async (page, pageSize) => {
    const { results = [] } = await ask<{ results?: EStampHistoryRecord[] }>((isSuccessCallBack, isFailCallBack) =>
      LoginActions.getUserEstampCampaignsHistory({
        campaignId: campaign,
        isIn,
        page,
        pageSize,
        isSuccessCallBack,
        isFailCallBack,
      }),
    );
    return results;
  };

/**
 * The history with its next records. Empty pages are skipped. It ends with the last page according to the total, even if
 * the pages contained fewer records than were counted.
 */
export async function withNextPage(held: StampHistory, source: HistorySource): Promise<StampHistory> {
  const total = held.total ?? (await source(1, MOST_RECORDS)).length;
  const { nextPage: page = 1 } = held;
  const found = total > 0 ? await source(page, PAGE_SIZE) : [];
  const records = [...held.records, ...found];
  const isLast = records.length >= total || page >= Math.ceil(total / PAGE_SIZE);
  const longer = { records, total, updatedAt: Date.now(), nextPage: isLast ? undefined : page + 1 };
  return found.length > 0 || isLast ? longer : withNextPage(longer, source);
}
