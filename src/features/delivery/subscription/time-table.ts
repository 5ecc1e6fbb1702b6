import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';

const DAYS_ON_THE_WAY = 2;

/** The day on which a planned delivery arrives, as the shopper reads it; it is planned as "DD/MM/YYYY". */
export function arrivalDate(planned: string | undefined): string {
  const date = planned ? DateUtils.convertDateStringToDate(planned, 'DD/MM/YYYY') : undefined;
  if (!date) return '';
  date.setDate(date.getDate() + DAYS_ON_THE_WAY);
  return formatDate(date, 'DD/MM/YYYY');
}
