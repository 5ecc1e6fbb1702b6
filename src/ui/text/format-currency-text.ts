import { marketFacts } from '@/config/market-facts';

const group = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

function withoutZeroDecimals(text: unknown): unknown {
  if (typeof text !== 'string' || !text.includes('$')) return text;
  const amount = text.replace(/[^0-9.]/g, '');
  if (amount === '' || Number.isNaN(Number(amount)) || Number(amount) % 1 !== 0) return text;
  const [whole = '', fraction] = amount.split('.');
  const written = fraction === undefined ? group(whole) : `${group(whole)}.${fraction}`;
  // A function, because "$" has a special meaning in a replacement text.
  return text.replace(written, () => group(String(Number(amount))));
}

/** Currencies that are used without decimals are shown without zero decimals too. Accepts a text, or the list of its parts. */
export function formatCurrencyText<T>(value: T): T {
  if (!value || !marketFacts().money.isWhole) return value;
  return (Array.isArray(value) ? value.map(withoutZeroDecimals) : withoutZeroDecimals(value)) as T;
}
