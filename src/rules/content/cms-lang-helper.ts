import { DateUtils } from '@/basics/date-utils';

/** Truncated; NaN for an invalid date. */
const secondsBetween = (now: number, time: string): number =>
  Math.trunc((DateUtils.convertISO8601ToTimestamp(time) - now) / 1000);

/** Reads the texts and pictures of the home layout, which exist once for each language. */
export const CmsLangHelper = {
  /** The value in that language, without a fallback to another one. */
  getStringBylang<Value>(record: Partial<Record<string, Value>> | null | undefined, lang?: string | null) {
    return record && lang && Object.hasOwn(record, lang) ? record[lang] : undefined;
  },

  /** Whether an item is to be shown at that time. Without a start it has begun; without an end it never shows. */
  checkInDateRange(now: number, start?: string | null, end?: string | null): boolean {
    const hasBegun = !start || secondsBetween(now, start) <= 0;
    return hasBegun && Boolean(end) && secondsBetween(now, end as string) >= 0;
  },
};
