import { useEffect, useState } from 'react';
import type { userWsDTO } from '@/records/member';
import { TokenCrypto } from '@/session/token-crypto';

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
