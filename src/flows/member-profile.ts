import { marketFacts } from '@/config/market-facts';
import type { MemberAddress } from '@/records/address';
import type { userWsDTO } from '@/records/member';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { ProfileActions } from '@/store/profile/actions';

/**
 * The member's name and number, for forms that ask for a recipient or a contact. A number of another country is left
 * out: couriers may not take it.
 */
export function memberAsRecipient(): MemberAddress {
  const { firstName, lastName, mobileNumber, mobileNumberCountryCode } =
    MemberSession.getUserProfile()?.defaultAddress ?? {};
  const isLocal = mobileNumberCountryCode?.replace('+', '') === marketFacts().callingCode;
  return { firstName, lastName, ...(isLocal && { mobileNumber, mobileNumberCountryCode }) };
}

/** The stored profile, with the e-mail address decrypted. It may be as old as the sign-in. */
export async function storedProfile(): Promise<userWsDTO> {
  const profile = MemberSession.getUserProfile();
  return { ...profile, defaultAddress: { ...profile?.defaultAddress, email: await MemberSession.getUserEmail() } };
}

export const reloadProfile = () =>
  ask((done, failed) => ProfileActions.getUsersUserId('current', 'ASIA_DEFAULT', done, failed));

/** The present profile. Forms that send it back start from this: it may have been changed on another device. */
export async function loadProfile(): Promise<userWsDTO> {
  await reloadProfile();
  return storedProfile();
}
