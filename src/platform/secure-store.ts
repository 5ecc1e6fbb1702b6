import { getItemAsync, setItemAsync } from 'expo-secure-store';

const options = { keychainService: 'myKeychain' };

/** Small texts in the phone's keychain. What cannot be read counts as never stored. */
export const SecureStore = {
  read: (key: string): Promise<string | null> => getItemAsync(key, options).catch(() => null),
  write: (key: string, text: string): Promise<void> => setItemAsync(key, text, options).catch(() => undefined),
};
