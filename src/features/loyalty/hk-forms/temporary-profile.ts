import { useEffect, useState } from 'react';
import type { userWsDTO } from '@/records/member';
import { TokenCrypto } from '@/session/token-crypto';
import type { RootState } from '@/store/root-reducer';

/**
 * For a page that a mailed link has opened. The link does not say whose it is, so after a second person has begun a form
 * on this device the profile may be somebody else's.
 */
export const profileForLink = ({ user }: RootState) => (user.tempUserIds.length > 1 ? undefined : user.tempUserProfile);

/** The profile with its e-mail address in plain text. One that cannot be decrypted is left out. */
export async function withPlainEmail(profile: userWsDTO | null | undefined): Promise<userWsDTO> {
  const { email: stored, iv = '' } = profile?.defaultAddress ?? {};
  if (!stored) return { ...profile };
  const email = await TokenCrypto.decryptionEmail(stored, iv);
  return { ...profile, defaultAddress: { ...profile?.defaultAddress, email: email.includes('@') ? email : undefined } };
}

/** Undefined until it is decrypted. A form reads its defaults only once, so it must wait for this. */
export function usePlainProfile(stored: userWsDTO | null | undefined): userWsDTO | undefined {
  const [profile, setProfile] = useState<userWsDTO>();
  useEffect(() => void withPlainEmail(stored).then(setProfile), [stored]);
  return profile;
}
