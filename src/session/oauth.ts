import { Platform } from 'react-native';
import { buildSettings } from '@/config/build/build-settings';
import type { TokenRecord } from '@/records/member';
import type { EncodedCredentials } from '@/records/sign-in';
import { StorageKey } from '@/store/local-storage';
import { TokenCrypto } from './token-crypto';

/** The fields by which the app names itself to the sign-in server. */
export const oauthClient = () => ({
  client_id: Platform.OS === 'ios' ? 'app_ios' : 'app_android',
  client_secret: buildSettings.oauthClientSecret,
});

async function encrypt(key: string, token: string) {
  const { encryptedData, iv } = await TokenCrypto.encryption(key, token);
  // A failed encryption hands the token back in the clear: better no session than an open one in the store.
  if (encryptedData === token) throw new Error('The token cannot be stored');
  return { encryptedData, iv };
}

/** An answer as the store may hold it: the tokens that it has are encrypted, each with its IV beside it. */
export async function protectTokens<Answer extends TokenRecord>(answer: Answer): Promise<Answer & TokenRecord> {
  const access = answer.access_token && (await encrypt(StorageKey.AES_TOKEN_IV, answer.access_token));
  const refresh = answer.refresh_token && (await encrypt(StorageKey.AES_REFRESH_TOKEN_IV, answer.refresh_token));
  return {
    ...answer,
    ...(access && { access_token: access.encryptedData, access_token_iv: access.iv }),
    ...(refresh && { refresh_token: refresh.encryptedData, refresh_token_iv: refresh.iv }),
  };
}

/** What the member typed, as the password grant takes it: "&", "+" and "%" would else change its form text. */
export const encodeCredentials = (username: string, password: string) =>
  ({ username: encodeURIComponent(username), password: encodeURIComponent(password) }) as EncodedCredentials;
