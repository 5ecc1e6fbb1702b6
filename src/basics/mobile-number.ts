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

/** The number with the zero that its country writes before it. */
export function withLeadingZero(number: string, countryCode: string): string {
  const code = digitsOf(countryCode);
  const hasZero = mobileNumbers[code]?.startsWith('^0?') && !number.startsWith('0');
  return hasZero && isNational(number, code) ? `0${number}` : number;
}

/**
 * What was typed or copied as a mobile number, in its digits and without the country's own code: "+886 912-345-678" is
 * "0912345678". Whether the number is right is another question.
 */
export function mobileNumberOf(typed: string, countryCode: string): string {
  const [digits, code] = [digitsOf(typed), digitsOf(countryCode)];
  if (isNational(digits, code)) return digits;
  const rest = digits.replace(new RegExp(`^(00)?${code}`), '');
  return isNational(rest, code) ? withLeadingZero(rest, code) : digits;
}

/** The name of an account, which may be a mobile number: "6123 4500" is "61234500". An address stays as it is. */
export const accountNameOf = (typed: string, countryCode: string): string =>
  /^[\d\s()+-]+$/.test(typed) ? mobileNumberOf(typed, countryCode) : typed;
