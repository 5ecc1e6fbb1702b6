import { Platform } from 'react-native';
import { buildSettings } from '@/config/build/build-settings';
import type { TokenRecord } from '@/records/member';
import type { EncodedCredentials } from '@/records/sign-in';
import { StorageKey } from '@/store/local-storage';
import { TokenCrypto } from './token-crypto';

/** The client credentials for the sign-in server. */
export const oauthClient = () => ({
  client_id: Platform.OS === 'ios' ? 'app_ios' : 'app_android',
  client_secret: buildSettings.oauthClientSecret,
});

async function encrypt(key: string, token: string) {
  const { encryptedData, iv } = await TokenCrypto.encryption(key, token);
  // A failed encryption returns the token in plain text: better no session than a readable token in the store.
  if (encryptedData === token) throw new Error('The token cannot be stored');
  return { encryptedData, iv };
}

/** An answer in the form that the store may hold: its tokens are encrypted, each with its IV beside it. */
export async function protectTokens<Answer extends TokenRecord>(answer: Answer): Promise<Answer & TokenRecord> {
  const access = answer.access_token && (await encrypt(StorageKey.AES_TOKEN_IV, answer.access_token));
  const refresh = answer.refresh_token && (await encrypt(StorageKey.AES_REFRESH_TOKEN_IV, answer.refresh_token));
  return {
    ...answer,
    ...(access && { access_token: access.encryptedData, access_token_iv: access.iv }),
    ...(refresh && { refresh_token: refresh.encryptedData, refresh_token_iv: refresh.iv }),
  };
}

/** What the member typed, encoded for the password grant: "&", "+" and "%" would otherwise break its form text. */
export const encodeCredentials = (username: string, password: string) =>
  ({ username: encodeURIComponent(username), password: encodeURIComponent(password) }) as EncodedCredentials;
