import { DateUtils } from '@/basics/date-utils';

const DAYS_ON_THE_WAY = 2;

/** The day on which a planned delivery arrives; both dates are "DD/MM/YYYY". */
export function arrivalDate(planned: string | undefined): string {
  const date = planned ? DateUtils.convertDateStringToDate(planned, 'DD/MM/YYYY') : undefined;
  if (!date) return '';
  date.setDate(date.getDate() + DAYS_ON_THE_WAY);
  return DateUtils.convertDateToNewFormat(date, 'DD/MM/YYYY');
}
