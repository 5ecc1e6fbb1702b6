import { Platform } from 'react-native';
import { buildSettings } from '@/config/build/build-settings';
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

/** An answer of the sign-in server as the store may hold it: its tokens encrypted, each with its IV beside it. */
export async function protectTokens<Grant extends { access_token: string; refresh_token: string }>(grant: Grant) {
  const access = await encrypt(StorageKey.AES_TOKEN_IV, grant.access_token);
  const refresh = await encrypt(StorageKey.AES_REFRESH_TOKEN_IV, grant.refresh_token);
  return {
    ...grant,
    access_token: access.encryptedData,
    access_token_iv: access.iv,
    refresh_token: refresh.encryptedData,
    refresh_token_iv: refresh.iv,
  };
}
