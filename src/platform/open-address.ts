import { Linking, Platform } from 'react-native';

/**
 * Hands an address to the app that is made for it: the browser, the dialler, another shop's app. False when none is.
 * Doesn't ask `canOpenURL` first: phones answer that with no for every scheme that app.config.js doesn't name.
 */
export async function openAddress(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

/** Browsers let no page open their settings. */
export const hasSettings = Platform.OS !== 'web';

/** The page of the phone's settings where the app's permissions are. */
export const openSettings = (): Promise<void> => Promise.resolve(Linking.openSettings?.()).catch(() => undefined);
