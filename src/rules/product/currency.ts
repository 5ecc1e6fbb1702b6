import { marketFacts } from '@/config/market-facts';
import { marketOf } from '@/config/markets';
import type { PriceRecord } from '@/records/product';
import { currentStore } from '@/store/current-store';

const currentMoney = () => marketFacts().money;
/** Whole numbers only. */
export const grouped = (digits: string, mark: string) => digits.replace(/\B(?=(\d{3})+$)/g, mark);

/** The separator between groups of three digits in the current market. */
export const groupMark = (): string => currentMoney().groupMark;

/** What stands before the decimals where thousands are grouped with `mark`. */
const decimalMark = (mark: string) => (mark === '.' ? ',' : '.');

/** A number that is no money, such as points, in the market's format. */
export function formatCount(count: number | string): string {
  const [whole = '', decimals] = String(count).split('.');
  return grouped(whole, groupMark()) + (decimals ? decimalMark(groupMark()) + decimals : '');
}

function withCurrency(amount: string): string {
  const { before = '', after = '' } = currentMoney();
  return before + amount + after;
}

/** The amount with the chosen market's currency sign; before a market is chosen there is none. */
export const toFormattedValue = (amount: string): string =>
  marketOf(currentStore.region()) ? withCurrency(amount) : '';

/** The amount in "Save …", which has a format of its own: what has decimals is not grouped. */
export function savingText(amount: number): string {
  const { isWhole, groupMark, savingMark = groupMark } = currentMoney();
  return withCurrency(isWhole ? grouped(String(Math.round(amount)), savingMark) : amount.toFixed(2));
}

/** A price in two parts, for two text styles, and which of them comes first. */
export function getNewPriceTag(text: string): { currency: string; amount: string; currencyFirst: boolean } {
  const amount = /\d+(?:[,.]\d+)*/.exec(text)?.[0] ?? '';
  const currency = text.replace(amount, '');
  return { currency, amount, currencyFirst: text.startsWith(currency) };
}

/**
 * The only way to format an amount that is a number, savings aside. It is formatted like `model`, a price of the
 * backend that is shown beside it, with that price's currency; without a model in the market's format.
 */
export function formatMoney(amount: number, model = ''): string {
  if (!Number.isFinite(amount)) return '';
  const money = currentMoney();
  const written = getNewPriceTag(model).amount;
  const mark = /([,.])\d{3}/.exec(written)?.[1] ?? groupMark();
  const omitsZeros = Boolean(written) || money.omitsZeroDecimals;
  const hasCents = /[,.]\d\d?$/.test(written) || !(money.isWhole || (omitsZeros && Number.isInteger(amount)));
  const [whole = '', cents] = Math.abs(amount)
    .toFixed(hasCents ? 2 : 0)
    .split('.');
  const digits = grouped(whole, mark) + (cents ? decimalMark(mark) + cents : '');
  const text = written ? model.replace(written, digits) : withCurrency(digits);
  // The minus precedes the currency sign, and is left out for an amount that was rounded to zero.
  return amount < 0 && /[1-9]/.test(digits) && /^[^-]+$/.test(text) ? `-${text}` : text;
}

/** An amount as the backend writes it, or in the market's format if it sent only the number. Undefined without one. */
export const priceText = (price: PriceRecord | null | undefined): string | undefined =>
  price?.formattedValue ?? (price?.value === undefined ? undefined : formatMoney(price.value));
