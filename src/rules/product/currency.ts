import { currentStore } from '@/config/current-store';

const signs: Record<string, (amount: string) => string> = {
  tvyhk: (amount) => `HK$${amount}`,
  tvytw: (amount) => `$${amount}`,
  tvysg: (amount) => `S$${amount}`,
  tvymy: (amount) => `RM ${amount}`,
  tvyth: (amount) => `฿${amount}`,
  tvyph: (amount) => `₱${amount}`,
  tvyid: (amount) => `Rp${amount}`,
  tvyvn: (amount) => `${amount}₫`,
};

/** The amount with the sign of the current market; nothing when there is none. */
export const toFormattedValue = (amount: string): string => signs[currentStore.region()]?.(amount) ?? '';

const grouped = (digits: string, mark: string) => digits.replace(/\B(?=(\d{3})+$)/g, mark);
const groupMarks: Record<string, string> = { tvyvn: ',', tvytw: ',', tvyid: '.' };

/** An amount as the market writes it: whole and grouped where its money has no small coins, else with two decimals. */
export function amountText(amount: number): string {
  const market = currentStore.region();
  if (!market) return '';
  const mark = groupMarks[market];
  return mark ? grouped(String(Math.round(amount)), mark) : amount.toFixed(2);
}

/** A price for display, for records that bring only a number. */
export function priceText(amount: number): string {
  const [whole = '', decimals] = amountText(amount).split('.');
  if (currentStore.region() in groupMarks) return toFormattedValue(amountText(amount));
  return toFormattedValue(`${grouped(whole, ',')}.${decimals}`);
}

/** A price in two parts, to be shown in two styles, and which of them stands first. */
export function splitPrice(text: string): { currency: string; amount: string; currencyFirst: boolean } {
  const amount = /\d+(?:[,.]\d+)*/.exec(text)?.[0] ?? '';
  const currency = text.replace(amount, '');
  return { currency, amount, currencyFirst: text.startsWith(currency) };
}
