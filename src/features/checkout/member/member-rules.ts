import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { FormDefinition } from '@/records/form';
import type { userWsDTO } from '@/records/member';

export interface MobileNumber {
  mobileNumber?: string;
  mobileNumberCountryCode?: string;
}

/** A one-time code that the backend has accepted, and the number that it was sent to. */
export interface VerifiedNumber extends MobileNumber {
  otpVerify: { passphrase: string; target: string; token: string };
}

/** Name, mobile number, e-mail address and month of birth, as far as the profile has them. */
export function summaryLines(profile: userWsDTO | null | undefined, email: string, region: string): string[] {
  const isShort = marketFacts(region).offersCardFirst;
  const { mobileNumber, mobileNumberCountryCode: code } = profile?.defaultAddress ?? {};
  const prefix = code && !isShort ? `+${code} ` : '';
  // Parsed as text: as a point in time, the first of a month is the previous month in some time zones.
  const [, year, month] = /^(\d{4})-(\d{2})/.exec(profile?.personalInformation?.dateOfBirth ?? '') ?? [];
  const born = year && (isShort ? `${month}/${year}` : `${year}-${month}`);
  return [profile?.name, mobileNumber && prefix + mobileNumber, email, born].filter((line): line is string => !!line);
}

/** The same digits in another country are another number. Some profiles and forms contain no country. */
export function isSameNumber(one: MobileNumber | undefined, other: MobileNumber): boolean {
  if (!one || (one.mobileNumber ?? '') !== (other.mobileNumber ?? '')) return false;
  const codes = [one.mobileNumberCountryCode, other.mobileNumberCountryCode];
  return !codes.every(Boolean) || codes[0] === codes[1];
}

/** The names are prefilled from the default address, whatever the form says. */
export function withNamesOfAddress(form: FormDefinition): FormDefinition {
  const [first, ...others] = form.steps ?? [];
  const fields = first?.fields?.map((field) =>
    field.name === 'firstName' || field.name === 'lastName'
      ? { ...field, dtoFieldsForDataRead: [`defaultAddress.${field.name}`] }
      : field,
  );
  return { ...form, steps: [{ ...first, fields }, ...others] };
}

type Body = Record<string, unknown>;

/** The form's body with the verification of its number. A code for any other number is left out. */
export function withVerification(body: Body, shown: MobileNumber, verified: VerifiedNumber | undefined): Body {
  const { otpTokenRequest, otpVerify: _, ...details } = body;
  if (!verified || !isSameNumber(verified, shown)) return details;
  const { otpVerify } = verified;
  return {
    ...details,
    otpVerify,
    otpTokenRequest: { ...(otpTokenRequest as Body), target: otpVerify.target },
    defaultAddress: { ...(details.defaultAddress as Body), mobileNumber: otpVerify.target },
  };
}

/** The line that buys the member card. */
export const cardLine = ({ entries }: CartWsDTO): OrderEntryWsDTO | undefined =>
  entries?.find(({ product }) => product?.ovraIsForMembershipApplication || product?.isLoyaltyCardProduct);
