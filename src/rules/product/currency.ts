import { currentStore } from '@/store/current-store';

/** How a market writes amounts. */
interface Money {
  before?: string;
  after?: string;
  /** Between groups of three digits. */
  groupMark: ',' | '.';
  /** Its money has no small coins. */
  isWhole?: boolean;
}

const moneyOf: Partial<Record<string, Money>> = {
  tvyhk: { before: 'HK$', groupMark: ',' },
  tvytw: { before: '$', groupMark: ',', isWhole: true },
  tvysg: { before: 'S$', groupMark: ',' },
  tvymy: { before: 'RM ', groupMark: ',' },
  tvyth: { before: '฿', groupMark: ',' },
  tvyph: { before: '₱', groupMark: ',' },
  tvyid: { before: 'Rp', groupMark: '.', isWhole: true },
  tvyvn: { after: '₫', groupMark: '.', isWhole: true },
};

const currentMoney = () => moneyOf[currentStore.region()];
const grouped = (digits: string, mark: string) => digits.replace(/\B(?=(\d{3})+$)/g, mark);

/** What stands between groups of three digits in the current market. */
export const groupMark = (): string => currentMoney()?.groupMark ?? ',';

/** A whole number, such as points, grouped in the market's way. */
export const formatCount = (count: number): string => grouped(String(count), groupMark());

/** The amount with the sign of the current market; nothing when there is none. */
export function toFormattedValue(amount: string): string {
  const money = currentMoney();
  return money ? `${money.before ?? ''}${amount}${money.after ?? ''}` : '';
}

/** What "Save …" names. Its form is its own: cents are not grouped, and Vietnam groups with commas. */
export function savingText(amount: number): string {
  if (!currentMoney()?.isWhole) return toFormattedValue(amount.toFixed(2));
  return toFormattedValue(grouped(String(Math.round(amount)), currentStore.region() === 'tvyid' ? '.' : ','));
}

/** A price in two parts, to be shown in two styles, and which of them stands first. */
export function getNewPriceTag(text: string): { currency: string; amount: string; currencyFirst: boolean } {
  const amount = /\d+(?:[,.]\d+)*/.exec(text)?.[0] ?? '';
  const currency = text.replace(amount, '');
  return { currency, amount, currencyFirst: text.startsWith(currency) };
}

/**
 * The one way to write an amount that comes as a number. It is written like `model`, a price of the backend that
 * stands beside it, with that one's currency; without a model in the market's way.
 */
export function formatMoney(amount: number, model = ''): string {
  if (!Number.isFinite(amount)) return '';
  const money = currentMoney();
  const written = getNewPriceTag(model).amount;
  const mark = /([,.])\d{3}/.exec(written)?.[1] ?? groupMark();
  const hasCents = written ? /[,.]\d\d?$/.test(written) || !Number.isInteger(amount) : !money?.isWhole;
  const [whole = '', cents] = Math.abs(amount)
    .toFixed(hasCents ? 2 : 0)
    .split('.');
  const digits = grouped(whole, mark) + (cents ? (mark === '.' ? ',' : '.') + cents : '');
  const text = written ? model.replace(written, digits) : toFormattedValue(digits);
  // The minus stands before the currency sign, and never before an amount that was rounded to nothing.
  return amount < 0 && /[1-9]/.test(digits) && /^[^-]+$/.test(text) ? `-${text}` : text;
}
