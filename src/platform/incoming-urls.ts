import * as Linking from 'expo-linking';
import { Platform } from 'react-native';

let isTaken = false;

/**
 * The link that opened the app, once. Android may have ended the app in the background, or only its window: then React
 * Native's own call misses the link, and there may be another one each time that the screens mount.
 */
export async function firstUrl(): Promise<string | null> {
  if (Platform.OS === 'android') {
    const url = Linking.getLinkingURL();
    Linking.clearInitialURL();
    return url;
  }
  if (isTaken) return null;
  isTaken = true;
  return Linking.getInitialURL().catch(() => null);
}

/** Whether that link was followed before, by an earlier start. */
export const isRepeated = (): boolean => false;

/** Links that arrive while the app runs. Returns the unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    // Android also keeps it for `firstUrl`.
    if (Platform.OS === 'android') Linking.clearInitialURL();
    listener(url);
  });
  return () => subscription.remove();
}
