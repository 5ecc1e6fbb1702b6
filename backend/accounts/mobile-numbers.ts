import { mobileNumbers } from '@/config/mobile-number';

const fits = (digits: string, code: string) => (mobileNumbers[code] ?? /^$/).test(digits);

/**
 * One text for all ways to write a number: "0987654321", "987654321" and "+84 987 654 321" are "84-987654321". Without
 * a code of its own the number is one of the given country. A text that is no number stays as it is.
 */
export function mobileId(written: string, countryCode: string): string {
  if (!/^[\d\s()+-]+$/.test(written)) return written;
  const own = countryCode.replace(/\D/g, '');
  const digits = written.replace(/\D/g, '').replace(/^00/, '');
  const isInternational = /^\s*(\+|00)/.test(written);
  const begins = (code: string) =>
    digits.startsWith(code) && (isInternational || (!fits(digits, own) && fits(digits.slice(code.length), code)));
  const code = Object.keys(mobileNumbers).find(begins);
  return `${code ?? own}-${digits.slice(code?.length ?? 0).replace(/^0/, '')}`;
}
