/** The months that can be chosen, year by year: `[{ 2025: ['01', …, '12'] }, { 2026: ['01', '02'] }]`. */
export type MonthsByYear = Record<string, string[]>[];

/** Texts of four and two digits. */
export type YearAndMonth = [year: string, month: string];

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

/**
 * Parses "2026-05", "2026-05-17" and texts that begin so. It is not converted to a point in time, which time zones
 * would shift.
 */
export function monthOf(text: string | undefined): YearAndMonth | undefined {
  const [, year, month] = /^(\d{4})-(\d{2})/.exec(text ?? '') ?? [];
  return year && month ? [year, month] : undefined;
}

/** The wheels for a requested month, and the nearest one that they contain. */
export function monthWheels(data: MonthsByYear, wanted: YearAndMonth | undefined) {
  const within = (list: string[], text = '') => (list.includes(text) ? text : (list.at(-1) ?? ''));
  const years = data.flatMap((record) => Object.keys(record));
  const year = within(years, wanted?.[0]);
  const months = data.find((record) => year in record)?.[year] ?? [];
  return { years, months, chosen: [year, within(months, wanted?.[1])] as YearAndMonth };
}
