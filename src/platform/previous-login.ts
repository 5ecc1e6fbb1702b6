import * as SecureStore from 'expo-secure-store';

/** The sign-in that the previous generation of the app has left on this phone. */
export interface PreviousLogin {
  result?: { xToken?: string; enableTouchId?: boolean };
  error?: { message?: string };
}

const entry = 'APP2_LOGIN';

export async function readPreviousLogin(): Promise<PreviousLogin | undefined> {
  try {
    const text = await SecureStore.getItemAsync(entry);
    return text ? { result: JSON.parse(text) } : undefined;
  } catch {
    // The error's own message may quote what was read.
    return { error: { message: 'unreadable' } };
  }
}

export const forgetPreviousLogin = (): Promise<void> => SecureStore.deleteItemAsync(entry).catch(() => undefined);
