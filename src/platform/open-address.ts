import { Linking, Platform } from 'react-native';

/**
 * Opens an address in the app that handles it: the browser, the dialler, another shop's app. False when none does.
 * Doesn't check `canOpenURL` first: on phones that is false for every scheme that app.config.js doesn't declare.
 */
export async function openAddress(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

/** Pages cannot open the browser's settings. */
export const hasSettings = Platform.OS !== 'web';

/** Opens the app's page in the phone's settings, with its permissions. */
export const openSettings = (): Promise<void> => Promise.resolve(Linking.openSettings?.()).catch(() => undefined);
