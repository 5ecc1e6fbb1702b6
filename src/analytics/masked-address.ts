/** Parameters that may open something or name somebody. */
const secret =
  /token|passw|pwd|secret|otp|^code$|card|phone|mobile|e-?mail|sskey|appdata|customernumber|identity|^(receiver|sender)|^message$|ticketno|memberid/i;
/** A pay code, a card's number or a mobile number as a segment of the path. */
const secretSegment = /(\/(?:byPayCode|payCode|ovoMobile|giftcards|eGiftCards))\/[^/]*\d[^/]*/gi;
/** Signs that form an e-mail address, also an encoded one. */
const email = /[^/?&=]+(@|%40)[^/?&=]+/gi;

const mask = '***';

/** The orderer's name and identity number travel in the query, under names that give nothing away. */
const withoutPersonalQuery = (address: string): string => address.replace(/(\/orderer)\?.*/, '$1');

/** The parameters of a request for a report: all names, but no secret. */
export function maskedParameters(parameters: Record<string, unknown> = {}): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [name, secret.test(name) && value ? mask : value]),
  );
}

/** An address for a report: path and names stay, secrets go. */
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
