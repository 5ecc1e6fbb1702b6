import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';

/** The number that shoppers see for a code such as "SUB-000123-A". */
export const digitsOf = (code = ''): string => /\d+/.exec(code)?.[0] ?? '';

/** These records are in Hong Kong dollars whatever the bag's currency. */
export function dollars(amount: number | string | undefined): string {
  const value = Number.parseFloat(String(amount));
  return Number.isFinite(value) ? `HK$${value.toFixed(2)}` : '';
}

export const dayOf = (date: string | undefined): string => (date ? DateUtils.convertDateToDDMMYYYY(date) : '');

/** The status of a subscription or of one of its payments. One that the app does not know is shown as it was sent. */
export const statusText = (status = ''): string => I18n.find(`subscription_status_${status}`) ?? status;
