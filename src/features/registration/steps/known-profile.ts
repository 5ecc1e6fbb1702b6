import { MemberSession } from '@/session/member-session';

/** The prefilled values for a signed-in member: their profile, with the e-mail address decrypted. */
export async function knownProfile(): Promise<object> {
  const profile = MemberSession.getUserProfile();
  return { ...profile, defaultAddress: { ...profile?.defaultAddress, email: await MemberSession.getUserEmail() } };
}
