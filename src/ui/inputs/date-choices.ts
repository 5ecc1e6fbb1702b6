/** The months that can be chosen, year by year: `[{ 2025: ['01', …, '12'] }, { 2026: ['01', '02'] }]`. */
export type MonthsByYear = Record<string, string[]>[];

/** Year, month and day as texts of four, two and two digits. */
export type DateParts = [year: string, month: string, day: string];

const countTo = (last: number) => Array.from({ length: last }, (_, at) => String(at + 1).padStart(2, '0'));

/** Every month from January of `startYear` up to the current one. */
export function getDateAry(
  { startYear = '1970' }: { startYear?: string | number } = {},
  now = new Date(),
): MonthsByYear {
  const first = Number.parseInt(String(startYear), 10);
  const years = Array.from({ length: now.getFullYear() - first + 1 }, (_, at) => first + at);
  return years.map((year) => ({ [year]: countTo(year === now.getFullYear() ? now.getMonth() + 1 : 12) }));
}

/** The days of a month; for the current one only up to today. */
function daysOf(year: string, month: string, now = new Date()): string[] {
  const isPresent = Number(year) === now.getFullYear() && Number(month) === now.getMonth() + 1;
  return countTo(isPresent ? now.getDate() : new Date(Number(year), Number(month), 0).getDate());
}

/**
 * Parses "2026-05", "2026-05-17" and texts that begin so. It is not converted to a point in time, which time zones
 * would shift.
 */
export function datePartsOf(text: string | undefined): DateParts | undefined {
  const [, year, month, day = '01'] = /^(\d{4})-(\d{2})(?:-(\d{2}))?/.exec(text ?? '') ?? [];
  return year && month ? [year, month, day] : undefined;
}

/** The wheels for a requested date, and the nearest date that they contain: 31 January becomes 28 February. */
export function dateWheels(data: MonthsByYear, wanted: DateParts | undefined, now = new Date()) {
  const within = (list: string[], text = '') => (list.includes(text) ? text : (list.at(-1) ?? ''));
  const years = data.flatMap((record) => Object.keys(record));
  const year = within(years, wanted?.[0]);
  const months = data.find((record) => year in record)?.[year] ?? [];
  const month = within(months, wanted?.[1]);
  const days = daysOf(year, month, now);
  return { years, months, days, chosen: [year, month, within(days, wanted?.[2])] as DateParts };
}
