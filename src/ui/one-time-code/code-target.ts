import type { OtpTokenInfo } from '@/records/form';

/** Where a one-time code was sent: an email address, or a number with its country code. */
export const codeTarget = ({ target = '', countryCode }: OtpTokenInfo = {}): string =>
  // After a country code the number's own leading zero is left out. The no-break space keeps it all on one line.
  countryCode && /^\d+$/.test(target) ? `+${countryCode.replace('+', '')}\u00A0${target.replace(/^0/, '')}` : target;
