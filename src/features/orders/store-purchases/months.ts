// Months are written "YYYY-MM".

const monthOf = (date: Date) => `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}`;

/** The current month first. */
export const lastMonths = (count: number, now = new Date()): string[] =>
  Array.from({ length: count }, (_, back) => monthOf(new Date(now.getFullYear(), now.getMonth() - back, 1)));

/** From the month's first day to that of the next, as the backend expects. */
export function rangeOf(month: string): { startDate: string; endDate: string } {
  const [year = 0, number = 0] = month.split('-').map(Number);
  const firstDay = (index: number) =>
    monthOf(new Date(year, index, 1))
      .split('-')
      .reverse()
      .join('/01/');
  return { startDate: firstDay(number - 1), endDate: firstDay(number) };
}
