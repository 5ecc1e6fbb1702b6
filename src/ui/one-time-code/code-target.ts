import type { OtpTokenInfo } from '@/records/form';

/** Where a one-time code was sent: an email address, or a number with its country code. */
export const codeTarget = ({ target = '', countryCode }: OtpTokenInfo = {}): string =>
  // The no-break space keeps the number on one line.
  countryCode && /^\d+$/.test(target) ? `+${countryCode.replace('+', '')}\u00A0${target}` : target;
