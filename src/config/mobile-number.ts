import { Validators } from '@/basics/validators';
import { markets } from './markets';

const { hk, ...others } = markets;
const macau = { callingCode: '853', mobilePattern: /^6\d{7}$/ };
const mainlandChina = { callingCode: '86', mobilePattern: /^1\d{10}$/ };
/** Those of the markets, and two neighbours of Hong Kong that have none. */
const countries = [hk, macau, mainlandChina, ...Object.values(others)];

export const callingCodes = countries.map(({ callingCode }) => callingCode);

/** What the mobile numbers of a country look like there, by its calling code. */
export const mobileNumbers: Record<string, RegExp> = Object.fromEntries(
  countries.map(({ callingCode, mobilePattern }) => [callingCode, mobilePattern]),
);

/** Chinese keyboards also write full-width digits. */
const digitsOf = (text: string) => text.normalize('NFKC').replace(/\D/g, '');

const isNational = (digits: string, code: string): boolean => mobileNumbers[code]?.test(digits) ?? false;

/** Some markets only accept a number with the zero that their country writes before it. */
export function withLeadingZero(number: string, prefix: string): string {
  const isAccepted = (one: string) => Validators.phoneNumberValidate(prefix, one);
  return number && !isAccepted(number) && isAccepted(`0${number}`) ? `0${number}` : number;
}

/**
 * What was typed or copied as a mobile number, in its digits and without the country's own code: "+886 912-345-678" is
 * "912345678". Whether the number is right is another question.
 */
export function mobileNumberOf(typed: string, countryCode: string): string {
  const [digits, code] = [digitsOf(typed), digitsOf(countryCode)];
  if (isNational(digits, code)) return digits;
  const rest = digits.replace(new RegExp(`^(00)?${code}`), '');
  return isNational(rest, code) ? rest : digits;
}

/** Whether the digits begin with the code of the country that the number belongs to: "85361234500". */
export const hasCountryCode = (digits: string): boolean =>
  callingCodes.some((code) => digits.startsWith(code) && isNational(digits.slice(code.length), code));

/**
 * What was typed as the name of an account. A mobile number loses its blanks and the country's own code: "+852 6123
 * 4500" is "61234500". One of another country keeps its code, and an e-mail address stays as it is.
 */
export function accountNameOf(typed: string, countryCode: string): string {
  const written = typed.normalize('NFKC').trim();
  // Phones' contacts have non-breaking hyphens.
  if (!/^[\d\s()+\p{Pd}]+$/u.test(written)) return typed;
  const number = mobileNumberOf(written, countryCode);
  return written.startsWith('+') && !isNational(number, digitsOf(countryCode)) ? `+${number}` : number;
}

/**
 * The name of an account that has a mobile number and no e-mail address. The same digits may be a number of the market
 * (`ownCode`) too, so another country's number goes with its code.
 */
export function accountNameOfNumber(number: string, countryCode: string, ownCode: string): string {
  const code = digitsOf(countryCode);
  return number && code && code !== digitsOf(ownCode) ? `+${code}${number}` : number;
}
