import type { BiometricState, LinkOwner } from '@/store/biometric/slice';
import { StorageKey } from '@/store/local-storage';
import type { SliceTransform } from '@/store/persisted-slices';
import { TokenCrypto } from './token-crypto';

type Encrypted = Awaited<ReturnType<typeof TokenCrypto.encryption>>;
/** By market id. Older versions stored the tokens as they are. */
type StoredTokens = Record<string, Encrypted | string | null>;

async function encrypt(token: string | null): Promise<Encrypted | null> {
  if (!token) return null;
  const encrypted = await TokenCrypto.encryption(StorageKey.AES_TOKEN_IV, token);
  // An unchanged value could not be encrypted, so it is not stored, and the member links the device again.
  return encrypted.encryptedData === token ? null : encrypted;
}

async function decrypt(stored: StoredTokens[string]): Promise<string | null> {
  if (!stored || typeof stored === 'string') return stored;
  const token = await TokenCrypto.decryptionEmail(stored.encryptedData, stored.iv);
  return token === stored.encryptedData ? null : token;
}

async function each<From, To>(tokens: Record<string, From>, convert: (token: From) => Promise<To>) {
  const converted = Object.entries(tokens).map(async ([market, token]) => [market, await convert(token)] as const);
  return Object.fromEntries(await Promise.all(converted));
}

const encryptOwner = (owner?: LinkOwner | null) => encrypt(owner ? JSON.stringify(owner) : null);

/** An owner that cannot be decrypted counts as unknown. */
const decryptOwner = (stored: StoredTokens[string]): Promise<LinkOwner | null> =>
  decrypt(stored)
    .then((text) => JSON.parse(text ?? 'null'))
    .catch(() => null);

/** Device tokens open the member's account, and a user id may be an e-mail address: both are stored encrypted. */
export const biometricTransform: SliceTransform<BiometricState> = {
  pack: async ({ deviceToken, linkOwner }) => ({
    deviceToken: await each(deviceToken, encrypt),
    linkOwner: await each(linkOwner, encryptOwner),
  }),
  unpack: async ({ deviceToken, linkOwner }) => ({
    ...(deviceToken ? { deviceToken: await each(deviceToken as StoredTokens, decrypt) } : {}),
    ...(linkOwner ? { linkOwner: await each(linkOwner as StoredTokens, decryptOwner) } : {}),
  }),
};
