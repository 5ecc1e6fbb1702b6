import { MemberSession } from '@/session/member-session';

/** What prefills a form for who is signed in: their profile, with the e-mail address that is stored encrypted. */
export async function knownProfile(): Promise<object> {
  const profile = MemberSession.getUserProfile();
  return { ...profile, defaultAddress: { ...profile?.defaultAddress, email: await MemberSession.getUserEmail() } };
}
