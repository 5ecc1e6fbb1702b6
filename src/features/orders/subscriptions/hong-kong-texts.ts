import { DateUtils } from '@/basics/date-utils';

/** The number that shoppers see for a code such as "SUB-000123-A". */
export const digitsOf = (code = ''): string => /\d+/.exec(code)?.[0] ?? '';

/** These records are in Hong Kong dollars whatever the bag's currency. */
export function dollars(amount: number | string | undefined): string {
  const value = Number.parseFloat(String(amount));
  return Number.isFinite(value) ? `HK$${value.toFixed(2)}` : '';
}

export const dayOf = (date: string | undefined): string => (date ? DateUtils.convertDateToDDMMYYYY(date) : '');
