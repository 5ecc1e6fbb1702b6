/** Parameters that may grant access or identify somebody. */
const secret =
  /token|passw|pwd|secret|otp|^code$|card|phone|mobile|e-?mail|sskey|appdata|customernumber|identity|^(receiver|sender)|^message$|ticketno|memberid/i;
/** A pay code, a card's number or a mobile number as a segment of the path. */
const secretSegment = /(\/(?:byPayCode|payCode|ovoMobile|giftcards|eGiftCards))\/[^/]*\d[^/]*/gi;
/** Characters that form an e-mail address, also an encoded one. */
const email = /[^/?&=]+(@|%40)[^/?&=]+/gi;

const mask = '***';

/** The orderer's name and identity number are in the query, under names that don't look confidential. */
const withoutPersonalQuery = (address: string): string => address.replace(/(\/orderer)\?.*/, '$1');

/** The parameters of a request for a report: all names, but no secrets. */
export function maskedParameters(parameters: Record<string, unknown> = {}): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [name, secret.test(name) && value ? mask : value]),
  );
}

/** An address for a report: with its path and parameter names, but without secrets. */
export function maskedAddress(address: string): string {
  const [path = '', ...query] = withoutPersonalQuery(address).split('?');
  const parameters = query
    .join('?')
    .split('&')
    .map((part) => part.replace(/^([^=]+)=.+$/, (all, name: string) => (secret.test(name) ? `${name}=${mask}` : all)));
  return [path.replace(secretSegment, `$1/${mask}`), ...(query.length ? [parameters.join('&')] : [])]
    .join('?')
    .replace(email, mask);
}
