import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { NullCheck } from './null-check';

dayjs.extend(customParseFormat);

export type DateValue = Date | string | number | Dayjs | null | undefined;

const YYYYMMDDTHHMMSSZ = 'YYYY-MM-DDTHH:mm:ssZ';
const YYYYMMDDHHMMSS = 'YYYY-MM-DD HH:mm:ss';

const DAY = 24 * 60 * 60 * 1000;

/** Patterns come from many sources: some write the year in lower case, which dayjs would print literally. */
const pattern = (format: string) =>
  format.replace(/\[[^\]]*\]|y{2,4}/g, (part) => (part.startsWith('[') ? part : part.toUpperCase()));

/** Backends leave the colon out of the zone ("+0800"), which not every phone's engine can read. */
const withZoneColon = (text: string) => text.replace(/(T.*[+-]\d\d)(\d\d)$/, '$1:$2');

const read = (date: DateValue): Dayjs => dayjs(typeof date === 'string' ? withZoneColon(date) : (date ?? Number.NaN));

/** Reads a text in its format; an ISO text that leaves out parts of the format (milliseconds, say) is read as well. */
function readAs(text: string | null | undefined, format: string): Dayjs {
  if (!text) return dayjs(Number.NaN);
  const date = dayjs(text, pattern(format));
  return date.isValid() || !/^\d{4}-\d\d-\d\d/.test(text) ? date : read(text);
}

const write = (date: Dayjs, format: string) => (date.isValid() ? date.format(pattern(format)) : '');
const writeAs = (format: string) => (date: DateValue) => write(read(date), format);

let writesYearFirst = () => false;

const weekdays: Record<string, string> = {
  MON: '一',
  TUE: '二',
  WED: '三',
  THU: '四',
  FRI: '五',
  SAT: '六',
  SUN: '日',
};

function converWeekDayToChinese(day: string, short = false): string {
  const name = weekdays[day];
  if (!name) return day;
  return short ? name : `星期${name}`;
}

/** Whole days from one moment to another; below 0 as soon as `to` is earlier. NaN when a date cannot be read. */
const dateDiffWithDays = (from: DateValue, to: DateValue): number =>
  Math.floor((read(to).valueOf() - read(from).valueOf()) / DAY);

function getDayLeft(from: DateValue, to: DateValue): number | undefined {
  const days = dateDiffWithDays(from ?? new Date(), to);
  return Number.isNaN(days) ? undefined : days;
}

const checkTimeisBetween = (date: DateValue, start: DateValue, end: DateValue): boolean =>
  read(date).valueOf() >= read(start).valueOf() && read(date).valueOf() <= read(end).valueOf();

const CompareStartNowEnd = (product?: { ovraPreOrderStartDate?: string; ovraPreOrderEndDate?: string }): boolean =>
  checkTimeisBetween(new Date(), product?.ovraPreOrderStartDate, product?.ovraPreOrderEndDate);

/**
 * Dates of the backends as texts and numbers, shown in the device's time zone. A date that cannot be parsed gives '' as
 * a text, NaN as a number, undefined as a date and false in a test.
 */
export const DateUtils = {
  YYYYMMDDHHMMSS,
  convertISO8601ToTimestamp: (text: DateValue): number => read(text).valueOf(),
  convertDateToNewFormat: (date: DateValue, format: string): string => write(read(date), format),
  convertDateStringToNewFormat: (text: string | null | undefined, from: string, to: string): string =>
    write(readAs(text, from), to),
  convertDateStringToDate(text: string | null | undefined, format: string): Date | undefined {
    const date = readAs(text, format);
    return date.isValid() ? date.toDate() : undefined;
  },
  convertDateToDDMMYYYY: writeAs('DD/MM/YYYY'),
  convertDateToDDMMYYYY_HHMMSS: writeAs('DD/MM/YYYY HH:mm:ss'),
  convertDateToYYYYMMDD: writeAs('YYYY/MM/DD'),
  convertDateToYYYYMMDDTHHMMSSZ: writeAs(YYYYMMDDTHHMMSSZ),
  convertDateToYYYY: writeAs('YYYY'),
  convertDateTimeToMMDD: writeAs('MM/DD'),
  converWeekDayToChinese,
  dateDiffWithDays,
  getDayLeft,
  checkTimeisBetween,
  /** The chosen market's pattern of order times. The part before " HH:mm" is the date alone. */
  getDateTimeFormat: (): string => (writesYearFirst() ? 'YYYY/MM/DD HH:mm' : 'DD/MM/YYYY HH:mm'),
  /** Tells how the chosen market writes a date: this room must not import its facts. */
  followMarket(isYearFirst: () => boolean): void {
    writesYearFirst = isYearFirst;
  },

  // No screen uses these yet.
  YYYYMMDDTHHMMSSZ,
  CompareStartNowEnd,
  convertTimeStampToDate: (ms: number | string | null | undefined): string =>
    NullCheck.isNullString(ms) ? '' : write(dayjs(Number(ms)), 'YYYY-MM-DDTHH:mm:ss.SSSZ'),
  convertDateToDDMMMYYYY: writeAs('DD MMM YYYY'),
  convertDateToDDMMYYYY_HHMM: writeAs('DD/MM/YYYY HH:mm'),
  convertDateToYYYYMMDD_HHMMSS: writeAs('YYYY/MM/DD HH:mm:ss'),
  convertDateToChineseYYYYMMDD: writeAs('YYYY年M月D日'),
  ISOtoNormal: writeAs('DD/MM/YYYY'),
  getNow: (format: string): string => write(dayjs(), format),
  /** The device's offset in minutes, as `utcOffset(…)` of the date library takes it. */
  getUtcOffset: (): number => dayjs().utcOffset(),
};
