import { DateUtils } from '@/basics/date-utils';
import type { FlashSaleSession } from '@/store/flash-sale/slice';

const MOST_TABS = 4;

/** In milliseconds, as text: it identifies a sale in links and reminders. */
export const startOf = (sale: FlashSaleSession): string => String(DateUtils.convertISO8601ToTimestamp(sale.startDate));

/** The sales with a tab: the first few that were not over at `serverTime`. */
export function salesWithTabs(sales: FlashSaleSession[], serverTime: string): FlashSaleSession[] {
  const now = DateUtils.convertISO8601ToTimestamp(serverTime);
  return sales.filter(({ endDate }) => DateUtils.convertISO8601ToTimestamp(endDate) >= now).slice(0, MOST_TABS);
}

/** The tab for a link, or the first. */
export const linkedTab = (tabs: FlashSaleSession[], linkData?: string | number): number =>
  Math.max(0, tabs.map(startOf).lastIndexOf(String(linkData)));
