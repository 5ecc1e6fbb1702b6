import { Validators } from './validators';

/** Patterns of the mobile numbers of a country, as they are written there, by its country code. */
export const mobileNumbers: Record<string, string> = {
  852: '^[4-9]\\d{7}$',
  853: '^6\\d{7}$',
  86: '^1\\d{10}$',
  886: '^0?9\\d{8}$',
  65: '^[89]\\d{7}$',
  60: '^0?1\\d{8,9}$',
  66: '^0?[689]\\d{8}$',
  63: '^0?9\\d{9}$',
  62: '^0?8\\d{8,11}$',
  84: '^0?[35789]\\d{8}$',
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

function isNational(digits: string, code: string): boolean {
  const pattern = mobileNumbers[code];
  return pattern !== undefined && new RegExp(pattern).test(digits);
}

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
  Object.keys(mobileNumbers).some((code) => digits.startsWith(code) && isNational(digits.slice(code.length), code));

/**
 * What was typed as the name of an account. A mobile number loses its blanks and the country's own code: "+852 6123
 * 4500" is "61234500". One of another country keeps its code, and an e-mail address stays as it is.
 */
export function accountNameOf(typed: string, countryCode: string): string {
  if (!/^[\d\s()+-]+$/.test(typed)) return typed;
  const number = mobileNumberOf(typed, countryCode);
  return typed.trim().startsWith('+') && !isNational(number, digitsOf(countryCode)) ? `+${number}` : number;
}
